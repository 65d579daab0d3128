/*
 * Completes the shared primitives with the brand's own colour ramps, token colours and fonts. The
 * result feeds three places: the kit's theme, the flat design tokens and the registered brand
 * theme. Nested records are spread by hand at each level, since a plain spread of the outer record
 * would drop the shared colours as soon as `colors` is given anew.
 */
import { brandColors, daylight } from '@/brand/palette';
import { type Primitives, sharedPrimitives } from './sharedPrimitives';

const red = brandColors.alwaysRed;
const brown = daylight.ink.strong;
const white = brandColors.white;
const cream = daylight.surface.page;
/**
 * Red with an alpha byte at the end: `1A` is 26 of 255, about 0.1. It matches `alwaysRedOpacity10`
 * below, as `C8102E` is 200, 16, 46.
 */
const paleRed = '#C8102E1A';

const STEPS = [50, 100, 200, 300, 400, 500, 600, 700, 800, 900];
/**
 * Pairs values with steps by position, so order matters: the first lands on 50, the sixth on 500
 * and the tenth on 900. With fewer than ten values the last steps are undefined; an eleventh would
 * be ignored.
 */
const ramp = (...values: string[]) => Object.fromEntries(STEPS.map((step, index) => [step, values[index]]));

/**
 * None of these names occurs in the shared `token` group, so the two add up. A name put in both
 * would take its value from here.
 */
const token = {
  'background-active': red,
  'background-badge': brown,
  'background-badge-rewards': brown,
  'background-badge-rewards-locked': cream,
  'background-button-primary-default': red,
  'background-button-primary-hover': brandColors.alwaysRedDark,
  'background-button-primary-pressed': brandColors.alwaysRedDark,
  'background-button-secondary-hover': paleRed,
  'background-button-secondary-pressed': paleRed,
  'background-checked': brown,
  'background-default': cream,
  'background-footer': brown,
  'background-hero-light': white,
  'background-hero-reversed': red,
  'background-loader-indicator-primary': red,
  'background-skeleton-loader-cta-end': paleRed,
  'background-skeleton-loader-cta-start': '#FFD9DF',
  'background-switch-track': brown,
  'border-color-active': red,
  'border-color-badge': brown,
  'border-color-button-secondary': red,
  'border-color-checked': brown,
  'border-color-focus': brown,
  'border-color-hover': brown,
  'border-color-offer-applied': red,
  'icon-active': red,
  'icon-button-primary-reversed': brown,
  'icon-button-secondary': red,
  'icon-button-tertiary-default': brown,
  'icon-button-tertiary-hover': red,
  'icon-button-tertiary-pressed': red,
  'icon-default': brown,
  'icon-form-input-action': brown,
  'icon-reversed': white,
  'text-active': red,
  'text-button-primary-reversed': brown,
  'text-button-secondary': red,
  'text-button-tertiary-default': brown,
  'text-button-tertiary-hover': red,
  'text-default': brown,
  'text-hero-light': brown,
  'text-link-default': brown,
  'text-link-hover': red,
  'text-link-reversed': white,
  'text-reversed': white,
};

/**
 * Normal and italic share one face, so italic text is drawn upright. The names used with it must
 * match the keys in `vqCachedFonts`, under which the font files are listed.
 */
const face = (name: string) => ({ normal: name, italic: name });

/** The scales and colours of the chain: the shared ones, with its own laid over them. */
export const vqPrimitives = {
  ...sharedPrimitives,
  colors: {
    ...sharedPrimitives.colors,
    primary: ramp(
      '#f8e2e6',
      '#efb7c0',
      '#e48897',
      '#d9586d',
      '#d0344d',
      '#c8102e',
      '#c20e29',
      '#bb0c23',
      '#b4091d',
      '#a70512',
    ),
    secondary: ramp(
      '#e8e4e4',
      '#c5bcbc',
      '#9f9090',
      '#796364',
      '#5c4142',
      '#3f2021',
      '#391c1d',
      '#311818',
      '#291314',
      '#1b0b0b',
    ),
    tertiary: ramp(
      '#f2f0ed',
      '#dfdbd3',
      '#c9c3b5',
      '#b3aa97',
      '#a39881',
      '#93866b',
      '#8b7e63',
      '#807358',
      '#76694e',
      '#64563c',
    ),
    coffeeBrown: brandColors.coffeeBrown,
    alwaysRed: red,
    donutCream: brandColors.donutCream,
    donutCreamLighten20: brandColors.donutCreamLight,
    alwaysRedOpacity10: 'rgba(200,16,46,0.1)',
    alwaysRedDarken10: brandColors.alwaysRedDark,
    token: { ...sharedPrimitives.colors.token, ...token },
  },
  fonts: { heading: 'Sofia-Pro', body: 'Sofia-Pro', alternative: 'Sofia-Pro-Bold' },
  fontConfig: {
    'Sofia-Pro': { 400: face('Sofia-Pro-Regular'), 700: face('Sofia-Pro-Bold') },
    'Sofia-Pro-Bold': { 400: face('Sofia-Pro-Bold'), 700: face('Sofia-Pro-Bold') },
  },
} satisfies Primitives;
