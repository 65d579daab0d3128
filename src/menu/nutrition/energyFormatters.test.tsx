/*
 * Checks how energy is rounded and printed under each combination of flags that picks a different
 * rounder. A small component reads the hooks inside the providers and hands the formatters to a
 * mock, so the tests can call them as plain functions.
 */
import { frenchCanada, renderWithProviders } from '#tests/renderWithProviders';
import { LaunchDarklyFlag, LDContext, type LDContextValue } from '@/core/flags/flagContext';
import { useFormatCalories, useFormatJoules } from './energyFormatters';

// Math.ceil stands for the editors' rule because its results differ from those of the other two
// rounders.
jest.mock('./useFeatureNutrition', () => ({
  useFeatureNutrition: () => ({ roundNutritionValue: Math.ceil }),
}));

const { ENABLE_NUTRITION_DECIMALS, ENABLE_FEATURE_NUTRITION_INTEGRATION } = LaunchDarklyFlag;

const taken = jest.fn();
/**
 * Returns nothing to draw; it exists only to call the hooks during a render.
 */
const Reader = () => void taken({ calories: useFormatCalories(), joules: useFormatJoules() });

async function getFormatters(flagsOn: string[], locale = {}) {
  const flags = Object.fromEntries(flagsOn.map((flag) => [flag, true]));
  await renderWithProviders(
    <LDContext value={{ flags, flagOverrides: {} } as LDContextValue}>
      <Reader />
    </LDContext>,
    locale,
  );
  // The formatters of the latest render, made under these flags and this locale.
  return taken.mock.lastCall[0];
}

// 99.86 tells the rounders apart: 99 rounded down, 99.9 to one decimal, 100 rounded up. The last
// row turns both flags on to show which one wins.
it.each([
  [[], {}, '99 cal', '417 kJ'],
  [[ENABLE_NUTRITION_DECIMALS], frenchCanada, '99,9 Cal', '417,8 kJ'],
  [[ENABLE_NUTRITION_DECIMALS, ENABLE_FEATURE_NUTRITION_INTEGRATION], {}, '100 cal', '418 kJ'],
])('rounds energy by the flags %j', async (flags, locale, asCalories, asJoules) => {
  const { calories, joules } = await getFormatters(flags, locale);
  expect([calories(99.86), joules(99.86)]).toEqual([asCalories, asJoules]);
});

it('prints zero, bare numbers, and nothing for what is missing', async () => {
  const { calories, joules } = await getFormatters([]);
  expect([calories(0), calories(1234, 'none'), calories(null)]).toEqual(['0 cal', '1,234', '']);
  // Null counts as zero for joules but not for calories. One kilocalorie is a little over four
  // kilojoules, so the rounder passed in gives 5 where rounding down would give 4.
  expect([joules(null), joules(1, 'none', Math.ceil), joules(undefined)]).toEqual(['0 kJ', '5', '']);
});
