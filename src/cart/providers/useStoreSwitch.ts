/*
 * Carries out a change of restaurant in steps: load the new store's prices, work out which cart
 * lines it cannot supply, then let the store context make the change and take those lines out.
 * Several changes can overlap, so each gets a number and only the newest may go on. The hook also
 * sets the service mode, loads prices ahead and resets cart, store and mode together after a
 * timeout.
 */
import { useRef, useState } from 'react';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import type { ServiceMode } from '@/core/constants/ordering';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { logFailure } from '@/core/logging/logFailure';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useOffersContext } from '@/loyalty/offers/offersContext';
import { getUnavailableCartEntries } from '@/menu/model/availability/posAvailability';
import type { Restaurant } from '@/restaurants/model/restaurant';
import { isDelivery } from '@/restaurants/model/serviceModes';
import { usePosDataQuery } from '@/restaurants/queries/usePosDataQuery';
import { useServiceModeContext } from '@/restaurants/serviceModeContext';
import { type StoreChangeCallback, useStoreContext } from '@/restaurants/storeContext';
import { withoutOfferType } from '../model/cartLines';
import type { OrderContextValue } from '../orderContext';

type Cart = Pick<OrderContextValue, 'cartEntries' | 'isCartEmpty' | 'removeAllFromCart' | 'emptyCart'>;

/** Changes of the store and of the service mode, with what they mean for the cart. */
export function useStoreSwitch({ cartEntries, isCartEmpty, removeAllFromCart, emptyCart }: Cart) {
  const analytics = useMParticleContext();
  const stores = useStoreContext();
  const { serviceMode, setServiceMode } = useServiceModeContext();
  const { selectedOffer } = useOffersContext();
  const { refetch } = usePosDataQuery({ lazy: true });
  // A count, not a flag: with two overlapping switches it goes to 2, and fetchingPosData stays
  // true until both have settled.
  const [runningSwitches, setRunningSwitches] = useState(0);
  const newestChoice = useRef(0);

  const loadPrices = (store: Restaurant, mode: ServiceMode | null) =>
    refetch({
      restaurantPosDataId: store.restaurantPosData?._id ?? '',
      storeNumber: store.number,
      isDelivery: isDelivery(mode),
      acceptsFresh: true,
    });

  async function switchStore(
    isWanted: () => boolean,
    store: Restaurant,
    callback?: StoreChangeCallback,
    requestedServiceMode?: ServiceMode | null,
  ) {
    const mode = requestedServiceMode ?? serviceMode;
    const { posData } = await loadPrices(store, mode);
    // A newer choice may have been made while the prices were loading. Stopping here keeps the
    // older one from changing the store or the cart.
    if (!isWanted()) return;
    const lines = cartEntries.map(withoutOfferType);
    // When the answer holds no posData, the prices already in the store context are used for the
    // check.
    const unavailableCartEntries = getUnavailableCartEntries(lines, store, posData ?? stores.prices, mode);
    const askStoreContext = () =>
      stores.selectStore({
        sanityStore: store,
        hasCartItems: !isCartEmpty,
        unavailableCartEntries,
        requestedServiceMode,
        selectedOffer,
        isWanted,
        // Called once the store has changed, which the guest may have to confirm.
        callback: () => {
          if (unavailableCartEntries.length > 0) removeAllFromCart(unavailableCartEntries);
          return callback?.();
        },
      });
    // The branch goes by the current service mode, not the requested one. Outside delivery,
    // askStoreContext is handed on as a callback instead of being called here.
    await (isDelivery(serviceMode)
      ? askStoreContext()
      : stores.updateUserStoreWithCallback(store, askStoreContext));
  }

  const selectStore: OrderContextValue['selectStore'] = useStableCallback(
    (store, callback, requestedServiceMode, isStillWanted = () => true) => {
      newestChoice.current += 1;
      // If store A gets number 1 and store B then gets 2, A's isWanted compares 1 with 2 and is
      // false from then on. The caller's own isStillWanted can also end a choice early.
      const choice = newestChoice.current;
      const isWanted = () => choice === newestChoice.current && isStillWanted();
      setRunningSwitches((count) => count + 1);
      return switchStore(isWanted, store, callback, requestedServiceMode)
        .catch((error: unknown) => {
          // Only a choice that still counts passes its error to the caller. A superseded one is
          // logged as a warning and its promise resolves.
          if (isWanted()) throw error;
          logFailure('A store that the guest no longer wants could not be selected', 'warn')(error);
        })
        .finally(() => setRunningSwitches((count) => count - 1));
    },
  );

  return {
    fetchingPosData: runningSwitches > 0,
    selectStore,
    prefetchRestaurantPosData: useStableCallback((store: Restaurant) => {
      // Not awaited: the caller gets no promise, and a failure ends up in the log only.
      loadPrices(store, serviceMode).catch(logFailure('A store’s prices could not be loaded ahead', 'warn'));
    }),
    selectServiceMode: useStableCallback(async (mode: ServiceMode | null) => {
      setServiceMode(mode);
      // Null clears the mode and is not reported to analytics.
      if (mode) analytics.selectServiceMode(mode);
    }),
    clearCartStoreServiceModeTimeout: useStableCallback(() => {
      emptyCart();
      stores.resetStore();
      setServiceMode(null);
    }),
    logCartStoreAndTimeout: useStableCallback(() => {
      const state = { lines: cartEntries.length, storeNumber: stores.store.number, serviceMode };
      defaultLogger.info({ message: 'The cart and its store have timed out', ...state });
    }),
  };
}
