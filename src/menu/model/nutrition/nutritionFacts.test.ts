/*
 * Checks the rows of the nutrition sheet in both layouts, which entries get a panel, and the path
 * that analytics logs. Rows are first turned into an object from key to value, so an expectation
 * can name a nutrient without depending on the order of the rows.
 */
import { getNutrientRows, hasPanel, type NutrientRow, toLoggedItemPath } from './nutritionFacts';

const valuesOf = (rows?: NutrientRow[]) =>
  rows && Object.fromEntries(rows.map(({ key, value }) => [key, value]));

test('the European layout has values per 100 g, for a known weight', () => {
  const rowsFor = (weight: number | null) => getNutrientRows({ weight, calories: 500 }, 'eu', {});
  // 500 calories in 250 g are 500 / 2.5 = 200 per 100 g. Salt isn't in the facts, so its row shows
  // 0.
  expect(valuesOf(rowsFor(250).perHundred)).toMatchObject({ calories: 200, salt: 0 });
  expect(valuesOf(rowsFor(250).perHundred)).not.toHaveProperty('weight');
  expect(valuesOf(rowsFor(0).perServing)).not.toHaveProperty('weight');
  // An unknown weight keeps its row with the value 0, while a weight of exactly 0 removes the row.
  expect(valuesOf(rowsFor(null).perServing)).toHaveProperty('weight', 0);
  expect([rowsFor(0).perHundred, rowsFor(null).perHundred]).toEqual([undefined, undefined]);
});

test('the American layout has one table, without the hidden nutrients', () => {
  const { perServing, perHundred } = getNutrientRows({ weight: 250 }, 'us', { sodium: true });
  expect(perServing).toHaveLength(10);
  expect(valuesOf(perServing)).not.toHaveProperty('sodium');
  expect(perHundred).toBeUndefined();
});

test('a combo’s placeholder gets no panel', () => {
  const entries = ['Combo Item', 'Latte', 'MIX N MATCH'].map((itemName) => ({ itemName, facts: {} }));
  expect(entries.map(hasPanel)).toEqual([false, true, false]);
});

test('analytics gets the item’s path without a doubled kind', () => {
  const ids = ['item-item_123', 'item-123', 'picker-picker_4', undefined];
  expect(ids.map((id) => toLoggedItemPath(id))).toEqual([
    '/menu/item-123',
    '/menu/item-123',
    '/menu/picker-4',
    '/menu/',
  ]);
});
