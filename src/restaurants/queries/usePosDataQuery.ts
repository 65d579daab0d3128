/*
 * Connects a component to the price lists that are shared by all users of one Apollo client. The
 * store number, price record id and service mode form the key under which a list is read, and
 * loading goes through the same lists, so an answer reaches each component that reads that key. An
 * effect loads the list when the key or the source changes, unless the caller is lazy.
 */
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { useSanityGqlEndpoint } from '@/api/content-system/useSanityQuery';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { logFailure } from '@/core/logging/logFailure';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useServiceModeContext } from '../serviceModeContext';
import { getPriceLists, type PosData, type PriceRequest, priceListKey } from './priceLists';

interface PricedStore {
  restaurantPosDataId?: string | null;
  storeNumber?: string | null;
}

/** A store's prices in the current service mode. A lazy caller gets those it last asked for. */
export function usePosDataQuery({
  restaurantPosDataId,
  storeNumber,
  lazy = false,
}: PricedStore & { lazy?: boolean } = {}) {
  const lists = getPriceLists(useApolloClient());
  const { isDelivery } = useServiceModeContext();
  const isFromGateway = Boolean(useFlag(LaunchDarklyFlag.ENABLE_MENU_SERVICE_PLUS));
  const contentUri = useSanityGqlEndpoint();
  const own: PriceRequest = {
    restaurantPosDataId: restaurantPosDataId ?? '',
    storeNumber: storeNumber ?? '',
    isDelivery,
    isFromGateway,
    contentUri,
  };

  const [askedKey, setAskedKey] = useState('');
  const key = lazy ? askedKey : priceListKey(own);
  const data = useSyncExternalStore(lists.subscribe, () => lists.read(key)?.data ?? null);
  const hasFailed = useSyncExternalStore(lists.subscribe, () => Boolean(lists.read(key)?.hasFailed));

  /** Rejects when the request fails. `isDelivery` is for a mode that is yet to be set. */
  const refetch = useStableCallback(
    async (other?: PricedStore & { isDelivery?: boolean; acceptsFresh?: boolean }): Promise<PosData> => {
      const request = {
        ...own,
        restaurantPosDataId: other?.restaurantPosDataId ?? own.restaurantPosDataId,
        storeNumber: other?.storeNumber ?? own.storeNumber,
        isDelivery: other?.isDelivery ?? own.isDelivery,
      };
      // Without a price record id nothing is requested, even when the gateway would answer by
      // store number alone.
      if (!request.restaurantPosDataId) return { posData: null };
      // Set before the request starts, so that a lazy caller already follows this list when it
      // loads or fails.
      if (lazy) setAskedKey(priceListKey(request));
      const fresh = other?.acceptsFresh && lists.readFresh(priceListKey(request));
      return fresh || lists.load(request);
    },
  );

  // Asks for the store given to the hook, not for one passed to refetch.
  const refetchQuietly = () => lists.load(own, true);

  const source = isFromGateway ? 'gateway' : contentUri;
  const lastSource = useRef(source);
  useEffect(() => {
    // The key doesn't name the source, so a change of source must reload even a fresh list. With
    // the same source, going from pickup to delivery and back within 30 seconds of loading asks
    // nothing new for pickup.
    const isFresh = lastSource.current === source && lists.readFresh(key);
    lastSource.current = source;
    if (!lazy && !isFresh) refetch().catch(logFailure('The store’s prices could not be loaded'));
  }, [lazy, lists, key, source, refetch]);

  const isAsked = lazy ? key !== '' : Boolean(restaurantPosDataId);
  // A reload with prices at hand doesn't count as loading, and a failure ends it.
  return { data, loading: isAsked && !data && !hasFailed, hasFailed, refetch, refetchQuietly };
}
