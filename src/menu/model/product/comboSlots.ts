/*
 * Separates the units chosen in a combo's slots into those that fit and those beyond a slot's
 * maximum. The walk follows the combo's own slots, so selections stored under an id that the combo
 * lacks are ignored. Each slot is filled choice by choice, and the result holds the included
 * choices by slot id and the excess as items with their modifiers. The selections passed in are
 * left unchanged.
 */
import type { Combo, ComboSlot, Item } from '../menuObject';
import {
  type ComboSlotChoice,
  type ComboSlotSelections,
  getModifiersOfChoice,
  type ModifierSelection,
} from '../selections';

export const collectComboSlotSelections = (comboSlotSelections: ComboSlotSelections | null | undefined) =>
  Object.values(comboSlotSelections ?? {}).flatMap(({ selections }) => selections);

/** Adds to each choice how many of its units don't fit into the slot. The slot is filled in the order of the list. */
export function assignInclusionComboSlotSelections(
  selections: readonly ComboSlotChoice[] | null | undefined,
  maxAmount: number | null | undefined,
): (ComboSlotChoice & { notIncluded: number })[] {
  // Without a maximum the room stays infinite, so no unit is left out.
  let room = maxAmount ?? Number.POSITIVE_INFINITY;
  return (selections ?? []).map((selection) => {
    // With a maximum of 3 and two choices of 2 units, the first takes 2 and the second 1, which
    // leaves it with a notIncluded of 1.
    const included = Math.min(room, selection.quantity);
    room -= included;
    return { ...selection, notIncluded: selection.quantity - included };
  });
}

/**
 * A slot in which nothing was chosen still appears, with an empty list and no data.
 */
export const partitionComboSlots = (
  comboSlots: readonly ComboSlot[] | null | undefined,
  comboSlotSelections: ComboSlotSelections,
) =>
  (comboSlots ?? []).map(({ _id, maxAmount }) => ({
    id: _id,
    data: comboSlotSelections[_id]?.data as ComboSlot | undefined,
    selections: assignInclusionComboSlotSelections(comboSlotSelections[_id]?.selections, maxAmount),
  }));

/** Units beyond a slot's maximum, which become a cart line of their own. */
interface PrunedItem {
  item: Item & { quantity: number };
  modifierSelections: ModifierSelection[];
}

export function partitionModalState(
  combo: Combo,
  comboSlotSelections: ComboSlotSelections,
  allModifierSelections: readonly ModifierSelection[],
) {
  const includedComboSlotSelections: ComboSlotSelections = {};
  const prunedItems: PrunedItem[] = [];
  for (const { id, data, selections } of partitionComboSlots(combo.options, comboSlotSelections)) {
    // The same item may be chosen in two slots, so its modifiers are narrowed to this slot first.
    const ofSlot = allModifierSelections.filter(({ comboSlotId }) => comboSlotId === id);
    const included: ComboSlotChoice[] = [];
    for (const { notIncluded, ...selection } of selections) {
      // A choice that fits in part goes both ways: of 3 units with 2 left over, 2 become a pruned
      // item and 1 stays in the slot.
      if (notIncluded > 0) {
        const modifierSelections = getModifiersOfChoice(selection, ofSlot);
        prunedItems.push({ item: { ...selection.option.option, quantity: notIncluded }, modifierSelections });
      }
      // False only if no unit fits. A choice of 0 units has nothing left over and stays.
      if (notIncluded === 0 || notIncluded < selection.quantity) {
        included.push({ ...selection, quantity: selection.quantity - notIncluded });
      }
    }
    if (data && included.length > 0) includedComboSlotSelections[id] = { data, selections: included };
  }
  return { includedComboSlotSelections, prunedItems };
}
