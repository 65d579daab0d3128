import type { CartEntry } from '@/cart/model/cartEntry';
import { CartEntryType } from '@/core/constants/ordering';
import { type Combo, type Item, isCombo } from '../menuObject';
import type { PosPricing } from '../pricing/posPricing';
import type { ComboSlotSelections, ModifierSelection } from '../selections';
import { transformMenuObjectToCartItem } from './cartLines';
import {
  convertModActionsToSelections,
  getItemModifiers,
  getSelectionsFromMenuData,
} from './startingSelections';

/**
 * False if the menu has dropped a modifier of the line, which would otherwise be replaced by the default without a
 * word.
 */
const listsAllModifiers = (item: Item | null | undefined, optionLines: readonly CartEntry[] = []) =>
  optionLines.every(({ _id: optionKey, children }) => {
    const listed = item?.options?.find(({ _key }) => _key === optionKey)?.options;
    return children.every(({ _id }) => listed?.some(({ _key }) => _key === _id));
  });

/**
 * Reads the choices in a combo's line, each with its own modifiers. Undefined if the combo no longer has one of them.
 */
function getComboChoices(combo: Combo, line: CartEntry) {
  const mainItemLine = line.children.find(({ type }) => type === CartEntryType.item);
  if (!listsAllModifiers(combo.mainItem, mainItemLine?.children)) return undefined;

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
      if (!option || !listsAllModifiers(option.option, children)) return undefined;
      comboSlotSelections[slot._id].selections.push({ option, quantity, choiceKey });
      const modifiers = convertModActionsToSelections(getItemModifiers(option.option, children, slot._id));
      modifierSelections.push(...modifiers.map((selection) => ({ ...selection, choiceKey })));
    }
  }
  return { comboSlotSelections, modifierSelections };
}

const getItemChoices = (item: Item, line: CartEntry) =>
  listsAllModifiers(item, line.children)
    ? { modifierSelections: convertModActionsToSelections(getItemModifiers(item, line.children)) }
    : undefined;

/** The line of a past order with today's names and prices. Undefined if it can't be ordered like that any more. */
export function rebuildLine(line: CartEntry, product: Item | Combo, pricing: PosPricing) {
  const choices = isCombo(product) ? getComboChoices(product, line) : getItemChoices(product, line);
  if (!choices) return undefined;
  const { quantity, pickerSelections, url: pathname, cartId: existingCartId } = line;
  const { mainEntry, upsellEntries } = transformMenuObjectToCartItem(
    product,
    pricing.priceForItemOptionModifier,
    pricing.pricingFunction,
    pricing.priceForComboSlotSelection,
    { ...choices, quantity, pickerSelections, pathname, existingCartId, reorder: true },
  );
  // The slot may take fewer units than it did then.
  return upsellEntries.length > 0 ? undefined : mainEntry;
}
