/*
 * Gives a cart row its actions and the item to show. Pressed quantities wait in local state and
 * take precedence over the cart's until updateQuantity passes one on.
 */
import { useState } from 'react';
import { outsidePath } from '@/core/navigation/destination';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { useOffersContext } from '@/loyalty/offers/offersContext';
import { useMenuContext } from '@/menu/menuContext';
import type { CartEntry } from '../../model/cartEntry';
import { getIndividualItemPrice } from '../../model/pricing/totals';
import { useOrderContext } from '../../orderContext';

/** What a row can do with its line. */
export function useCartItemEditingTools(item: CartEntry) {
  const { updateQuantity, editCart, confirmRemoveFromCart } = useOrderContext();
  const { setIsOffer } = useMenuContext();
  const { isSelectedOfferCartEntry } = useOffersContext();
  const { linkTo } = useNavigation();
  const [pendingQuantity, setPendingQuantity] = useState<number>();

  // Uses ?? so that a pending 0 would still count as a quantity.
  const quantity = pendingQuantity ?? item.quantity;
  // Rounds after multiplying, so fractions of a unit price aren't rounded once per unit: 2.5 times
  // 3 gives 8, not 9.
  const price = Math.round(getIndividualItemPrice({ cartEntry: item }) * quantity);
  return {
    /** With the quantity that the guest has pressed, before the cart has it. */
    shownItem: quantity === item.quantity ? item : { ...item, quantity, price },
    updateCartItemQuanityLocally: setPendingQuantity,
    updateQuantity(wanted: number) {
      updateQuantity(item, wanted);
      setPendingQuantity(undefined);
    },
    edit() {
      // Hands over waiting presses before leaving the row.
      if (pendingQuantity !== undefined) updateQuantity(item, pendingQuantity);
      editCart(item);
      setIsOffer(isSelectedOfferCartEntry(item));
      // Drops an existing query, so '/x?a=1' becomes '/x?isEdit=true&isFromCart=true'.
      linkTo(outsidePath(`${item.url.split('?')[0]}?isEdit=true&isFromCart=true`));
    },
    remove: () => confirmRemoveFromCart(item),
  };
}
