import type { CartEntry } from '@/cart/model/cartEntry';
import { getMenuObjectCartQuantity, MAX_CART_QUANTITY, MIN_CART_QUANTITY } from '@/cart/model/cartQuantity';
import { useOrderContext } from '@/cart/orderContext';
import { useMenuContext } from '@/menu/menuContext';
import type { Combo, Item } from '@/menu/model/menuObject';

interface QuantityInput {
  product: Item | Combo;
  quantity: number;
  editedLine: CartEntry | null;
  /** If true, the cart's content doesn't count. */
  isEditingFavorite: boolean;
}

/** How many of the product the cart has room for. */
export function useQuantityLimit({ product, quantity, editedLine, isEditingFavorite }: QuantityInput) {
  const { cartEntries } = useOrderContext();
  const { isOffer } = useMenuContext();
  const { availableCartQuantity, maxCartQuantity, maxCartQuantityMet } = getMenuObjectCartQuantity({
    menuObject: product,
    quantityToAdd: quantity,
    cartEntries: isEditingFavorite ? [] : cartEntries,
    cartIdEditing: editedLine?.cartId,
  });
  // An offer's price is for one.
  const most = isOffer ? MIN_CART_QUANTITY : MAX_CART_QUANTITY;
  return { max: Math.min(availableCartQuantity, most), maxCartQuantity, maxCartQuantityMet };
}
