import { type Dispatch, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { useNetworkContext } from '@/api/network/networkContext';
import { useOrderContext } from '@/cart/orderContext';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { useLocale } from '@/core/locale/intlContext';
import { isValidPosition } from '@/core/utils/general';
import { useAuthContext } from '@/identity/authContext';
import { onReturnToApp } from '@/platform/device/foreground';
import { useGeolocation } from '@/restaurants/location/geolocationContext';
import type { Coordinates } from '@/restaurants/model/distance';
import type { Restaurant } from '@/restaurants/model/restaurant';
import { useServiceModeContext } from '@/restaurants/serviceModeContext';
import { useFavoriteStores } from '../favorite-store/useFavoriteStores';
import { type StoresAction, searchNearbyNotGranted } from '../model/storesReducer';
import { useSearchStores } from './useSearchStores';

/** A new position takes the guest away from the part of the map, or the restaurant, that they were looking at. */
const NEW_SEARCH_METERS = 500;

interface StoreSearchOptions {
  storeLocatorDispatch: Dispatch<StoresAction>;
  storesNearby: readonly Restaurant[] | undefined;
  loadPositionOnMount?: boolean;
  searchesNearby?: boolean;
  /** Searched in place of the guest's position. */
  center?: Coordinates | null;
}

function useLogFoundStores(stores: readonly Restaurant[] = []) {
  const { logEvent } = useMParticleContext();
  const log = useEffectEvent((_content: string) => {
    const available = stores.filter(({ hasMobileOrdering }) => hasMobileOrdering).length;
    logEvent(CustomEventNames.RESTAURANTS_FOUND, EventTypes.Other, {
      Restaurants: stores.length,
      'Available Restaurants': available,
      'Unavailable Restaurants': stores.length - available,
    });
  });
  const content = JSON.stringify(stores);
  useEffect(() => log(content), [content]);
}

/**
 * Searches in a layout effect, or "no stores" would show for a moment before. Such an effect also runs when the screen
 * is uncovered, which is no reason to search again. Nor is it that the connection is lost: what was found stays.
 */
function useSearchOnChange(occasion: string | undefined, connected: boolean, search: () => void) {
  const last = useRef<{ occasion?: string; connected: boolean }>({ connected });
  const searchIfNew = useEffectEvent((next: string | undefined, isConnected: boolean) => {
    const isNew = next !== last.current.occasion || (isConnected && !last.current.connected);
    last.current = { occasion: next, connected: isConnected };
    if (isNew && next !== undefined) search();
  });
  useLayoutEffect(() => searchIfNew(occasion, connected), [occasion, connected]);
}

/** Runs the three searches whenever their answers may have changed, or the connection is back. */
export function useStoreSearches({
  storeLocatorDispatch,
  storesNearby,
  loadPositionOnMount = true,
  searchesNearby = true,
  center,
}: StoreSearchOptions) {
  const { activeCoordinates, loadCurrentPosition } = useGeolocation();
  const { clearServerOrder } = useOrderContext();
  const { serviceMode } = useServiceModeContext();
  const { isAuthenticated } = useAuthContext();
  const { connected } = useNetworkContext().connection;
  const { region } = useLocale();
  const favoriteIds = useFavoriteStores()
    .validFavStores.map(({ storeId }) => storeId)
    .join();
  const searches = useSearchStores({ storeLocatorDispatch });

  const locate = useEffectEvent(() => {
    const minMeters = center || storesNearby?.length ? NEW_SEARCH_METERS : undefined;
    if (loadPositionOnMount) void loadCurrentPosition({ minMeters });
  });
  const begin = useEffectEvent(() => {
    clearServerOrder();
    locate();
  });
  // In a layout effect, or "no stores" would show for one frame. It also runs when the screen is uncovered.
  useLayoutEffect(() => begin(), []);
  useEffect(() => onReturnToApp(() => locate()), []);

  const guest = [isAuthenticated, region];
  useSearchOnChange(
    JSON.stringify([guest, favoriteIds]),
    connected,
    () => void searches.searchFavRestaurants(),
  );
  useSearchOnChange(
    JSON.stringify([guest, activeCoordinates]),
    connected,
    () => void searches.searchRecentRestaurants(activeCoordinates),
  );

  const location = center ?? activeCoordinates;
  const place = JSON.stringify([location, serviceMode, region]);
  useSearchOnChange(searchesNearby ? place : undefined, connected, () => {
    if (isValidPosition(location)) return void searches.searchNearbyRestaurants({ location });
    searches.dropNearbySearch();
    storeLocatorDispatch(searchNearbyNotGranted());
  });

  useLogFoundStores(storesNearby);
}
