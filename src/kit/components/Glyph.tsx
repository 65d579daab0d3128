/*
 * Draws one of a fixed set of line drawings as SVG, picked by name.
 */
import Svg, { Path } from 'react-native-svg';

const PATHS = {
  check: 'M5 12.5l4.5 4.5L19 7.5',
  close: 'M6 6l12 12M18 6L6 18',
  down: 'M6 9l6 6 6-6',
  info: 'M12 11v6M12 7v.01',
  warning: 'M12 6v8M12 17v.01',
};
export type GlyphName = keyof typeof PATHS;

/** The few line drawings with which the kit marks its own controls. */
export function Glyph({ name, size = 16, color }: { name: GlyphName; size?: number; color: string }) {
  // The paths are laid out in a box of 24 by 24 and scaled to `size`: at 16 the stroke comes out
  // about 1.7 points wide.
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" style={{ flexShrink: 0 }} aria-hidden>
      <Path d={PATHS[name]} stroke={color} strokeWidth={2.5} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  );
}
