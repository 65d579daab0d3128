/*
 * Finds, adds, changes and removes the cart lines that are flagged isExtra. A line must match both
 * the flag and the menu object's _id, so the same product ordered as a normal line is left alone.
 */
import { useMenuOptionsContext } from '@/menu/menuOptionsContext';
import type { MenuObject } from '@/menu/model/menuObject';
import { useCartContext } from '../../cartContext';
import { createCartEntry } from '../../model/createCartEntry';

/** The cart's extra lines, one for each menu object. */
export function useExtras() {
  const { cartEntries, addItemToCart, removeFromCart } = useCartContext();
  const { pricingFunction, priceForItemOptionModifier } = useMenuOptionsContext();
  const findExtra = ({ _id }: MenuObject) => cartEntries.find((line) => line.isExtra && line._id === _id);

  // The quantity is the new total, not a step. The cartId of a line already there is handed to
  // createCartEntry, so that the entry stands for that line. Zero or less removes the line, and
  // does nothing if there is none.
  const setExtraQuantity = (item: MenuObject, quantity: number) => {
    const line = findExtra(item);
    if (quantity > 0) {
      const entry = createCartEntry({
        item,
        price: pricingFunction(item, quantity),
        quantity,
        cartId: line?.cartId,
        curriedModifierPricingFunction: (owner) => (itemOption, modifier) =>
          priceForItemOptionModifier({ item: owner, itemOption, modifier }),
      });
      addItemToCart({ ...entry, isExtra: true });
    } else if (line) {
      removeFromCart(line);
    }
  };
  return { findExtra, setExtraQuantity };
}
