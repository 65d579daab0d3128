/*
 * Gathers the brand's primitives, kit theme and font files into one record and registers it as a
 * side effect of loading the module.
 */
import { fontFiles } from '@/brand/typography';
import { registerTheme } from './registerTheme';
import { vqPrimitives } from './tokens/vqPrimitives';
import { vqNativeBaseTheme } from './vqNativeBaseTheme';

/** The fonts to load before text is drawn. */
export const vqCachedFonts = {
  'Sofia-Pro-Regular': fontFiles['Sofia-Pro-Regular'],
  'Sofia-Pro-Bold': fontFiles['Sofia-Pro-Bold'],
};

export const vqTheme = {
  key: 'vq',
  primitives: vqPrimitives,
  tokens: {},
  components: { button: {} },
  nativeBaseTheme: vqNativeBaseTheme,
  cachedFonts: vqCachedFonts,
};

export type BrandTheme = typeof vqTheme;

// A type-only import, such as that of `BrandTheme` in `uclContext.ts`, is erased and doesn't run
// this.
registerTheme(vqTheme);
