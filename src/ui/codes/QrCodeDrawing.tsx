/*
 * Encodes a text as a QR code and draws it as a single SVG path over a light background. The view
 * box counts in modules, so the path needs no scaling of its own.
 */
import Svg, { Path, Rect } from 'react-native-svg';
import { encode } from 'uqr';
import { brandColors } from '@/brand/palette';

export interface QrCodeDrawingProps {
  value: string;
  /** The quiet zone, in modules. */
  margin?: number;
  /** Points for each module. */
  scale?: number;
  /** The side in points, in place of a scale. */
  size?: number;
  /**
   * Has to keep a strong contrast, or scanners may not read the code.
   */
  color?: { dark: string; light: string };
}

const blackOnWhite = { dark: brandColors.black, light: brandColors.white };

export function QrCodeDrawing({
  value,
  margin = 1,
  scale = 4,
  size,
  color = blackOnWhite,
}: QrCodeDrawingProps) {
  // The size includes the margin on both sides: 21 modules with a margin of 1 give 23.
  const { data, size: modules } = encode(value, { border: margin, ecc: 'M' });
  // Each dark module becomes a unit square, so column 3 in row 2 gives "M3 2h1v1h-1z".
  const dark = data
    .flatMap((row, y) => row.map((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : '')))
    .join('');
  // At the default scale 23 modules give 92 points. A given size wins, and the modules then
  // stretch or shrink to fit it.
  const side = size ?? modules * scale;
  return (
    <Svg height={side} viewBox={`0 0 ${modules} ${modules}`} width={side}>
      <Rect fill={color.light} height={modules} width={modules} />
      <Path d={dark} fill={color.dark} />
    </Svg>
  );
}
