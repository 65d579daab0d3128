/*
 * Converts between the selections kept for an item and the groups that a page lists. The kept map
 * goes from option key to modifier key to an action that also carries the item and option. A group
 * holds just the chosen modifiers by key. Grouping strips the actions down to that form, and
 * `withGroupSelections` builds them again when a choice comes back from a control.
 */
import type { Item, ItemOption, ItemOptionModifier } from '@/menu/model/menuObject';
import { makeItemOptionModifier } from '@/menu/model/product/modifiers';
import type { ChosenModifier } from '@/menu/model/selections';
import type { ModifierGroupSelections, ModifierSelectionsMap } from '../userSelections';
import {
  getModifierGroupName,
  getModifierOptionMultiplier,
  getModifierOptionName,
  getModifierPrefix,
  getModifierType,
  isChoiceList,
  ModifierTypes,
} from './modifierKinds';

/** An item option with what is chosen in it. */
export interface GroupedModifier {
  modifier: ItemOption;
  selections: ModifierGroupSelections;
}

interface GroupingInput {
  modifiers: readonly ItemOption[];
  modifiersMap: ModifierSelectionsMap;
  /**
   * Holds keys of item options, as it is matched against `option._key`.
   */
  pickerAspectExclusions?: ReadonlySet<string>;
}

export function groupModifiersByDisplayName({
  modifiers,
  modifiersMap,
  pickerAspectExclusions,
}: GroupingInput) {
  const groups = new Map<string, GroupedModifier[]>();
  for (const option of modifiers) {
    const actions = modifiersMap[option._key];
    // An option without an entry in the map is dropped, while one with an empty entry stays in its
    // group with no selections.
    if (!actions || pickerAspectExclusions?.has(option._key)) continue;
    const selections = Object.fromEntries(
      Object.entries(actions).map(([key, { modifier }]) => [key, modifier]),
    );
    const name = getModifierGroupName(option);
    // Options with the same heading gather in menu order, even when others stand between them.
    // Those without a heading share the key ''.
    groups.set(name, [...(groups.get(name) ?? []), { modifier: option, selections }]);
  }
  return groups;
}

export function areModifierSelectionsEquals(a: GroupedModifier, b: GroupedModifier) {
  const keys = Object.keys(a.selections);
  // The keys must match in order as well as in content.
  if (keys.join('-') !== Object.keys(b.selections).join('-')) return false;
  // Quantities count just for multiple choice. For the other kinds, the same modifier keys are
  // enough.
  if (getModifierType(a.modifier) !== ModifierTypes.MULTIPLE_CHOICE) return true;
  return keys.every((key) => a.selections[key]?.quantity === b.selections[key]?.quantity);
}

/** In the form that a cart line is priced in, so that the page's price and the line's can't differ. */
export const toChosenModifier = (modifier: ItemOptionModifier, quantity = 1): ChosenModifier => ({
  ...makeItemOptionModifier(modifier),
  multiplier: modifier.modifierMultiplier?.multiplier ?? modifier.multiplier ?? null,
  quantity,
});

/**
 * Gives undefined when nothing is chosen.
 */
export const getSingleSelectedOption = (selections: ModifierGroupSelections): ChosenModifier | undefined =>
  Object.values(selections)[0];

export const transformSelectedOptionToSelections = (
  modifier: ItemOptionModifier,
): ModifierGroupSelections => ({
  [modifier._key]: toChosenModifier(modifier),
});

export function transformSelectedValueToSelections(modifiers: readonly ItemOptionModifier[], value: number) {
  // A value may match either multiplier, and the first modifier that fits wins. Without a match
  // the result is empty, so nothing is chosen.
  const match = modifiers.find(
    (each) => each.modifierMultiplier?.multiplier === value || each.multiplier === value,
  );
  return match ? transformSelectedOptionToSelections(match) : {};
}

/** The steps of a stepper. */
export const getModifierOptionMultipliers = (modifiers: readonly ItemOptionModifier[]) =>
  modifiers.map(getModifierOptionMultiplier).map((value) => ({ value, label: String(value) }));

/**
 * Without a name or a shared use of prefixes, the multiplier itself is the label, so 0 reads "0".
 */
export const getModifierNonNumericOptionLabel = (modifier: ItemOptionModifier, isAllPrefixed: boolean) =>
  getModifierOptionName(modifier) ||
  (isAllPrefixed ? getModifierPrefix(modifier) : String(getModifierOptionMultiplier(modifier)));

/** Product rows take their picture as JSON text. */
export const toImageText = (image: object | null | undefined) => (image ? JSON.stringify(image) : undefined);

export const getModifierOptionImage = (modifier?: ItemOptionModifier) =>
  toImageText(modifier?.image ?? modifier?.modifierMultiplier?.modifier?.image);

export const getModifierImage = (option: ItemOption) =>
  option.options?.map(getModifierOptionImage).find(Boolean);

/** The map with the guest's new choice in one of the item's options. */
export function withGroupSelections(
  map: ModifierSelectionsMap,
  item: Item,
  option: ItemOption,
  selections: ModifierGroupSelections,
): ModifierSelectionsMap {
  const actions = Object.entries(selections).map(([key, modifier]) => {
    // A default is marked as such only in an option shown as one row. In a choice list the flag is
    // false even for the default modifier.
    const isSanityDefaultSelection = Boolean(modifier.default) && !isChoiceList(option);
    return [key, { itemId: item._id, item, option, modifier, isSanityDefaultSelection }];
  });
  // Replaces everything chosen before in this option. The other options keep their entries, and
  // the given map isn't changed.
  return { ...map, [option._key]: Object.fromEntries(actions) };
}
