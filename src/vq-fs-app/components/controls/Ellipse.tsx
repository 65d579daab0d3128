import Svg, { Circle, type SvgProps } from 'react-native-svg';

/** A curved background for the top of a screen. */
export const Ellipse = ({ fill, ...props }: SvgProps) => (
  <Svg width={375} height={250} viewBox="0 0 375 250" aria-hidden {...props}>
    <Circle cx={188} cy={-20} r={270} fill={fill} />
  </Svg>
);
