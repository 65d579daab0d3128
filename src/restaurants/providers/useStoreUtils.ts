/*
 * Serves the selected store to its provider: its prices, its service mode status, and the
 * functions that read it again. Prices come through usePosDataQuery under the store's number and
 * price record id, and are retried quietly after a failure. The record comes from two servers, the
 * main API first and the content system second, and is merged only if both know the store. Answers
 * to a refresh are checked against the selection before they change it.
 */
import { useEffect } from 'react';
import { useNetworkContext } from '@/api/network/networkContext';
import { useRetries } from '@/api/network/useRetries';
import { announceToast } from '@/core/events/toastChannel';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { logFailure } from '@/core/logging/logFailure';
import { addLoggingContext } from '@/core/logging/loggingContext';
import { getCurrentPathname } from '@/core/navigation/currentPathname';
import { navigate } from '@/core/navigation/navigationRef';
import { routes } from '@/core/navigation/routes';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { mergeRestaurantData } from '../model/mergeRestaurantData';
import type { Restaurant } from '../model/restaurant';
import { getRestaurantsByStoreNumber } from '../queries/restaurantQueries';
import { useGetRestaurantFn } from '../queries/useGetRestaurantFn';
import { usePosDataQuery } from '../queries/usePosDataQuery';
import type { StoreContextValue } from '../storeContext';
import { useServiceModeStatus } from '../useServiceModeStatus';
import { resetLastTimeStoreUpdated } from './savedStore';
import { useRefreshStore } from './useRefreshStore';

const logPriceFailure = logFailure('The store’s prices could not be loaded');

type Selection = Pick<StoreContextValue, 'resetStore' | 'setStore' | 'store'>;

export function useStoreUtils({ resetStore, setStore, store }: Selection) {
  const { connection, sanityEndpoints } = useNetworkContext();
  const getRestaurant = useGetRestaurantFn();
  const { serviceModeStatus, isRestaurantAvailable } = useServiceModeStatus(store);
  const { data, loading, hasFailed, refetch, refetchQuietly } = usePosDataQuery({
    restaurantPosDataId: store.restaurantPosData?._id,
    storeNumber: store.number,
  });
  // Without a selected store there are no prices, whatever the query holds. An empty price map
  // still counts as prices, because an object is truthy.
  const prices = (store._id && data?.posData) || null;

  // A failure ends in the log, so callers can await this without a catch; they learn of it through
  // pricesError.
  const refetchPrices = useStableCallback(async () => {
    await refetch().catch(logPriceFailure);
  });
  // The quiet variant leaves hasFailed set while it asks, so a screen that shows the failure
  // doesn't flip back to loading on each attempt.
  useRetries(hasFailed, async () => {
    await refetchQuietly().catch(logPriceFailure);
  });

  useEffect(() => {
    addLoggingContext({ storeId: store.number ?? 'No store selected' });
    // Such a store ends with pricesError true: without a price record id the query asks nothing,
    // so prices stay null and loading stays false.
    if (store._id && !store.restaurantPosData) {
      defaultLogger.error({ message: 'No POS data for selected store', storeId: store._id });
    }
  }, [store]);

  const findStore = async (storeNumber: string): Promise<Restaurant | undefined> => {
    const stores = await getRestaurantsByStoreNumber(sanityEndpoints.groq, { connection, storeNumber });
    return stores[0];
  };

  // Steps of their own, so that they see the selection as it is when the servers have answered.
  const takeRecord = useStableCallback((record: Restaurant) => {
    // The guest may have chosen another store during the two requests; without this check the old
    // store's fields would be spread over the new one.
    if (record._id !== store._id) return;
    setStore((held) => ({ ...held, ...record }));
    resetLastTimeStoreUpdated();
  });
  const letGo = useStableCallback((closedStore: Restaurant) => {
    if (closedStore._id !== store._id) return;
    resetStore();
    announceToast({ variant: 'warning', messageId: 'storeClosedForGood' });
  });
  const refreshRecord = useStableCallback(async () => {
    if (!store.number) return;
    const orxRestaurant = await getRestaurant(store.number);
    // Undefined means that the main API answered with errors, which says nothing about the store,
    // so the selection stays as it is. Null means that it knows no such store.
    if (orxRestaurant === undefined) return;
    const sanityStore = await findStore(store.number);
    if (orxRestaurant && sanityStore) takeRecord(mergeRestaurantData({ orxRestaurant, sanityStore }));
    // The store is dropped only if neither server knows it. If just one does, the held record
    // stays unchanged.
    if (!orxRestaurant && !sanityStore) letGo(store);
  });
  useRefreshStore(store, refreshRecord, refetchPrices);

  const fetchStore = useStableCallback(async (storeNumber?: string | null) => {
    if (!storeNumber) return undefined;
    const orxRestaurant = await getRestaurant(storeNumber);
    if (!orxRestaurant) return undefined;
    if (!orxRestaurant.available) {
      // Only the selected store is dropped and leads to the store locator. Asking about any other
      // unavailable store just gives undefined.
      if (storeNumber !== store.number) return undefined;
      resetStore();
      if (getCurrentPathname() !== routes.storeLocator) navigate(routes.storeLocator);
      return undefined;
    }
    const sanityStore = await findStore(storeNumber);
    return sanityStore && mergeRestaurantData({ orxRestaurant, sanityStore });
  });

  return {
    email: store.email?.[0] ?? '',
    fetchStore,
    isRestaurantAvailable,
    prices,
    pricesLoading: loading,
    // Also without a failure: a store's price list may be missing, and then nothing there costs $0.00.
    pricesError: Boolean(store._id) && !prices && !loading,
    refetchPrices,
    refreshStore: refreshRecord,
    resetLastTimeStoreUpdated,
    serviceModeStatus,
  };
}
