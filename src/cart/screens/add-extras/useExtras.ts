import { useMenuOptionsContext } from '@/menu/menuOptionsContext';
import type { MenuObject } from '@/menu/model/menuObject';
import { useCartContext } from '../../cartContext';
import { createCartEntry } from '../../model/createCartEntry';

/** The cart's extra lines, one for each menu object. */
export function useExtras() {
  const { cartEntries, addItemToCart, removeFromCart } = useCartContext();
  const { pricingFunction } = useMenuOptionsContext();
  const findExtra = ({ _id }: MenuObject) => cartEntries.find((line) => line.isExtra && line._id === _id);

  const setExtraQuantity = (item: MenuObject, quantity: number) => {
    const line = findExtra(item);
    if (quantity > 0) {
      const price = pricingFunction(item, quantity);
      addItemToCart({ ...createCartEntry({ item, price, quantity, cartId: line?.cartId }), isExtra: true });
    } else if (line) {
      removeFromCart(line);
    }
  };
  return { findExtra, setExtraQuantity };
}
