/*
 * Adds up calories in two ways: for a product as it usually comes, and for what the guest has
 * chosen. The second falls back on the first for combo slots without a choice.
 */
import { sum } from '@/core/utils/general';
import { type Combo, type ComboSlot, type Item, isCombo } from '@/menu/model/menuObject';
import { getModifiersActions, type UserSelections } from '../userSelections';

const usualCalories = (item?: Item | null) => item?.nutritionWithModifiers?.calories ?? 0;

/**
 * A defaultAmount of 0 counts as none and doesn't fall through to minAmount. An option of 250
 * calories with a defaultAmount of 2 adds 500.
 */
export const computeComboSlotCalories = ({ options }: ComboSlot) =>
  sum(
    (options ?? []).map(
      ({ option, defaultAmount, minAmount }) => usualCalories(option) * (defaultAmount ?? minAmount ?? 0),
    ),
  );

/** Of the product as it usually comes. */
export const computeProductCalories = (product: Item | Combo) =>
  isCombo(product)
    ? sum((product.options ?? []).map(computeComboSlotCalories)) + usualCalories(product.mainItem)
    : usualCalories(product);

/** Of one unit as the guest has put it together. */
export function computeChosenCalories(product: Item | Combo, { comboSlot, modifiers }: UserSelections) {
  const slots = [...(comboSlot?.values() ?? [])];
  const items = slots.map(({ selectedItem }) =>
    selectedItem?.isVirtualItem ? 0 : (selectedItem?.nutrition?.calories ?? 0),
  );
  const chosen = Object.values(modifiers ?? {})
    .flatMap(getModifiersActions)
    .map(({ modifier }) => (modifier.nutrition?.calories ?? 0) * modifier.quantity);
  // Slots that the guest has filled are counted above, so they are left out here to avoid counting
  // them twice.
  const fixedSlots = ((isCombo(product) && product.options) || [])
    .filter(({ _id }) => !slots.some((slot) => slot.selectedItem && slot.comboSlot?._id === _id))
    .map(computeComboSlotCalories);
  // Negative modifier calories can't take the total below 0.
  return Math.max(0, sum([...items, ...chosen, ...fixedSlots]));
}
