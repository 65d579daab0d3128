/*
 * Counts calories in three ways: as an object comes by default, as a range from the lightest to
 * the heaviest choice, and as the guest has built the product. The first two walk down through
 * pickers, sections and combos to the items, and the range relies on the default count to weigh
 * the options of a slot. The third starts from the selections and adds only own calories to them.
 * Missing nutrition counts as 0 throughout, and the menu objects are left unchanged.
 */
import { ComboSlotUiPattern } from '@/core/constants/ordering';
import {
  type ComboSlot,
  type ComboSlotOption,
  type Item,
  type ItemOption,
  type ItemOptionModifier,
  isCombo,
  isItem,
  isPicker,
  type MenuObject,
  MenuObjectTypes,
  type PickerOption,
} from '../menuObject';
import { computeSelectedOption, getDefaultPickerOption } from '../pickers';
import { collectComboSlotSelections } from '../product/comboSlots';
import { findDefaultModifier } from '../product/modifiers';
import type { ComboSlotSelections, ModifierSelection, PickerSelections } from '../selections';
import type { Nutrition } from './nutritionRecords';

/** Kilocalories. */
export interface CalorieRange {
  min: number;
  max: number;
}

/**
 * One shared object, returned as a result and used as the start value for `updateMinMax`, so it
 * must not be written to.
 */
export const zeroCals: CalorieRange = { max: 0, min: 0 };

const sumOf = <Entry>(list: readonly Entry[] | null | undefined, count: (entry: Entry) => number) =>
  (list ?? []).reduce((total, entry) => total + count(entry), 0);

const addRanges = (ranges: readonly CalorieRange[]): CalorieRange => ({
  min: sumOf(ranges, ({ min }) => min),
  max: sumOf(ranges, ({ max }) => max),
});

/**
 * Unknown calories become 0 here, so callers can't tell them from a true 0.
 */
const ownCalories = (object: { nutrition?: Nutrition | null } | null | undefined) =>
  object?.nutrition?.calories ?? 0;

/** The `_type` of some modifiers is wrong, so their key is checked too. */
const isModifier = (object: MenuObject | ItemOptionModifier): object is ItemOptionModifier =>
  object._type === MenuObjectTypes.ITEM_OPTION_MODIFIER ||
  ('_key' in object && /^(modifierMultiplier|ModifierGroup)(_|$)/.test(String(object._key)));

const isHidden = (slot: ComboSlot) => slot.uiPattern === ComboSlotUiPattern.HIDDEN;

/**
 * A default amount of 0 falls back to the minimum: 0 by default with a minimum of 2 counts an
 * option of 100 as 200.
 */
const atDefaultAmount = ({ defaultAmount, minAmount, option }: ComboSlotOption) =>
  (defaultAmount || minAmount || 0) * getItemCalories(option);

/** The calories of an object as the guest gets it without changing anything. */
export function getItemCalories(object: MenuObject | ItemOptionModifier | null | undefined | false): number {
  if (!object) return 0;
  // This has to come before the item check. A modifier with the wrong `_type` could pass as an
  // item there, and the defaults of its own options would be added.
  if (isModifier(object)) return ownCalories(object);
  if (isItem(object)) {
    return ownCalories(object) + sumOf(object.options, (option) => ownCalories(findDefaultModifier(option)));
  }
  if (isPicker(object)) return getItemCalories(getDefaultPickerOption(object));
  if (!isCombo(object)) return 0;
  // Slots with a maximum of 0 or none are skipped. A visible slot counts only its first option, a
  // hidden one all of them, each at its default amount.
  const inSlots = sumOf(
    object.options?.filter((slot) => slot.maxAmount),
    (slot) => sumOf(isHidden(slot) ? slot.options : slot.options?.slice(0, 1), atDefaultAmount),
  );
  return inSlots + getItemCalories(object.mainItem);
}

function getItemOptionRange({ options, minAmount, maxAmount }: ItemOption): CalorieRange {
  // Without this, `Math.min()` of an empty list would be Infinity, and Infinity × 0 is NaN, which
  // would spoil every sum above it.
  if (!options?.length) return zeroCals;
  const calories = options.map(getItemCalories);
  const ofDefaults = sumOf(options, (modifier) => (modifier.default ? getItemCalories(modifier) : 0));
  // Default modifiers set the minimum; the lightest modifier times `minAmount` counts only when
  // they add up to 0. The maximum takes the heaviest modifier `maxAmount` times. With 50 as the
  // default, another of 120 and a maximum of 2, the range is 50 to 240.
  return {
    min: ofDefaults || Math.min(...calories) * (minAmount ?? 0),
    max: Math.max(...calories) * (maxAmount ?? 0),
  };
}

const getItemRange = (item: Item) =>
  addRanges([
    { min: ownCalories(item), max: ownCalories(item) },
    ...(item.options ?? []).map(getItemOptionRange),
  ]);

/** The calories of `units` choices: the minimum of each option, then as many as possible from the first options. */
function fillSlot(options: readonly ComboSlotOption[], units: number): number {
  // What remains to be handed out once each option has its required minimum. It stops at 0 when
  // those minimums already exceed `units`.
  let open = Math.max(0, units - sumOf(options, ({ minAmount }) => minAmount ?? 0));
  // The callback lowers `open` as it goes, so the result depends on the order of the options. With
  // 300, 200 and 100, at most one of each and 2 units, it gives 300 + 200 + 0 = 500.
  return sumOf(options, ({ minAmount, maxAmount, option }) => {
    const more = Math.min(open, (maxAmount ?? 0) - (minAmount ?? 0));
    open -= more;
    return ((minAmount ?? 0) + more) * getItemCalories(option);
  });
}

function getSlotRange(slot: ComboSlot): CalorieRange {
  if (isHidden(slot)) {
    const fixed = sumOf(slot.options, atDefaultAmount);
    return { min: fixed, max: fixed };
  }
  // The copy matters: `sort` works in place, and reordering the menu's own list would change which
  // option `getItemCalories` takes as the first.
  const lightestFirst = [...(slot.options ?? [])].sort(
    (first, second) => getItemCalories(first.option) - getItemCalories(second.option),
  );
  return {
    min: fillSlot(lightestFirst, slot.minAmount ?? 0),
    max: fillSlot([...lightestFirst].reverse(), slot.maxAmount ?? 0),
  };
}

export const getMinMaxComboSlotCalories = (slots: readonly ComboSlot[] | null | undefined) =>
  addRanges((slots ?? []).map(getSlotRange));

/** A first minimum of 0 stands for "not known yet". */
export const updateMinMax = (first: CalorieRange, second: CalorieRange): CalorieRange => ({
  max: Math.max(first.max, second.max),
  min: first.min === 0 ? second.min : Math.min(first.min, second.min),
});

/** The calories of the lightest and of the heaviest choice. `length` is the number of choices. */
export function getCaloriesRange(
  object: MenuObject | PickerOption | null | undefined,
): CalorieRange & { length: number } {
  switch (object?._type) {
    case MenuObjectTypes.ITEM:
      return { ...getItemRange(object), length: object.options?.length ?? 0 };
    case MenuObjectTypes.PICKER_OPTION:
      return getCaloriesRange(object.option);
    case MenuObjectTypes.PICKER:
    case MenuObjectTypes.SECTION: {
      const ranges: CalorieRange[] = (object.options ?? []).map(getCaloriesRange);
      // Choices exclude each other, so their ranges are merged and not added: 120, 200 and 90 give
      // 90 to 200. The infinite length is never 2, so `formatCalorieRange` prints such a range
      // with a dash.
      return { ...ranges.reduce(updateMinMax, zeroCals), length: Number.POSITIVE_INFINITY };
    }
    case MenuObjectTypes.COMBO: {
      // The parts of a combo are eaten together, so their ranges add up. A missing main item adds
      // 0.
      const range = addRanges([
        getCaloriesRange(object.mainItem),
        getMinMaxComboSlotCalories(object.options),
      ]);
      return { ...range, length: object.options?.length ?? 0 };
    }
    default:
      return { ...zeroCals, length: 0 };
  }
}

interface ProductAsBuilt {
  item: MenuObject | null | undefined;
  pickerSelections?: PickerSelections | null;
  modifierSelections?: readonly ModifierSelection[];
  comboSlotSelections?: ComboSlotSelections | null;
  quantity: number;
}

/** Adds the items' own calories and those of the selections, which include the default modifiers. */
export function computeCurrentCalories({
  comboSlotSelections,
  item,
  modifierSelections = [],
  pickerSelections,
  quantity,
}: ProductAsBuilt): number {
  const chosen = computeSelectedOption(pickerSelections, item);
  const modifiers = sumOf(
    modifierSelections,
    ({ modifier }) => getItemCalories(modifier) * modifier.quantity,
  );
  // Own calories only, because `getItemCalories` would add the default modifiers again: a latte of
  // 100 with a default of 50 would come to 200 and not 150.
  if (!isCombo(chosen)) return quantity * (modifiers + ownCalories(chosen || null));
  const inSlots = sumOf(
    collectComboSlotSelections(comboSlotSelections),
    (selection) => selection.quantity * ownCalories(selection.option.option),
  );
  // The quantity multiplies the whole combo, including slot selections that already have
  // quantities of their own.
  return quantity * (modifiers + ownCalories(chosen.mainItem) + inSlots);
}
