/*
 * Adds up nutrition beyond calories and knows the unit of each nutrient. `sumModifierNutrition`
 * describes an item with its defaults, while the sodium functions work on what was actually
 * selected and compare the total with a fixed limit. Both treat a missing amount as 0 when they
 * add.
 */
import { type Item, isCombo, isItem, type MenuObject } from '../menuObject';
import { collectComboSlotSelections } from '../product/comboSlots';
import { findDefaultModifier } from '../product/modifiers';
import type { ComboSlotSelections, ModifierSelection } from '../selections';
import { emptyNutritionFacts, type Nutrition, nutrientKeys } from './nutritionRecords';

const inUnit = (unit: string, keys: string[]) => Object.fromEntries(keys.map((key) => [key, unit]));

/**
 * Keys are in lower case because `getUnitForNutrient` lowers the name first. Both spellings of a
 * nutrient are needed: "Saturated Fat" becomes "saturated-fat", but "saturatedFat" becomes
 * "saturatedfat".
 */
export const units: Readonly<Record<string, string>> = {
  ...inUnit('kcal', ['calories', 'calories-from-fat']),
  ...inUnit('g', ['fat', 'saturated-fat', 'trans-fat', 'saturatedfat', 'transfat', 'weight', 'salt']),
  ...inUnit('g', ['carbohydrates', 'fibre', 'sugar', 'proteins', 'fiber']),
  ...inUnit('mg', ['cholesterol', 'sodium', 'caffeine']),
  ...inUnit('%DV', ['vitamin-a', 'vitamin-c', 'calcium', 'iron']),
  ...inUnit('Y/N', ['wheat', 'milk', 'eggs', 'soy', 'fish', 'peanuts', 'nuts', 'sesame', 'mustard']),
  ...inUnit('Y/N', ['sulphites', 'vegetarian', 'low-in-fat', 'source-of-fiber', 'source-of-calcium']),
};

export const getUnitForNutrient = (name: string): string | undefined =>
  units[name.toLowerCase().replace(/\s+/, '-')];

/**
 * The result has exactly the keys in `nutrientKeys`: missing amounts turn into 0, and other fields
 * such as `__typename` are dropped.
 */
const addNutrition = (total: Nutrition, more: Nutrition | null | undefined): Nutrition =>
  Object.fromEntries(nutrientKeys.map((key) => [key, (total[key] ?? 0) + (more?.[key] ?? 0)]));

/** An item with one unit of each default modifier: summed here, or as the content system has it. */
export function sumModifierNutrition(item: Item | null | undefined, useContentTotals = false): Nutrition {
  // If the content system has no totals for the item, this gives 0 for every nutrient and doesn't
  // fall back to summing.
  if (useContentTotals) return addNutrition(emptyNutritionFacts, item?.nutritionWithModifiers);
  return (item?.options ?? []).reduce<Nutrition>(
    (total, option) => addNutrition(total, findDefaultModifier(option)?.nutrition),
    { ...item?.nutrition },
  );
}

const SODIUM_LIMIT_MG = 2300;

interface SodiumInput {
  selectedOpt: MenuObject | null | undefined | false;
  comboSlotSelections?: ComboSlotSelections | null;
  /**
   * Default modifiers count only if they are in this list, as `computeSodium` doesn't look at the
   * item's options.
   */
  modifierSelections?: readonly ModifierSelection[];
}

const sodiumOf = (object: { nutrition?: Nutrition | null } | null | undefined) =>
  object?.nutrition?.sodium ?? 0;

/** Milligrams. */
export function computeSodium({ selectedOpt, comboSlotSelections, modifierSelections = [] }: SodiumInput) {
  const main = isCombo(selectedOpt) ? selectedOpt.mainItem : selectedOpt;
  // The main item always supplies a first entry, so `reduce` can do without a start value. A main
  // object that isn't an item, such as a picker, adds 0. A slot selection without a quantity
  // counts once, a modifier without one not at all.
  return [
    isItem(main) ? sodiumOf(main) : 0,
    ...collectComboSlotSelections(comboSlotSelections).map(
      ({ option, quantity }) => sodiumOf(option.option) * (quantity || 1),
    ),
    ...modifierSelections.map(({ modifier }) => sodiumOf(modifier) * (modifier.quantity ?? 0)),
  ].reduce((total, milligrams) => total + milligrams);
}

/**
 * The limit itself is still allowed: 2300 is not over it, 2301 is.
 */
export const isOverSodiumLimit = (milligrams: number) => milligrams > SODIUM_LIMIT_MG;

export const hasExcessSodium = (product: SodiumInput) => isOverSodiumLimit(computeSodium(product));
