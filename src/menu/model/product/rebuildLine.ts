import type { CartEntry } from '@/cart/model/cartEntry';
import { type Combo, type Item, isCombo } from '../menuObject';
import type { PosPricing } from '../pricing/posPricing';
import type { ComboSlotSelections, ModifierSelection } from '../selections';
import { transformMenuObjectToCartItem } from './cartLines';
import {
  convertModActionsToSelections,
  getItemModifiers,
  getSelectionsFromMenuData,
} from './startingSelections';

/** Each item line of a slot is a choice of its own, with its own modifiers. Nothing when the combo has dropped one. */
function getComboChoices(combo: Combo, line: CartEntry) {
  const start = getSelectionsFromMenuData({ data: combo, selectionsEntry: line });
  const comboSlotSelections: ComboSlotSelections = { ...start.comboSlotSelections };
  const modifierSelections: ModifierSelection[] = convertModActionsToSelections(
    start.modifierSelections?.filter(({ comboSlotId }) => !comboSlotId),
  );
  for (const slot of combo.options ?? []) {
    const itemLines = line.children.find(({ _id }) => _id === slot._id)?.children;
    if (!itemLines) continue;
    comboSlotSelections[slot._id] = { data: slot, selections: [] };
    for (const { _id, quantity, cartId: choiceKey, children } of itemLines) {
      const option = slot.options?.find((each) => each.option._id === _id);
      if (!option) return undefined;
      comboSlotSelections[slot._id].selections.push({ option, quantity, choiceKey });
      const modifiers = convertModActionsToSelections(getItemModifiers(option.option, children, slot._id));
      modifierSelections.push(...modifiers.map((selection) => ({ ...selection, choiceKey })));
    }
  }
  return { comboSlotSelections, modifierSelections };
}

const getItemChoices = (item: Item, line: CartEntry) => ({
  modifierSelections: convertModActionsToSelections(getItemModifiers(item, line.children)),
});

/** The line of a past order as today's menu names and prices it; nothing when it can't be put together any more. */
export function rebuildLine(line: CartEntry, product: Item | Combo, pricing: PosPricing) {
  const choices = isCombo(product) ? getComboChoices(product, line) : getItemChoices(product, line);
  if (!choices) return undefined;
  const { quantity, pickerSelections, url: pathname, cartId: existingCartId } = line;
  return transformMenuObjectToCartItem(
    product,
    pricing.priceForItemOptionModifier,
    pricing.pricingFunction,
    pricing.priceForComboSlotSelection,
    { ...choices, quantity, pickerSelections, pathname, existingCartId, reorder: true },
  ).mainEntry;
}
