/*
 * Draws a faint outline of a framed picture as a placeholder, hidden from screen readers.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

/**
 * Equals the side of the `viewBox`, so the background fills it. It is also the default size.
 */
const SIDE = 1333;

/** Stands in for the picture of a product row. */
export const FallbackImageSvg = ({ width = SIDE, height = SIDE }: { width?: number; height?: number }) => (
  <Svg title={'Fallback Image Icon'} viewBox="0 0 1333 1333" width={width} height={height} aria-hidden>
    <Rect width={SIDE} height={SIDE} fill="#fff" opacity={0.04} />
    <G fill="none" stroke="#000" strokeWidth={44} strokeLinejoin="round" opacity={0.3}>
      <Rect x={290} y={350} width={753} height={633} rx={70} />
      <Circle cx={520} cy={560} r={66} />
      <Path d="M300 900l220-170 130 100 190-210 195 220" />
    </G>
  </Svg>
);
