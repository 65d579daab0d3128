/*
 * Finds restaurants near a place, among the guest's favorites and among their recent ones, and
 * reports to the reducer behind `storeLocatorDispatch`. `useSearchStores` builds the input for
 * each list and hands it to that list's own `useSearch`. There the main API names the stores, the
 * content system supplies their records, and the two are merged. A search dispatches its request
 * action first and then a success or a failure, unless a newer search or a drop has overtaken it,
 * in which case nothing more follows.
 */
import { type Dispatch, useEffect, useRef } from 'react';
import type { FilterRestaurantType, RestaurantsInput } from '@/api/main/generated/schema';
import { useNetworkContext } from '@/api/network/networkContext';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useLocale } from '@/core/locale/intlContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useAuthGetter } from '@/identity/authContext';
import type { Coordinates } from '@/restaurants/model/distance';
import { mergeRestaurantData } from '@/restaurants/model/mergeRestaurantData';
import type { Restaurant } from '@/restaurants/model/restaurant';
import { getAllRestaurantsByIds } from '@/restaurants/queries/restaurantQueries';
import { getValidFavorites } from '../model/favorites';
import { DEFAULT_FETCH_LIMIT, DEFAULT_SEARCH_RADIUS_IN_M } from '../model/searchDefaults';
import { isAbroad } from '../model/storePlace';
import {
  type StoresAction,
  searchFavRequested,
  searchFavsError,
  searchFavsSuccess,
  searchNearbyError,
  searchNearbyRequested,
  searchNearbySuccess,
  searchRecentError,
  searchRecentRequested,
  searchRecentSuccess,
} from '../model/storesReducer';
import { useRestaurants } from './useRestaurants';

/**
 * Keyed by the filter that is sent to the API, so that one `useSearch` can serve all three lists.
 */
const actions = {
  NEARBY: { request: searchNearbyRequested, succeed: searchNearbySuccess, fail: searchNearbyError },
  FAVORITE: { request: searchFavRequested, succeed: searchFavsSuccess, fail: searchFavsError },
  RECENT: { request: searchRecentRequested, succeed: searchRecentSuccess, fail: searchRecentError },
};

/** One list's search; only its latest request is answered. Without an input the list is empty. */
function useSearch(filter: FilterRestaurantType, dispatch: Dispatch<StoresAction>) {
  const { fetch } = useRestaurants(filter);
  const { connection, sanityEndpoints } = useNetworkContext();
  const { region } = useLocale();
  // The number of the request whose answer still counts. It is a ref because a change must be
  // visible at once to searches already under way, and needs no render.
  const lastRequest = useRef(0);
  // Outdates whatever is running without aborting it. If search 1 is still open when search 2
  // starts, the counter reads 2, and the answer to 1 is ignored. A dropped search dispatches no
  // ending, so whoever drops without searching again has to settle the list with another action.
  const drop = useStableCallback(() => {
    lastRequest.current += 1;
  });
  // Returns `drop` as the cleanup, so answers that arrive after unmounting are ignored.
  useEffect(() => drop, [drop]);

  // The main API finds the stores, but only the content system's record of one can be selected.
  const find = async (input: RestaurantsInput, isLatest: () => boolean): Promise<Restaurant[]> => {
    const { data, error } = await fetch(input);
    // `fetch` hands failures back as a value; throwing brings them to the same handler as a
    // failure of the content system.
    if (error) throw error;
    const nodes = data?.restaurants.nodes ?? [];
    // Saves the second request when there is nothing to look up or the search is outdated. The
    // empty list of an outdated search is not dispatched, because `search` checks again.
    if (nodes.length === 0 || !isLatest()) return [];
    const storeIds = nodes.map(({ _id }) => _id);
    const records = await getAllRestaurantsByIds(sanityEndpoints.groq, { connection, storeIds });
    // Keeps the order of the main API, not that of the records. For nodes A, B, C with records for
    // C and A only, and B in the guest's own region, the result is A, C.
    return nodes.flatMap((node) => {
      const record = records.find(({ _id }) => _id === node._id);
      // The content system of a region has only its own stores. Stores in the other region are listed with the main
      // API's record.
      const sanityStore = record ?? (isAbroad(node, region) ? node : undefined);
      const orxRestaurant = { ...node, available: node.isAvailable };
      return sanityStore ? [mergeRestaurantData({ orxRestaurant, sanityStore })] : [];
    });
  };

  // The returned promise does not reject when the search fails: the failure is logged and
  // dispatched. A null input still passes through request and success, which is how a list is
  // emptied.
  const search = async (input: RestaurantsInput | null, arrange?: (stores: Restaurant[]) => Restaurant[]) => {
    const { request, succeed, fail } = actions[filter];
    // Must come before the number is read: the increment outdates earlier searches and at the same
    // time gives this one its own number.
    drop();
    const thisRequest = lastRequest.current;
    const isLatest = () => thisRequest === lastRequest.current;
    dispatch(request());
    // The error handler is the second argument, not a later `catch`, so that an error thrown while
    // dispatching a success is not taken for a failed search.
    await (input ? find(input, isLatest) : Promise.resolve([])).then(
      (stores) => isLatest() && dispatch(succeed(arrange?.(stores) ?? stores)),
      (error: unknown) => {
        // The failure of an outdated search is neither logged nor shown.
        if (!isLatest()) return;
        defaultLogger.error({ error, message: 'The store search has failed', filter });
        dispatch(fail(error));
      },
    );
  };
  return { search, drop };
}

/** The functions are stable. Results are reported through `storeLocatorDispatch` only. */
export function useSearchStores({ storeLocatorDispatch }: { storeLocatorDispatch: Dispatch<StoresAction> }) {
  // With `??`, a flag value of 0 is kept; only a missing one gives way to the default.
  const searchRadius = useFlag(LaunchDarklyFlag.RADIUS_FOR_STORE_LOCATOR) ?? DEFAULT_SEARCH_RADIUS_IN_M;
  const getAuth = useAuthGetter();
  const nearby = useSearch('NEARBY', storeLocatorDispatch);
  const favorites = useSearch('FAVORITE', storeLocatorDispatch);
  const recent = useSearch('RECENT', storeLocatorDispatch);

  // Without a radius, because the guest's own stores are listed at any distance.
  const ownStores = (from?: Coordinates | null): RestaurantsInput | null => {
    // Signed-out guests have no lists of their own. Null clears what an earlier guest's search had
    // left, without a request.
    if (!getAuth().isAuthenticated) return null;
    // The empty object still starts a search, just one without coordinates; only null skips it.
    return from ? { coordinates: { userLat: from.lat, userLng: from.lng } } : {};
  };
  // With favorites 7, 3, 9 and found stores 3, 9, 7, the positions are 1, 2, 0, which gives 7, 3,
  // 9. A store that is not among the valid favorites has position -1 and comes first. The copy is
  // needed because `sort` works in place.
  const inGuestsOrder = (stores: Restaurant[]) => {
    const ids = getValidFavorites(getAuth().user?.details.favoriteStores).map(({ storeId }) => storeId);
    return [...stores].sort((a, b) => ids.indexOf(a._id ?? '') - ids.indexOf(b._id ?? ''));
  };

  return {
    searchNearbyRestaurants: useStableCallback(({ location }: { location: Coordinates }) =>
      nearby.search({
        coordinates: { searchRadius, userLat: location.lat, userLng: location.lng },
        first: DEFAULT_FETCH_LIMIT,
      }),
    ),
    /** For when the place that was searched is gone. */
    dropNearbySearch: nearby.drop,
    /** They stand in the guest's own order, wherever the guest is. */
    searchFavRestaurants: useStableCallback(() => favorites.search(ownStores(), inGuestsOrder)),
    searchRecentRestaurants: useStableCallback((from?: Coordinates | null) => recent.search(ownStores(from))),
  };
}
