/*
 * Turns the page's choices, kept by slot key, into the flat modifier list and the record by combo
 * slot id that orders are built from. The modifiers and the units of a slot are converted
 * separately, but both ask the same helper for a choice key, so a separately customized unit and
 * its modifiers carry the same key. Hidden slots are written last and replace whatever the page's
 * slots put under the same id.
 */
import { ComboSlotUiPattern } from '@/core/constants/ordering';
import { type Combo, type ComboSlot, type Item, isCombo } from '@/menu/model/menuObject';
import { reachesTheTill } from '@/menu/model/product/modifiers';
import {
  convertModActionToSelection,
  getDefaultSelectionsForComboSlot,
} from '@/menu/model/product/startingSelections';
import type { ComboSlotChoice, ComboSlotSelections, ModifierSelection } from '@/menu/model/selections';
import { getModifiersActions, type SlotSelections, type UserSelections } from './userSelections';

export const getComboSlotOptionFromItem = (
  comboSlot: ComboSlot | null | undefined,
  item: Pick<Item, '_id'>,
) => comboSlot?.options?.find(({ option }) => option._id === item._id);

/**
 * Modifiers with quantity 0 are dropped here, so a removed one never reaches the result. The
 * slot's own id is spread in last and replaces any comboSlotId on the action; for the main item,
 * whose comboSlot is null, it is undefined.
 */
const getSlotModifiers = ({ comboSlot, modifiers }: UserSelections, slotKey: string): ModifierSelection[] =>
  getModifiersActions(modifiers?.[slotKey])
    .filter(({ modifier }) => modifier.quantity > 0)
    .map((action) =>
      convertModActionToSelection({ ...action, comboSlotId: comboSlot?.get(slotKey)?.comboSlot?._id }),
    );

/** A key that separates this unit from others of the same item in the slot, if they were customized differently. */
function getChoiceKey(selections: UserSelections, slotKey: string) {
  const { comboSlot, selectedItem } = selections.comboSlot?.get(slotKey) ?? {};
  // A twin is another slot key with the same combo slot id and the same item id. Without one there
  // is nothing to tell apart, and the unit gets no key.
  const hasTwin = [...(selections.comboSlot ?? [])].some(
    ([key, other]) =>
      key !== slotKey &&
      other.comboSlot?._id === comboSlot?._id &&
      other.selectedItem?._id === selectedItem?._id,
  );
  // Say keys "a" and "b" hold the same item and only "a" has a modifier that passes
  // reachesTheTill. Then "a" gets the key "a" and "b" gets none, which makes two entries of
  // quantity 1. With no such modifier on either, they merge into one entry of quantity 2.
  return comboSlot && hasTwin && getSlotModifiers(selections, slotKey).some(reachesTheTill)
    ? slotKey
    : undefined;
}

export const transformUserSelectionsModifierToModifierSelection = (
  selections: UserSelections,
): ModifierSelection[] =>
  Object.keys(selections.modifiers ?? {}).flatMap((slotKey) => {
    const choiceKey = getChoiceKey(selections, slotKey);
    return getSlotModifiers(selections, slotKey).map((each) => (choiceKey ? { ...each, choiceKey } : each));
  });

/**
 * Falls back on the first option, once, when the slot has no defaults; a slot without options
 * gives an empty list.
 */
function getHiddenChoices({ options }: ComboSlot): ComboSlotChoice[] {
  const defaults = getDefaultSelectionsForComboSlot(options);
  return defaults.length > 0
    ? defaults
    : (options ?? []).slice(0, 1).map((option) => ({ option, quantity: 1 }));
}

/** The summary's slots as the combo's slots. Given `modifiers`, units that were customized apart stay apart. */
export function transformUserSelectionsComboToComboSlotSelections(
  slots: SlotSelections | undefined,
  product: Item | Combo | undefined,
  modifiers?: UserSelections['modifiers'],
): ComboSlotSelections {
  // A missing map ends here, before hidden slots are considered, while an empty map still goes on
  // to them.
  if (!slots) return {};
  const result: ComboSlotSelections = {};
  for (const [slotKey, { comboSlot, selectedItem }] of slots) {
    // The main item has no combo slot and so no entry in the result.
    if (!comboSlot) continue;
    // A slot shown as itself has no single item to count, so its defaults stand for its contents.
    if (!selectedItem) {
      const selections = getDefaultSelectionsForComboSlot(comboSlot.options);
      result[comboSlot._id] = { data: comboSlot, selections };
      continue;
    }
    const option = getComboSlotOptionFromItem(comboSlot, selectedItem);
    // An item that the slot doesn't offer is left out.
    if (!option) continue;
    result[comboSlot._id] ??= { data: comboSlot, selections: [] };
    const { selections } = result[comboSlot._id];
    const choiceKey = getChoiceKey({ comboSlot: slots, modifiers }, slotKey);
    // Options are compared by reference, which works because both come out of the slot's own
    // options array. The choice key must match too, or a customized unit would be counted with a
    // plain one.
    const same = selections.find((each) => each.option === option && each.choiceKey === choiceKey);
    if (same) same.quantity += 1;
    else selections.push({ option, quantity: 1, ...(choiceKey && { choiceKey }) });
  }
  for (const slot of (isCombo(product) && product.options) || []) {
    if (slot.uiPattern !== ComboSlotUiPattern.HIDDEN) continue;
    result[slot._id] = { data: slot, selections: getHiddenChoices(slot) };
  }
  return result;
}

/** The page's selections in the form that prices and cart lines are made from. */
export const toOrderSelections = (selections: UserSelections, product: Item | Combo | undefined) => ({
  pickerSelections: selections.pickerAspects,
  modifierSelections: transformUserSelectionsModifierToModifierSelection(selections),
  comboSlotSelections: transformUserSelectionsComboToComboSlotSelections(
    selections.comboSlot,
    product,
    selections.modifiers,
  ),
});
