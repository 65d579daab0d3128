import { mixColors } from '@/brand/mixColors';
import { brandColors, type Scheme } from '@/brand/palette';

/** The steps from 8 to 80 mix the hue into the background; a higher step is stronger. 900 is for text. */
function createRamp(hue: string, text: string, ground: string) {
  const mix = (percent: number) => mixColors(hue, ground, percent / 100);
  return { 8: mix(12), 16: mix(20), 24: mix(28), 32: mix(38), 56: mix(62), 80: mix(85), 900: text };
}

/**
 * The colours of the design system for one scheme. In dark mode "white", "black" and names that begin with "always"
 * stay the same. All others are swapped, so that text in "base.coffeeBrown" stays readable on "base.freshWhite".
 */
export function createSchemeColors({ ink, surface, accent, ...scheme }: Scheme) {
  const ramp = (hue: string, text = hue) => createRamp(hue, text, surface.raised);
  const blue = ramp(scheme.focus);
  return {
    primary: accent.fill,
    primary_1: accent.fillPressed,
    primaryAccent_1: accent.text,
    primaryAccent_2: accent.textPressed,
    secondary: ink.strong,
    secondary_1: ink.soft,
    secondary_2: ink.muted,
    secondary_3: ink.faint,
    secondary_4: ink.border,
    secondary_5: ink.hairline,
    secondary_6: ink.tint,
    surface_1: surface.page,
    surface_2: surface.raised,
    surface_3: surface.card,
    surface_4: surface.placeholder,
    surface_5: surface.band,
    success: scheme.success,
    success_1: scheme.successTint,
    warning: scheme.warning,
    warning_1: scheme.warningTint,
    error: scheme.error,
    error_1: scheme.errorTint,
    skeleton: surface.placeholder,
    white: brandColors.white,
    grey: ink.border,
    black: brandColors.black,
    alwaysWhite: brandColors.white,
    coffeeBrown: brandColors.coffeeBrown,
    transparent: 'transparent',
    base: {
      alwaysRed: accent.text,
      coffeeBrown: ink.strong,
      donutLight: surface.page,
      frenchVanilla: surface.band,
      freshWhite: surface.raised,
    },
    interface: {
      cautionRed: ramp(scheme.error),
      coffeeBrown: {
        8: ink.tint,
        16: ink.hairline,
        24: ink.border,
        32: ink.faint,
        56: ink.muted,
        80: ink.soft,
        900: ink.strong,
      },
      glazed: ramp(scheme.glaze, accent.text),
      justGreen: ramp(scheme.success),
      warmYellow: ramp(scheme.warning, scheme.warningText),
    },
    extendedSpectrum: {
      waterfall: { 1: scheme.focus, 2: blue[56], 3: blue[16] },
      lake: { 1: scheme.lake, 2: mixColors(scheme.lake, surface.raised, 0.2) },
    },
    /** What the component kit draws its own parts with. */
    kit: {
      text: ink.strong,
      muted: ink.muted,
      line: ink.border,
      surface: surface.raised,
      accent: accent.fill,
      onAccent: brandColors.white,
      danger: scheme.error,
      placeholder: surface.placeholder,
      backdrop: 'rgba(27, 18, 17, 0.55)',
    },
  };
}
