/*
 * Checks the calorie sums and the texts made from them against small menu objects. The fixtures
 * are built once and shared, and the expected numbers follow from the amounts and defaults given
 * to them. The later cases pass simple formatters in, so they test how ranges and texts are put
 * together and not how energy is converted.
 */
import {
  combo,
  item,
  itemOption,
  kcal,
  latte,
  lunch,
  modifier,
  picker,
  slot,
  slotOption,
} from '#tests/menuFixtures';
import type { MenuObject } from '../menuObject';
import { getDefaultModifiersForMenuItem } from '../product/modifiers';
import { getComboSlotSelections } from '../product/startingSelections';
import { computeCurrentCalories, getCaloriesRange, getItemCalories } from './calories';
import {
  buildCalorieMapForPickerPossibilities,
  formatCalorieRange,
  formatCaloriesToJoulesFromString,
  getFormattedCalorieDefault,
  reducePickerCalorieMapToRanges,
} from './calorieTexts';
import { roundToOneDecimalIfNecessaryLocale } from './rounding';

const dish = (calories: number) => item(`dish of ${calories}`, kcal(calories));
/**
 * The 200 side stands first and is the only one with a default amount. The list is sorted neither
 * way, so the range cases also depend on the sorting in `getSlotRange`.
 */
const sides = [200, 100, 300].map((calories) =>
  slotOption(dish(calories), { defaultAmount: calories === 200 ? 1 : 0 }),
);
/**
 * A dish of 300 with a single option, so whatever a case expects beyond 300 comes from the
 * modifiers.
 */
const withOption = (...args: Parameters<typeof itemOption>) => ({
  ...dish(300),
  options: [itemOption(...args)],
});
/**
 * There is no "small iced", so the aspects' values don't form a full grid.
 */
const coffee = picker(['size', 'heat'], {
  'small hot': dish(120),
  'large hot': dish(200),
  'large iced': dish(90),
});

// The columns are usual, least and most. In the first row the default modifier makes 300 + 50 =
// 350, and two of the heaviest make 300 + 2 × 120 = 540. In the second nothing is preselected, so
// the usual is 300, but the required modifier makes the least 310. Two sides give at most 300 +
// 200 = 500, and the hidden slot is fixed at 50 + 200 = 250.
it.each<[MenuObject, number, number, number]>([
  [
    withOption('o', [modifier('a', { default: true, ...kcal(50) }), modifier('b', kcal(120))], {
      maxAmount: 2,
    }),
    350,
    350,
    540,
  ],
  [withOption('o', [modifier('a', kcal(10)), modifier('b', kcal(120))], { minAmount: 1 }), 300, 310, 420],
  [combo('c', { options: [slot('s', sides, { maxAmount: 2 })] }), 200, 100, 500],
  [combo('c', { mainItem: dish(50), options: [slot('s', sides, { uiPattern: 'hidden' })] }), 250, 250, 250],
  [coffee, 120, 90, 200],
])('counts the usual, least and most calories (%#)', (object, usual, min, max) => {
  expect(getItemCalories(object)).toBe(usual);
  // The result also carries a `length`, which `toMatchObject` leaves out of the comparison.
  expect(getCaloriesRange(object)).toMatchObject({ min, max });
});

it('knows a modifier by its key, without writing into it', () => {
  // With this key the latte counts as a modifier, so only its own 100 is expected and not the 150
  // that includes its default modifier. Freezing makes a write to the object throw in strict mode.
  expect(getItemCalories(Object.freeze({ ...latte, _key: 'modifierMultiplier_1' }))).toBe(100);
});

it('counts each default modifier once in a product as it is built', () => {
  const asUsual = (item: MenuObject, quantity: number) =>
    computeCurrentCalories({
      item,
      quantity,
      modifierSelections: getDefaultModifiersForMenuItem(item),
      comboSlotSelections: getComboSlotSelections(lunch.options),
    });
  // Two lattes are 2 × (100 + 50) = 300. If the defaults were counted in the item as well as in
  // the selections, this would be 400.
  expect([asUsual(latte, 2), asUsual(lunch, 1)]).toEqual([300, 490]);
});

// A maximum of 0 counts as no maximum, so only the minimum is printed.
it.each([
  [{ min: 200, max: 450 }, '200 - 450 Cal'],
  [{ min: 200, max: 450, length: 2 }, '200/450 Cal'],
  [{ min: 200, max: 0 }, '200 Cal'],
  [{ min: 200, max: 200 }, '200 Cal'],
  [{ min: null }, ''],
])('prints %j as "%s"', (range, text) => {
  expect(
    formatCalorieRange({ ...range, formatFn: (value, unit) => (unit ? `${value}` : `${value} Cal`) }),
  ).toBe(text);
});

// `String` as the formatter converts nothing, so the output shows just how the digits were read.
// The comma in "1,200" stands before exactly three digits and groups them, while the one in "99,9"
// is a decimal sign.
it.each([
  ['1,200 - 1,500 Cal', '1200 - 1500 kJ'],
  ['99,9 kcal', '99.9 kJ'],
  ['1\u202f200,5 kcal', '1200.5 kJ'],
  ['200/450 Cal', '200 - 450 kJ'],
  ['', ''],
])('reads the numbers in "%s"', (text, energy) => {
  expect(formatCaloriesToJoulesFromString(text, String)).toBe(energy);
});

it('gives each choice of a picker the range of what lies behind it', () => {
  const map = buildCalorieMapForPickerPossibilities(coffee);
  // The levels follow the order of the aspects, size before heat, so "large" covers both 200 and
  // 90.
  expect(map).toEqual({ small: { hot: 120 }, large: { hot: 200, iced: 90 } });
  expect(reducePickerCalorieMapToRanges(map).large).toEqual({ min: 90, max: 200 });
});

// A picker without options has no usual choice and prints as an empty text, not as 0.
test('prints the calories of an item, and of a picker’s usual choice', () => {
  const sizes = picker(['size'], { small: item('small', kcal(90)), large: item('large', kcal(180)) });
  const texts = [item('tea', kcal(5)), sizes, picker([], {})].map((object) =>
    getFormattedCalorieDefault(object, (calories) => `${calories} Cals`),
  );
  expect(texts).toEqual(['5 Cals', '90 Cals', '']);
});

test('prints at most one decimal, as the locale does', () => {
  expect([2.46, 3, null].map((grams) => roundToOneDecimalIfNecessaryLocale(grams, 'fr-CA'))).toEqual([
    '2,5',
    '3',
    '0',
  ]);
});
