import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { CartEntry } from '@/cart/model/cartEntry';
import { useOrderContext } from '@/cart/orderContext';
import { CustomEventNames } from '@/core/analytics/analyticsContext';
import { useStoreContext } from '@/restaurants/storeContext';
import { useAddToCartRecentItem } from '../../accessors/useAddToCartRecentItem';

/** Several lists on one screen may wait for the same item. */
const taken = new WeakSet<CartEntry>();

/** Adds the item for which the guest went to choose a store, once that store's prices are there. */
export function PendingRecentItem() {
  const { pendingRecentItem, setPendingRecentItem } = useOrderContext().recent;
  const { isStoreOpenAndAvailable, prices } = useStoreContext();
  const isFocused = useIsFocused();
  const { addToCart, SwitchCartMethodDialog } = useAddToCartRecentItem({
    cartEntry: pendingRecentItem,
    mParticleEvent: CustomEventNames.ADD_RECENT_ITEM_TO_CART,
  });

  const take = useEffectEvent((item: CartEntry) => {
    if (taken.has(item)) return;
    taken.add(item);
    addToCart();
    setPendingRecentItem(null);
  });
  const due = isFocused && isStoreOpenAndAvailable && prices ? pendingRecentItem : null;
  useEffect(() => {
    if (due) take(due);
  }, [due]);

  return <SwitchCartMethodDialog />;
}
