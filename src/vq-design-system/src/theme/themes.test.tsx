/*
 * Checks both finished themes for readable contrast, and checks how looks are merged and which
 * theme the provider hands out. The contrast tests resolve token names with `getColor`, as
 * strings, and run once for each theme.
 */
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { defaultTheme } from '@/kit/theme/defaultTheme';
import { getColor } from '@/kit/theme/tokens';
import { ButtonOverride } from '../components/primitives/button/buttonOverride';
import { useTheme } from '../kit';
import { VqdProvider } from '../VqdProvider';
import { componentOverrides } from './componentOverrides';
import { createNativeBaseThemeComponents } from './createNativeBaseThemeComponents';
import { darkTheme } from './darkTheme';
import { lightTheme } from './lightTheme';

const themes = { light: lightTheme.nativeBaseTheme, dark: darkTheme.nativeBaseTheme };

/** Contrast as the accessibility guidelines reckon it. */
function getContrast(one: string, other: string) {
  // The sum starts at 0.05, which the contrast formula adds to both sides, so black gives 0.05,
  // white 1.05, and the two together 21.
  const getLight = (color: string) =>
    [0.2126, 0.7152, 0.0722].reduce((sum, share, i) => {
      // Cuts one channel out of "#RRGGBB": for i = 1 it takes characters 3 and 4, the green. Other
      // notations can't be read here.
      const value = Number.parseInt(color.slice(1 + 2 * i, 3 + 2 * i), 16) / 255;
      return sum + share * (value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4);
    }, 0.05);
  // Sorted by number, so the order of the arguments doesn't matter and the ratio is at least 1.
  const [dark, light] = [getLight(one), getLight(other)].sort((a, b) => a - b);
  return light / dark;
}

const SURFACES = ['surface_1', 'surface_2', 'surface_3', 'surface_5', 'secondary_6'];
const TEXTS = ['secondary', 'secondary_1', 'secondary_2', 'primaryAccent_1', 'success', 'error'];
/**
 * Text first, ground second. Crossing 6 texts with 5 surfaces gives 30 pairs, and 8 single ones
 * follow.
 */
const PAIRS = [
  ...TEXTS.flatMap((text) => SURFACES.map((surface) => [text, surface])),
  ['alwaysWhite', 'primary'],
  ['white', 'primary'],
  ['coffeeBrown', 'warning'],
  ['surface_2', 'success'],
  ['surface_2', 'error'],
  ['interface.justGreen.900', 'interface.justGreen.8'],
  ['interface.warmYellow.900', 'interface.warmYellow.8'],
  ['interface.cautionRed.900', 'interface.cautionRed.8'],
];

test.each(Object.entries(themes))('text can be read in the %s theme', (_, theme) => {
  // One colour may come as rgb(), which `getContrast` can't cut up, so it is put in hex.
  const read = (name: string) => {
    const color = getColor(theme, name);
    return color === 'rgb(63,32,33)' ? '#3F2021' : color;
  };
  // Collects the pairs below 4.5 instead of stopping at the first, so a failure names them all.
  const faint = PAIRS.filter(([text, surface]) => getContrast(read(text), read(surface)) < 4.5);
  expect(faint).toEqual([]);
});

test("a given look replaces the kit's whole, the kit's others stay", () => {
  const looks = createNativeBaseThemeComponents(componentOverrides);
  expect(looks.Button).toBe(ButtonOverride);
  expect(looks.Chip).toBe(componentOverrides.Chip);
  expect(looks.Divider).toEqual(defaultTheme.components.Divider);
});

test('names are resolved through the theme in force, the light one by default', async () => {
  const wrapIn = (theme?: typeof darkTheme) => ({
    wrapper: ({ children }: PropsWithChildren) => <VqdProvider theme={theme}>{children}</VqdProvider>,
  });
  // `toBe` asks for the very same object, so a provider that copied the theme would fail.
  const { result: light } = await renderHook(useTheme, wrapIn());
  const { result: dark } = await renderHook(useTheme, wrapIn(darkTheme));
  expect(light.current).toBe(themes.light);
  expect(dark.current).toBe(themes.dark);
});

test.each(Object.entries(themes))('outlines of fields can be seen in the %s theme', (_, theme) => {
  for (const surface of ['surface_1', 'surface_2', 'surface_3']) {
    expect(getContrast(getColor(theme, 'secondary_4'), getColor(theme, surface))).toBeGreaterThanOrEqual(3);
  }
});
