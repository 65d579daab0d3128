import Svg, { Circle, Ellipse, Path } from 'react-native-svg';
import { brandColors } from '@/brand/palette';

const { alwaysRed, coffeeBrown, donutCream, white } = brandColors;

/** A cup on its side, with the last drops beside it. */
export const EmptyCup = ({ alt }: { alt?: string }) => (
  <Svg
    width={200}
    height={200}
    viewBox="0 0 200 200"
    accessibilityRole="image"
    accessibilityLabel={alt}
    aria-hidden={!alt}
  >
    <Circle cx={100} cy={100} r={92} fill={donutCream} />
    <Ellipse cx={100} cy={152} rx={66} ry={7} fill={coffeeBrown} opacity={0.15} />
    <Path d="M58 84 L136 72 Q150 108 136 148 L58 136 Z" fill={white} />
    <Path d="M78 81 L112 76 Q121 110 112 144 L78 139 Z" fill={alwaysRed} />
    <Ellipse cx={138} cy={110} rx={13} ry={38} fill={coffeeBrown} />
    <Ellipse cx={141} cy={110} rx={9} ry={31} fill={coffeeBrown} opacity={0.6} />
    <Path d="M54 82 Q46 110 54 138 L62 137 Q55 110 62 83 Z" fill={coffeeBrown} />
    <Circle cx={164} cy={146} r={5} fill={coffeeBrown} />
    <Circle cx={176} cy={138} r={3} fill={coffeeBrown} />
  </Svg>
);
