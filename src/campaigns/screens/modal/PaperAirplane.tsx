/*
 * Draws a paper plane with a dashed trail, as a decoration that is hidden from screen readers.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';

/**
 * The caller's props come last and so win over the size, the view box and `aria-hidden` set here.
 */
export const PaperAirplane = (props: SvgProps) => (
  <Svg
    title={'Paper Airplane'}
    width="100%"
    height={120}
    viewBox="0 0 396 146"
    fill="none"
    aria-hidden
    {...props}
  >
    <Path
      d="M2 112c52 34 128 34 164 -4c24 -26 8 -58 -18 -50c-30 10 -16 62 44 62c42 0 78 -18 104 -42"
      stroke="#fff"
      strokeOpacity={0.6}
      strokeWidth={2}
      strokeLinecap="round"
      strokeDasharray={4}
    />
    <Path d="M388 6l-108 36 32 17z" fill="#79A1BF" />
    <Path d="M388 6l-76 53 3 34 13 -24z" fill="#52738C" />
    <Path d="M328 69l-13 24 27 -17z" fill="#21384A" />
    <Path d="M388 6l-60 63 38 19z" fill="#79A1BF" />
  </Svg>
);
