/*
 * Asks the main API whether a store takes orders, and repeats the question if given a poll
 * interval. Nothing is asked without a store number, with ordering switched off, or when the
 * caller says skip.
 */
import { useEffect } from 'react';
import { useGetRestaurantQuery } from '@/api/main/generated/restaurants.hooks';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { isInForeground } from '@/platform/device/foreground';
import { useGetRestaurantAvailabilityFn } from './useGetRestaurantFn';

interface ConnectivityRequest {
  /** The store number. */
  storeId: string | null | undefined;
  /**
   * In milliseconds; if left out or 0, there is no polling.
   */
  pollInterval?: number;
  skip?: boolean;
}

/** Whether a store's tills take orders, as last heard. */
export function useRestaurantPosConnectivityStatus({ storeId, pollInterval, skip }: ConnectivityRequest) {
  const isOrderingEnabled = useFlag(LaunchDarklyFlag.ENABLE_ORDERING);
  const isAvailable = useGetRestaurantAvailabilityFn();
  const { data, error, loading, refetch } = useGetRestaurantQuery({
    variables: { storeId },
    fetchPolicy: 'cache-and-network',
    skip: !storeId || !isOrderingEnabled || skip,
    pollInterval: storeId ? (pollInterval ?? 0) : 0,
    // Leaves out the polls that fall due in the background; the timer runs on, so they resume by
    // themselves.
    skipPollAttempt: () => !isInForeground(),
    // A poll is no reason for a card to look as if it were loading.
    notifyOnNetworkStatusChange: false,
  });

  useEffect(() => {
    if (!error) return;
    defaultLogger.warn({ err: error, message: `Failed to retrieve restaurant availability - ${storeId}` });
  }, [error, storeId]);

  // Tells a store that is offline from one not heard of yet, since isRestaurantPosOnline is false
  // for both.
  const hasAnswered = Boolean(data?.restaurant) && !loading && !error;
  const isRestaurantPosOnline = isAvailable(data?.restaurant);
  return { isRestaurantPosOnline, hasAnswered, hasFailed: Boolean(error), loading, refetch };
}
