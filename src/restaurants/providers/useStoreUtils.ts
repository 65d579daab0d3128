import { useEffect, useEffectEvent } from 'react';
import { useNetworkContext } from '@/api/network/networkContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { logFailure } from '@/core/logging/logFailure';
import { addLoggingContext } from '@/core/logging/loggingContext';
import { getCurrentPathname } from '@/core/navigation/currentPathname';
import { navigate } from '@/core/navigation/navigationRef';
import { routes } from '@/core/navigation/routes';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { isInForeground, onForegroundChange } from '@/platform/device/foreground';
import { mergeRestaurantData } from '../model/mergeRestaurantData';
import type { Restaurant } from '../model/restaurant';
import { getRestaurantsByStoreNumber } from '../queries/restaurantQueries';
import { useGetRestaurantFn } from '../queries/useGetRestaurantFn';
import { usePosDataQuery } from '../queries/usePosDataQuery';
import { useServiceModeStatus } from '../useServiceModeStatus';
import { resetLastTimeStoreUpdated } from './savedStore';

const REFRESH_AFTER_MS = 5 * 60_000;

/** Reloads the prices when the app returns after a while in the background. */
function useRefreshStore({ _id }: Restaurant, reloadPrices: () => void) {
  useEffect(() => {
    if (!_id) return;
    let leftAt = Date.now();
    return onForegroundChange(() => {
      if (isInForeground() && Date.now() - leftAt >= REFRESH_AFTER_MS) reloadPrices();
      leftAt = Date.now();
    });
  }, [_id, reloadPrices]);
}

export function useStoreUtils({ resetStore, store }: { resetStore: () => void; store: Restaurant }) {
  const { connection, sanityEndpoints } = useNetworkContext();
  const getRestaurant = useGetRestaurantFn();
  const { serviceModeStatus, isRestaurantAvailable } = useServiceModeStatus(store);
  const { data, loading, hasFailed, refetch } = usePosDataQuery({
    restaurantPosDataId: store.restaurantPosData?._id,
    storeNumber: store.number,
  });
  const prices = (store._id && data?.posData) || null;

  const refetchPrices = useStableCallback(async () => {
    await refetch().catch(logFailure('The store’s prices could not be loaded'));
  });
  useRefreshStore(store, refetchPrices);

  const retryAfterFailure = useEffectEvent(() => hasFailed && refetchPrices());
  useEffect(() => {
    if (connection.connected) retryAfterFailure();
  }, [connection.connected]);

  useEffect(() => {
    addLoggingContext({ storeId: store.number ?? 'No store selected' });
    if (store._id && !store.restaurantPosData) {
      defaultLogger.error({ message: 'No POS data for selected store', storeId: store._id });
    }
  }, [store]);

  const fetchStore = useStableCallback(async (storeNumber?: string | null) => {
    if (!storeNumber) return undefined;
    const orxRestaurant = await getRestaurant(storeNumber);
    if (!orxRestaurant) return undefined;
    if (!orxRestaurant.available) {
      resetStore();
      if (getCurrentPathname() !== routes.storeLocator) navigate(routes.storeLocator);
      return undefined;
    }
    const [sanityStore] = await getRestaurantsByStoreNumber(sanityEndpoints.groq, {
      connection,
      storeNumber,
    });
    return sanityStore && mergeRestaurantData({ orxRestaurant, sanityStore });
  });

  return {
    email: store.email?.[0] ?? '',
    fetchStore,
    isRestaurantAvailable,
    prices,
    pricesLoading: loading,
    pricesError: hasFailed && !prices,
    refetchPrices,
    resetLastTimeStoreUpdated,
    serviceModeStatus,
  };
}
