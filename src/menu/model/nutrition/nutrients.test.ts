/*
 * Covers rounding, the sodium warning, the summing of nutrition, the units and the grouping of
 * allergens. The functions are called directly with literal values or menu fixtures, and the cases
 * share no changing state.
 */
import { combo, item, latte, slot, slotOption } from '#tests/menuFixtures';
import { getAllergenGroups } from './allergens';
import { getUnitForNutrient, hasExcessSodium, sumModifierNutrition } from './nutrients';
import { applyRounding, roundToOneDecimalIfNecessary } from './rounding';

// Several values are awkward as binary fractions: 1.1 × 100 comes out just above 110 and 4.35 ×
// 100 just below 435, so rounding the plain product would give 1.11 and 4.34. An unknown type or
// missing decimal places leave the value as it is.
it.each([
  [12.34, 'ceiling', 1, 12.4],
  [1.1, 'ceiling', 2, 1.1],
  [4.35, 'floor', 2, 4.35],
  [2.5, 'standard', 0, 3],
  [1.005, 'standard', 2, 1],
  [12.34, 'bankers', 1, 12.34],
  [12.34, 'floor', null, 12.34],
])('rounds %d by "%s" to %s decimals', (value, roundingType, decimalPlaces, rounded) => {
  expect(applyRounding({ value, roundingRules: { enabled: true, roundingType, decimalPlaces } })).toBe(
    rounded,
  );
});

it('rounds halves up to one decimal', () => {
  expect([1.25, 1.05, 0.05].map(roundToOneDecimalIfNecessary)).toEqual([1.3, 1.1, 0.1]);
});

it('warns of sodium above the limit, in a plain item as in a combo', () => {
  const salty = (sodium: number) => item('soup', { nutrition: { sodium } });
  // The main item's 1200 and two sides of 600 make 2400, so neither part alone passes the limit of
  // 2300.
  const comboSlotSelections = {
    s: { data: slot('s', []), selections: [{ option: slotOption(salty(600)), quantity: 2 }] },
  };
  expect([2300, 2301].map((sodium) => hasExcessSodium({ selectedOpt: salty(sodium) }))).toEqual([
    false,
    true,
  ]);
  expect(hasExcessSodium({ selectedOpt: combo('c', { mainItem: salty(1200) }), comboSlotSelections })).toBe(
    true,
  );
});

it('adds the default modifiers to an item’s nutrition, or takes the content system’s totals', () => {
  expect(sumModifierNutrition(latte)).toMatchObject({ calories: 150, fat: 0 });
  expect(sumModifierNutrition({ ...latte, nutritionWithModifiers: { calories: 7 } }, true).calories).toBe(7);
  // Without options nothing is added, so the null stays and no other nutrients are filled in. The
  // latte above has an option, which is why its fat is 0.
  expect(sumModifierNutrition(item('tea', { nutrition: { fat: null } }))).toEqual({ fat: null });
  expect(['Saturated Fat', 'saturatedFat', 'Sodium', 'joy'].map(getUnitForNutrient)).toEqual([
    'g',
    'g',
    'mg',
    undefined,
  ]);
});

it('groups allergens from the most certain down', () => {
  // Eggs at level 0 belong to no group, and no group appears for a level that has no allergens.
  expect(getAllergenGroups({ milk: 3, eggs: 0, soy: 1, wheat: 3 }, (id) => id.toUpperCase())).toEqual([
    { allergenIncludes: 3, allergenNames: ['MILK', 'WHEAT'] },
    { allergenIncludes: 1, allergenNames: ['SOY'] },
  ]);
});
