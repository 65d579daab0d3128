/*
 * Compares the guest's choices with the menu's limits and returns what is unmet as plain error
 * objects. One path takes order selections and lists every error of an item or combo; the other
 * takes the page's map and stops at the first unfinished slot. Both count the chosen quantities
 * and use the same check for option groups, so they agree on what a limit means.
 */
import {
  type Combo,
  type Item,
  type ItemOption,
  isItem,
  MenuObjectTypes,
  ModifierComponentStyle,
} from '@/menu/model/menuObject';
import type { ComboSlotSelections, ModifierSelection } from '@/menu/model/selections';
import { getTotalQuantity } from './legacy/wizardUtils';
import { getModifierType, ModifierTypes } from './modifiers/modifierKinds';
import type { ModifierSelectionsMap, UserSelections } from './userSelections';

/** A limit of the menu that the guest's choices don't meet. */
export interface RequirementError {
  /** How many are chosen. */
  quantity: number;
  minAmount: number;
  maxAmount: number;
  /**
   * Set from the combo slot's own flag; errors about item options and slot options leave it false.
   */
  respectMaximum: boolean;
  /** Of the item option or the combo slot. */
  name: string;
}

type Limited = Pick<ItemOption, 'name' | 'minAmount' | 'maxAmount'>;

/**
 * A missing minimum becomes 0 and a missing maximum infinity, so callers can compare without
 * testing for undefined.
 */
const toError = (
  { name, minAmount, maxAmount }: Limited,
  quantity: number,
  respectMaximum = false,
): RequirementError => ({
  quantity,
  minAmount: minAmount ?? 0,
  maxAmount: maxAmount ?? Number.POSITIVE_INFINITY,
  respectMaximum,
  name: name?.locale ?? '',
});

/**
 * Both limits are inclusive: with a minimum of 1 and a maximum of 2, the quantities 0 and 3 give
 * an error.
 */
function checkLimits(option: ItemOption, quantity: number) {
  const error = toError(option, quantity);
  return quantity < error.minAmount || quantity > error.maxAmount ? error : undefined;
}

/**
 * Steppers are exempt. The key and the item id must both match, because two items can have a group
 * with the same key, and a sauce on one must not count for the other.
 */
export function getItemOptionError(option: ItemOption, selections: readonly ModifierSelection[], item: Item) {
  if (option.componentStyle === ModifierComponentStyle.Stepper) return undefined;
  const own = selections.filter(({ _key, itemId }) => _key === option._key && itemId === item._id);
  return checkLimits(option, getTotalQuantity(own.map(({ modifier }) => modifier)));
}

/**
 * A combo without a main item, or an item without options, gives an empty list.
 */
export function getModifierErrors(menuObject: Item | Combo, selections: readonly ModifierSelection[]) {
  const item = isItem(menuObject) ? menuObject : menuObject.mainItem;
  return item?.options?.flatMap((option) => getItemOptionError(option, selections, item) ?? []) ?? [];
}

/**
 * Checks only slots with an entry in the selections, and only their minimum. One unit where 2 are
 * demanded gives an error with quantity 1; a key that fits no slot is skipped.
 */
export const getComboSlotErrors = (combo: Combo, comboSlotSelections: ComboSlotSelections = {}) =>
  Object.entries(comboSlotSelections).flatMap(([slotId, entry]) => {
    const slot = combo.options?.find(({ _id }) => _id === slotId);
    if (!slot) return [];
    const quantity = getTotalQuantity(entry.selections);
    return quantity < (slot.minAmount ?? 0) ? toError(slot, quantity, Boolean(slot.respectMaximum)) : [];
  });

export const getComboSlotOptionErrors = (
  combo: Combo,
  comboSlotSelections: ComboSlotSelections,
  slotModifierSelections: readonly ModifierSelection[],
) =>
  (combo.options ?? []).flatMap((slot) =>
    (slot.options ?? []).flatMap(({ option: item, minAmount, maxAmount }) => {
      const chosen = comboSlotSelections[slot._id]?.selections.find(
        ({ option }) => option.option._id === item._id,
      );
      const quantity = chosen?.quantity ?? 0;
      // The limits are those of the option but the name is the slot's. An option that falls short
      // gives this one error, and its modifiers aren't looked at.
      if (quantity < (minAmount ?? 0)) return toError({ name: slot.name, minAmount, maxAmount }, quantity);
      // An option that is neither chosen nor demanded owes no modifiers.
      if (quantity === 0) return [];
      // Narrowed to this slot, so the same item in another slot can't meet the demand here.
      const inSlot = slotModifierSelections.filter(({ comboSlotId }) => comboSlotId === slot._id);
      return (item.options ?? [])
        .filter(({ _type, options }) => _type === MenuObjectTypes.ITEM_OPTION && options?.length)
        .flatMap((option) => getItemOptionError(option, inSlot, item) ?? []);
    }),
  );

/** Every unmet limit: the main item's, the slots' minimums, then those inside the slots. */
export function getRequirementsErrors(
  menuObject: Item | Combo,
  modifierSelections: readonly ModifierSelection[],
  comboSlotSelections: ComboSlotSelections = {},
): RequirementError[] {
  if (isItem(menuObject)) return getModifierErrors(menuObject, modifierSelections);
  // Split by slot id, so a choice on the main item can't satisfy the same item inside a slot, or
  // the other way round.
  const inSlots = modifierSelections.filter(({ comboSlotId }) => comboSlotId);
  const onMainItem = modifierSelections.filter(({ comboSlotId }) => !comboSlotId);
  return [
    ...getModifierErrors(menuObject, onMainItem),
    ...getComboSlotErrors(menuObject, comboSlotSelections),
    ...getComboSlotOptionErrors(menuObject, comboSlotSelections, inSlots),
  ];
}

/** On the product page only a multiple choice can fall short: every other control always holds a choice. */
export const findUnmetChoice = (item: Item, map: ModifierSelectionsMap = {}) =>
  item.options
    ?.filter((option) => map[option._key] && getModifierType(option) === ModifierTypes.MULTIPLE_CHOICE)
    .map((option) =>
      checkLimits(option, getTotalQuantity(Object.values(map[option._key]).map(({ modifier }) => modifier))),
    )
    .find(Boolean);

/**
 * Goes through the slots in page order and returns the first that falls short, with its key so
 * that the caller can tell which slot it is. Slots without an item are passed over, and undefined
 * means that no slot falls short.
 */
export function findUnfinishedSlot({ comboSlot, modifiers }: UserSelections) {
  for (const [slotKey, { selectedItem }] of comboSlot ?? []) {
    const error = selectedItem && findUnmetChoice(selectedItem, modifiers?.[slotKey]);
    if (error) return { slotKey, error };
  }
  return undefined;
}

/** The message, with its values, that says what the guest has yet to do. */
export const describeRequirement = ({ name, quantity, minAmount, maxAmount }: RequirementError) =>
  quantity < minAmount
    ? ([{ id: 'chooseMissingAmount' }, { name, amount: minAmount - quantity }] as const)
    : ([{ id: 'removeExcessAmount' }, { name, amount: quantity - maxAmount }] as const);
