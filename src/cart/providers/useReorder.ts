/*
 * Puts the lines of a past order into the cart and leads the guest on, either at once or after a
 * store has been chosen. `handleReorder` looks up each line first and fills the cart only when all
 * lookups are done. An order set as pending waits until a store is chosen, open and priced; then
 * an effect takes it and sends it the same way. A recent item waits by the same means, but nothing
 * here acts on it.
 */
import { StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { announceToast } from '@/core/events/toastChannel';
import { defaultLogger } from '@/core/logging/defaultLogger';
import type { Destination } from '@/core/navigation/destination';
import { useLocationContext } from '@/core/navigation/location/locationContext';
import { useErrandItem } from '@/core/navigation/location/useErrandItem';
import { navigationRef, notePlace } from '@/core/navigation/navigationRef';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useSignOutTask } from '@/core/storage/useSignOutTask';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useLineToAdd } from '@/menu/hooks/useMapToFrontendCartEntry';
import { ItemAvailabilityStatus } from '@/menu/model/menuObject';
import { useStoreContext } from '@/restaurants/storeContext';
import { countLocatorScreens } from '@/store-locator/selection/countLocatorScreens';
import type { CartEntry } from '../model/cartEntry';
import type { ReorderableOrder } from '../model/order/serverOrder';
import type { OrderContextValue, RecentItemState, ReorderState } from '../orderContext';

type Cart = Pick<OrderContextValue, 'cartEntries' | 'setUnavailableCartEntries'> & {
  addToCart: (entry: CartEntry) => void;
};

interface ReorderInputs extends Cart, Pick<ReorderState, 'setPendingReorder' | 'setReordering'> {
  navigate: (route: Destination) => void;
  storeHasSelection: boolean;
  setReorderedOrderId: (orderId: string | null) => void;
}

/** Puts the lines of a past order into the cart. When one can't be looked up it rejects, and adds none. */
export function useHandleReorder(inputs: ReorderInputs) {
  const findLineToAdd = useLineToAdd();
  const { formatList, formatMessage } = useIntl();
  // Goes up with each sign-out. A reorder compares it with the number it started from, so lookups
  // begun for one guest add nothing to the cart of the next.
  const guest = useRef(0);
  useSignOutTask(() => {
    guest.current += 1;
  });

  async function reorder({ cart }: ReorderableOrder, route: Destination) {
    // Has to be noted before the first `await`; later it could be the page to which the guest has
    // moved on.
    const isStillThere = notePlace();
    const askedBy = guest.current;
    const available: CartEntry[] = [];
    const unavailable: CartEntry[] = [];
    let needsExtras = false;
    for (const line of cart.reorderCartEntries ?? []) {
      // Nothing is added during the loop, so each line is looked up against the cart as it stood
      // at the start.
      const { cartEntry, status } = await findLineToAdd(line, inputs.cartEntries);
      if (askedBy !== guest.current) return;
      // Counting these lines as unavailable would blame the items for a missing store, so the
      // whole reorder fails instead.
      if (status === ItemAvailabilityStatus.STORE_NOT_SELECTED)
        throw new Error('The store’s prices are missing');
      // Extras are not added here; they only decide that the guest goes to the page for extras.
      if (status === ItemAvailabilityStatus.CART_EXTRA) needsExtras = true;
      else if (status === ItemAvailabilityStatus.AVAILABLE) available.push(cartEntry);
      else unavailable.push(cartEntry);
    }
    for (const entry of available) inputs.addToCart(entry);
    if (unavailable.length > 0) inputs.setUnavailableCartEntries(unavailable);
    // Checked after the lines are added: a guest who has left keeps them, but isn't pulled away
    // from the new page.
    if (!isStillThere()) return tellWhereTheyAre(available);
    // With three lines available and one not, the guest goes to `route`, by default the orders
    // page. With none unavailable, the cart opens.
    if (needsExtras) inputs.navigate(routes.cartAddExtras);
    else inputs.navigate(unavailable.length === 0 ? routes.cart : route);
  }

  /** For a guest who has gone on to another page meanwhile. */
  function tellWhereTheyAre(added: readonly CartEntry[]) {
    if (added.length === 0) return;
    const itemName = formatList(added.map(({ name }) => name));
    announceToast({ variant: 'success', text: formatMessage({ id: 'itemAddedToCart' }, { itemName }) });
  }

  return useStableCallback(async (order?: ReorderableOrder | null, route: Destination = routes.orders) => {
    if (!order || !inputs.storeHasSelection) return inputs.navigate(route);
    inputs.setReordering(true);
    inputs.setReorderedOrderId(order.orxOrderId);
    // The state is cleared after a failure too, and the rejection still reaches the caller.
    await reorder(order, route).finally(() => {
      inputs.setReordering(false);
      inputs.setReorderedOrderId(null);
      inputs.setPendingReorder(null);
    });
  });
}

export function useReorder(cart: Cart): ReorderState {
  const { navigate } = useNavigation();
  const { noStoreSelected, isStoreOpenAndAvailable, prices } = useStoreContext();
  const [reordering, setReordering] = useState(false);
  const [reorderedOrderId, setReorderedOrderId] = useState<string | null>(null);
  const { errand } = useLocationContext();
  const waiting = useErrandItem<ReorderableOrder>('pastOrder');

  const handleReorder = useHandleReorder({
    ...cart,
    navigate,
    storeHasSelection: !noStoreSelected,
    setPendingReorder: waiting.setItem,
    setReordering,
    setReorderedOrderId,
  });

  // As an effect event it sees the latest order and handler, without either making the effect run
  // again.
  const runPendingReorder = useEffectEvent(() => {
    const order = waiting.take();
    if (!order) return;
    const locatorScreens = countLocatorScreens();
    // The locator's screens have to go before the reorder starts, since that notes the guest's
    // place. Popped later, they would make it seem that the guest had left.
    if (locatorScreens > 0) navigationRef.dispatch(StackActions.pop(locatorScreens));
    // The effect has no caller to receive a rejection, so it is logged and told to the guest here.
    handleReorder(order).catch((error: unknown) => {
      defaultLogger.error({ error, message: 'A past order could not be ordered again' });
      announceToast({ variant: 'error', messageId: 'addToCartError' });
    });
  });
  // Prices are part of the condition because a reorder without them would throw. The effect
  // depends on this one boolean and so runs when it turns true, not on each change of its parts.
  const isDue = Boolean(waiting.item && waiting.isStoreChosen && isStoreOpenAndAvailable && prices);
  useEffect(() => {
    if (isDue) runPendingReorder();
  }, [isDue]);

  return {
    handleReorder,
    reordering,
    setReordering,
    pendingReorder: waiting.item,
    setPendingReorder: waiting.setItem,
    reorderedOrderId,
    setShouldHandleReorder: useStableCallback((isStoreChosen: boolean) => {
      if (isStoreChosen) errand.storeChosen();
    }),
  };
}

export function useRecentItem(): RecentItemState {
  const { item, setItem } = useErrandItem<CartEntry>('recentItem');
  return { pendingRecentItem: item, setPendingRecentItem: setItem };
}
