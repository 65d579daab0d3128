/*
 * Draws a cup as fixed SVG shapes in brand colours. SVG paints in document order, so the order of
 * the elements matters: the disc lies at the back, the cup covers it, the band and emblem cover
 * the cup, and the lid comes last.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { brandColors } from '@/brand/palette';

const { alwaysRed, alwaysRedDark, coffeeBrown, donutCream, white } = brandColors;

/**
 * The steam lines are open curves, and without fill 'none' SVG would fill their bends with black.
 */
const steam = { fill: 'none', stroke: white, strokeWidth: 5, strokeLinecap: 'round', opacity: 0.55 } as const;

/** A paper cup with its lid on. Decoration: it says nothing to screen readers. */
export const SteamingCup = () => (
  <Svg width={200} height={240} viewBox="0 0 200 240" aria-hidden>
    <Circle cx={112} cy={150} r={88} fill={alwaysRedDark} />
    <Path d="M86 62 q-10 -14 0 -26 q10 -12 0 -26" {...steam} />
    <Path d="M112 62 q-10 -14 0 -26 q10 -12 0 -26" {...steam} />
    <Path d="M138 62 q-10 -14 0 -26 q10 -12 0 -26" {...steam} />
    <Path d="M66 98 H158 L146 222 Q145 230 137 230 H87 Q79 230 78 222 Z" fill={white} />
    <Path d="M69.5 132 H154.500 L149 190 H75 Z" fill={donutCream} />
    <Circle cx={112} cy={161} r={18} fill={alwaysRed} />
    <Path d="M103 161 q9 -12 18 0 q-9 12 -18 0" fill={white} />
    <Rect x={58} y={84} width={108} height={16} rx={6} fill={coffeeBrown} />
    <Path d="M72 84 L76 70 Q77 66 82 66 H142 Q147 66 148 70 L152 84 Z" fill={coffeeBrown} />
  </Svg>
);
