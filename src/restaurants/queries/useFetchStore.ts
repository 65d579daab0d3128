/*
 * Reads a store's record by its number and keeps loading, data and error in one state. Unless
 * lazy, it asks on mount and again when the number, endpoint or connection changes; refetch asks
 * on demand, also for another number.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { useNetworkContext } from '@/api/network/networkContext';
import type { Restaurant } from '../model/restaurant';
import { getRestaurantsByStoreNumber } from './restaurantQueries';

interface FetchState {
  loading: boolean;
  data?: Restaurant;
  error?: unknown;
}

interface FetchOptions {
  storeNumber?: string | null;
  lazy?: boolean;
}

/** The content system's record of a store number. */
export function useFetchStore({ storeNumber, lazy }: FetchOptions = {}) {
  const { connection, sanityEndpoints } = useNetworkContext();
  const { groq } = sanityEndpoints;
  const [state, setState] = useState<FetchState>({ loading: Boolean(storeNumber && !lazy) });
  const lastRequest = useRef(0);

  const refetch = useCallback(
    async (otherNumber?: string | null) => {
      const number = otherNumber ?? storeNumber;
      if (!number) return;
      lastRequest.current += 1;
      const request = lastRequest.current;
      // Replaces the whole state, so the previous record and error are gone while the new request
      // runs.
      setState({ loading: true });
      const outcome = await getRestaurantsByStoreNumber(groq, { connection, storeNumber: number }).then(
        ([data]) => ({ data }),
        (error: unknown) => ({ error }),
      );
      // Only the latest request may write. If request 1 answers after request 2 has started, the
      // counter is 2 and its answer is dropped.
      if (request === lastRequest.current) setState({ loading: false, ...outcome });
    },
    [storeNumber, groq, connection],
  );

  useEffect(() => {
    if (!lazy) void refetch();
  }, [lazy, refetch]);

  return { ...state, refetch };
}
