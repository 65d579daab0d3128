/*
 * Lays the scales and colours that a brand builds on over those of the kit's default theme.
 * Colours are named twice: `token` holds them by purpose, `kit` holds the few that the kit draws
 * its own parts with. Both read from the same palette, so a change there reaches both.
 */
import { brandColors, daylight } from '@/brand/palette';
import { defaultTheme } from '@/kit/theme/defaultTheme';
import type { Theme } from '@/kit/theme/theme';
import { blackOpacity, whiteOpacity } from './colorPrimitives';

/**
 * A theme without its looks and settings; `vqNativeBaseTheme` adds those two afterwards.
 */
export type Primitives = Omit<Theme, 'components' | 'config'>;

/**
 * `components` is taken out only so that the default looks don't travel along in `scales`.
 */
const { components: _looks, ...scales } = defaultTheme;
const { ink, surface, accent } = daylight;
const { white } = brandColors;

/** Colours by what they are for. "reversed" stands on a dark ground. */
const token = {
  'background-button-primary-default-reversed': white,
  'background-button-primary-hover-reversed': whiteOpacity[30],
  'background-button-primary-pressed-reversed': whiteOpacity[30],
  'background-button-secondary-hover-reversed': whiteOpacity[10],
  'background-button-secondary-pressed-reversed': whiteOpacity[30],
  'background-checkbox-disabled': ink.border,
  'background-focus': ink.tint,
  'background-hover': surface.band,
  'background-inline-alert': surface.band,
  'background-inline-alert-error': daylight.errorTint,
  'background-inline-alert-success': daylight.successTint,
  'background-inline-alert-warning': daylight.warningTint,
  'background-input': surface.raised,
  'background-input-disabled': ink.tint,
  'background-loader-indicator-reversed': white,
  'background-pattern': surface.card,
  'border-color-button-secondary-reversed': white,
  'border-color-default': ink.hairline,
  'border-color-disabled': ink.border,
  'border-color-disabled-reversed': whiteOpacity[30],
  'border-color-input': ink.border,
  'border-color-options': ink.hairline,
  'icon-button-primary': white,
  'icon-button-reversed': white,
  'icon-disabled': ink.muted,
  'icon-disabled-reversed': whiteOpacity[50],
  'text-button-reversed': white,
  'text-disabled': ink.muted,
  'text-error': daylight.error,
  'text-input-placeholder': ink.muted,
};

/**
 * `colors` replaces the default theme's colours whole and isn't merged with them, so a default
 * colour that isn't repeated here is gone. `satisfies` checks the shape yet keeps the literal
 * keys, which `DesignToken` is later derived from.
 */
export const sharedPrimitives = {
  ...scales,
  colors: {
    white,
    black: brandColors.black,
    transparent: 'transparent',
    blackOpacity,
    whiteOpacity,
    coolGray: { 200: ink.hairline },
    token,
    /** What the component kit draws its own parts with. */
    kit: {
      text: ink.strong,
      muted: ink.muted,
      line: ink.border,
      surface: surface.raised,
      accent: accent.fill,
      onAccent: white,
      danger: daylight.error,
      placeholder: surface.placeholder,
      backdrop: 'rgba(27, 18, 17, 0.55)',
    },
  },
} satisfies Primitives;
