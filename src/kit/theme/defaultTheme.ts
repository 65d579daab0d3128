/*
 * Puts the scales, the colours and the default looks together into one theme that others can
 * extend. The looks refer to steps and `kit` colours by name, so renaming one here means changing
 * it there too. `satisfies` checks the literal, while `as Theme` gives it the general type, so
 * that callers don't depend on these exact steps.
 */
import { defaultLooks } from './defaultLooks';
import type { Theme } from './theme';

/**
 * Each number is a step's name and, times four, its length: "2.5" is 10 and "96" is 384. Names
 * with a dot can be found because `walk` tries the whole name before it splits at a dot.
 */
const steps = [
  0.5, 1, 1.5, 2, 2.5, 3, 3.5, 4, 5, 6, 7, 8, 9, 10, 12, 16, 20, 24, 32, 40, 48, 56, 64, 72, 80, 96,
];
/** Four points to the step. */
const space = { px: 1, 0: 0, ...Object.fromEntries(steps.map((step) => [step, step * 4])) };

/**
 * The shadow is black and falls straight down; `strength` is its opacity from 0 to 1. `shadow(4,
 * 10, 0.18)` gives "0 4px 10px rgba(0, 0, 0, 0.18)", wrapped in a style object because a step of
 * `shadows` holds a whole style.
 */
const shadow = (y: number, blur: number, strength: number) => ({
  boxShadow: `0 ${y}px ${blur}px rgba(0, 0, 0, ${strength})`,
});

/** A plain, complete theme. Component sets extend it and recolour the group `kit`, with which the kit draws. */
export const defaultTheme = {
  breakpoints: { base: 0, sm: 480, md: 768, lg: 992 },
  colors: {
    white: '#FFFFFF',
    black: '#000000',
    transparent: 'transparent',
    kit: {
      text: '#1F1A17',
      muted: '#6F6661',
      line: '#D6D0CB',
      surface: '#FFFFFF',
      accent: '#2F5D62',
      onAccent: '#FFFFFF',
      danger: '#B3261E',
      placeholder: '#E9E5E1',
      backdrop: 'rgba(0, 0, 0, 0.5)',
    },
  },
  space,
  sizes: {
    '1/6': '16.667%',
    '1/5': '20%',
    '1/4': '25%',
    '1/3': '33.333%',
    '2/5': '40%',
    '1/2': '50%',
    '3/5': '60%',
    '2/3': '66.667%',
    '3/4': '75%',
    '4/5': '80%',
    '5/6': '83.333%',
    full: '100%',
    '2xs': 12,
    xs: 16,
    sm: 20,
    md: 24,
    lg: 28,
    xl: 32,
    '2xl': 40,
  },
  radii: { none: 0, xs: 2, sm: 4, md: 6, lg: 8, xl: 12, '2xl': 16, '3xl': 24, full: 9999 },
  borderWidths: {},
  fontSizes: {
    '2xs': 10,
    xs: 12,
    sm: 14,
    md: 16,
    lg: 18,
    xl: 20,
    '2xl': 24,
    '3xl': 30,
    '4xl': 36,
    '5xl': 48,
  },
  lineHeights: {
    '2xs': 12,
    xs: 16,
    sm: 20,
    md: 24,
    lg: 26,
    xl: 28,
    '2xl': 32,
    '3xl': 36,
    '4xl': 44,
    '5xl': 56,
  },
  letterSpacings: { xs: -0.5, sm: -0.25, md: 0, lg: 0.25, xl: 0.5 },
  fontWeights: { light: '300', normal: '400', medium: '500', semibold: '600', bold: '700', black: '900' },
  fonts: { heading: 'System', body: 'System' },
  fontConfig: {},
  shadows: {
    none: { boxShadow: 'none' },
    0: shadow(1, 2, 0.1),
    1: shadow(1, 3, 0.16),
    2: shadow(2, 6, 0.16),
    3: shadow(4, 10, 0.18),
    4: shadow(8, 20, 0.2),
  },
  opacity: Object.fromEntries(
    [5, 10, 20, 25, 30, 40, 50, 60, 70, 75, 80, 90, 95, 100].map((n) => [n, n / 100]),
  ),
  components: defaultLooks,
} satisfies Theme as Theme;
