import { StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { announceToast } from '@/core/events/toastChannel';
import { defaultLogger } from '@/core/logging/defaultLogger';
import type { Destination } from '@/core/navigation/destination';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useSignOutTask } from '@/core/storage/useSignOutTask';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useMapToFrontendCartEntry } from '@/menu/hooks/useMapToFrontendCartEntry';
import { ItemAvailabilityStatus } from '@/menu/model/menuObject';
import { useStoreContext } from '@/restaurants/storeContext';
import type { CartEntry } from '../model/cartEntry';
import type { ReorderableOrder } from '../model/order/serverOrder';
import type { OrderContextValue, RecentItemState, ReorderState } from '../orderContext';

type Cart = Pick<OrderContextValue, 'cartEntries' | 'setUnavailableCartEntries'> & {
  addToCart: (entry: CartEntry) => void;
};

interface ReorderInputs extends Cart, Pick<ReorderState, 'setPendingReorder' | 'setReordering'> {
  navigate: (route: Destination) => void;
  linkTo: (route: Destination) => void;
  storeHasSelection: boolean;
  setReorderedOrderId: (orderId: string | null) => void;
}

/** Puts the lines of a past order into the cart. When one can't be looked up it rejects, and adds none. */
export function useHandleReorder(inputs: ReorderInputs) {
  const mapToFrontendCartEntry = useMapToFrontendCartEntry();

  async function reorder({ cart }: ReorderableOrder, route: Destination) {
    const available: CartEntry[] = [];
    const unavailable: CartEntry[] = [];
    let needsExtras = false;
    for (const line of cart.reorderCartEntries ?? []) {
      const { cartEntry, status } = await mapToFrontendCartEntry(line, inputs.cartEntries);
      if (status === ItemAvailabilityStatus.CART_EXTRA) needsExtras = true;
      else if (status === ItemAvailabilityStatus.AVAILABLE) available.push(cartEntry);
      else unavailable.push(cartEntry);
    }
    for (const entry of available) inputs.addToCart(entry);
    if (unavailable.length > 0) inputs.setUnavailableCartEntries(unavailable);
    if (needsExtras) inputs.linkTo(routes.cartAddExtras);
    else inputs.navigate(unavailable.length === 0 ? routes.cart : route);
  }

  return useStableCallback(async (order?: ReorderableOrder | null, route: Destination = routes.orders) => {
    if (!order || !inputs.storeHasSelection) return inputs.navigate(route);
    inputs.setReordering(true);
    inputs.setReorderedOrderId(order.orxOrderId);
    await reorder(order, route).finally(() => {
      inputs.setReordering(false);
      inputs.setReorderedOrderId(null);
      inputs.setPendingReorder(null);
    });
  });
}

export function useReorder(cart: Cart): ReorderState {
  const { navigate, linkTo } = useNavigation();
  const { noStoreSelected, isStoreOpenAndAvailable, prices } = useStoreContext();
  const [reordering, setReordering] = useState(false);
  const [reorderedOrderId, setReorderedOrderId] = useState<string | null>(null);
  const [pendingReorder, setPendingReorder] = useState<ReorderableOrder | null>(null);
  const [shouldHandleReorder, setShouldHandleReorder] = useState(false);
  useSignOutTask(() => setPendingReorder(null));

  const handleReorder = useHandleReorder({
    ...cart,
    navigate,
    linkTo,
    storeHasSelection: !noStoreSelected,
    setPendingReorder,
    setReordering,
    setReorderedOrderId,
  });

  const runPendingReorder = useEffectEvent(() => {
    if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.dispatch(StackActions.pop());
    setShouldHandleReorder(false);
    handleReorder(pendingReorder).catch((error: unknown) => {
      defaultLogger.error({ error, message: 'A past order could not be ordered again' });
      announceToast({ variant: 'error', messageId: 'addToCartError' });
    });
  });
  const isDue = Boolean(shouldHandleReorder && isStoreOpenAndAvailable && prices && pendingReorder);
  useEffect(() => {
    if (isDue) runPendingReorder();
  }, [isDue]);

  return {
    handleReorder,
    reordering,
    setReordering,
    pendingReorder,
    setPendingReorder,
    reorderedOrderId,
    setShouldHandleReorder,
  };
}

export function useRecentItem(): RecentItemState {
  const [pendingRecentItem, setPendingRecentItem] = useState<CartEntry | null>(null);
  const [pendingRecentItemNeedsReprice, setPendingRecentItemNeedsReprice] = useState(false);
  useSignOutTask(() => setPendingRecentItem(null));
  return {
    pendingRecentItem,
    setPendingRecentItem,
    pendingRecentItemNeedsReprice,
    setPendingRecentItemNeedsReprice,
  };
}
