import { daylight } from '@/brand/palette';
import { spacing } from '@/brand/spacing';
import { fontFiles } from '@/brand/typography';
import { createSchemeColors } from './schemeColors';

/** The colours by day, for code that draws outside the theme. */
export const colors = createSchemeColors(daylight);
export const spaces = spacing;

export const themeConfig = {
  primitives: { colors, space: spaces },
  cachedFonts: fontFiles,
};
