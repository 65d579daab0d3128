/*
 * Builds the complete theme that the component kit takes from a colour scheme and a mode. The
 * kit's default theme is the base, and each key set here replaces the default of that key whole,
 * without a deep merge. The mode doesn't choose the colours: it sets only the initial colour mode,
 * the shadows and the image opacity, so a caller must pass a scheme and a mode that belong
 * together.
 */
import type { Scheme } from '@/brand/palette';
import { cornerRadii, spacing } from '@/brand/spacing';
import { typeScale } from '@/brand/typography';
import { defaultTheme } from '@/kit/theme/defaultTheme';
import { componentOverrides } from './componentOverrides';
import { createNativeBaseThemeComponents } from './createNativeBaseThemeComponents';
import { kitLooks } from './kitLooks';
import { createSchemeColors } from './schemeColors';

const face = (normal: string) => ({ normal });

const fontConfig = {
  'Sofia-Pro': {
    400: face('Sofia-Pro-Regular'),
    600: face('Sofia-Pro-SemiBold'),
    700: face('Sofia-Pro-Bold'),
    800: face('Sofia-Pro-Black'),
  },
  'PP-Neue-Montreal': {
    400: face('PP-Neue-Montreal-Regular'),
    500: face('PP-Neue-Montreal-Medium'),
    700: face('PP-Neue-Montreal-Bold'),
  },
};

/**
 * Elevation can't be negative, so it takes the distance without its sign: a y of -4 casts the
 * shadow upwards and still gives an elevation of 4.
 */
const shadow = (color: string, y: number, blur: number, strength: number) => ({
  shadowColor: color,
  shadowOffset: { width: 0, height: y },
  shadowOpacity: strength,
  shadowRadius: blur,
  elevation: Math.abs(y),
});

function createShadows(mode: 'light' | 'dark') {
  const color = mode === 'dark' ? '#000000' : '#3F2021';
  // For shadow 1 this comes to 0.1 * 1.2 = 0.12 in light mode and 0.6 in dark mode.
  const strength = mode === 'dark' ? 0.5 : 0.1;
  return {
    none: { shadowOpacity: 0, elevation: 0 },
    0: shadow(color, 1, 4, strength),
    1: shadow(color, 4, 12, strength * 1.2),
    stickyCTA: shadow(color, -4, 12, strength),
  };
}

/**
 * In `components` the later spread wins: a name in `kitLooks` replaces the same name from the
 * overrides and from the kit.
 */
function createKitTheme(scheme: Scheme, mode: 'light' | 'dark') {
  return {
    ...defaultTheme,
    config: { initialColorMode: mode },
    colors: createSchemeColors(scheme),
    space: spacing,
    sizes: { ...spacing, full: '100%' as const },
    radii: cornerRadii,
    fontSizes: { xxs: typeScale.tiny.fontSize, xs: 12, s: 14, md: 16, l: 18, xl: 20 },
    fonts: { heading: 'Sofia-Pro', body: 'PP-Neue-Montreal', label: 'PP-Neue-Montreal' },
    fontConfig,
    shadows: createShadows(mode),
    components: { ...createNativeBaseThemeComponents(componentOverrides), ...kitLooks },
    imgOpacity: mode === 'dark' ? 0.9 : 1,
    animations: { durations: { quick: 150, regular: 250 } },
  };
}

type VqdKitTheme = ReturnType<typeof createKitTheme>;

/** A theme of the design system. The component kit takes `nativeBaseTheme`. */
export interface VqdTheme {
  readonly nativeBaseTheme: VqdKitTheme;
}

export const createVqdTheme = (scheme: Scheme, mode: 'light' | 'dark'): VqdTheme => ({
  nativeBaseTheme: createKitTheme(scheme, mode),
});
