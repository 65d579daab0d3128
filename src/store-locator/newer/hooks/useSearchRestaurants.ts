/*
 * Turns the service mode, the sign-in and a position into variables for the shared store locator.
 * One search fills a list under a single filter, one looks up a store by its id, and one fetches
 * all three lists for the map. Mode and radius are read on each render, so a search uses the
 * values of the render that its function came from.
 */
import type { FilterRestaurantType } from '@/api/main/generated/schema';
import { ServiceMode } from '@/core/constants/ordering';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { isValidPosition } from '@/core/utils/general';
import { useAuthContext } from '@/identity/authContext';
import type { Coordinates } from '@/restaurants/model/distance';
import { isCatering, isServiceMode } from '@/restaurants/model/serviceModes';
import { DEFAULT_FETCH_LIMIT, DEFAULT_RESTAURANT_STATUS, DEFAULT_SEARCH_RADIUS_IN_M } from '../constants';
import type { LocationSearch } from '../data/documents';
import { storeLocator } from '../data/storeLocator';
import { useStoreContext } from '../storeContext';

/** Only catering narrows a search. */
function toSearchedModes(mode: ServiceMode | null): ServiceMode[] {
  if (!isServiceMode(mode)) return [ServiceMode.CATERING_DELIVERY, ServiceMode.CATERING_PICKUP];
  // CATERING_PICKUP gives a list of itself alone, while TAKEOUT gives an empty one.
  return isCatering(mode) ? [mode] : [];
}

interface ListSearch {
  location?: Coordinates | null;
  restaurantFilter?: FilterRestaurantType;
}

/** None of these rejects: a search that fails, or can't be made, gives null. */
export function useSearchRestaurants() {
  const serviceModes = toSearchedModes(useStoreContext().serviceMode);
  const { isAuthenticated } = useAuthContext();
  // Just a missing flag value falls back to the default, so a radius of 0 would be used as it is.
  const searchRadius = useFlag(LaunchDarklyFlag.RADIUS_FOR_STORE_LOCATOR) ?? DEFAULT_SEARCH_RADIUS_IN_M;

  const around = (position?: Coordinates | null): LocationSearch => ({
    userLat: position?.lat,
    userLng: position?.lng,
    searchRadius,
    first: DEFAULT_FETCH_LIMIT,
    status: DEFAULT_RESTAURANT_STATUS,
    serviceModes,
  });

  return {
    searchRestaurantsForList: async ({ location, restaurantFilter: filter = 'NEARBY' }: ListSearch) => {
      // These two lists depend on the account and not on the place, so they are sent without
      // position, radius, limit or status. A guest who isn't signed in gets null without a
      // request.
      if (filter === 'FAVORITE' || filter === 'RECENT') {
        return isAuthenticated ? storeLocator.getRestaurantsForList({ filter, serviceModes }) : null;
      }
      return isValidPosition(location)
        ? storeLocator.getRestaurantsForList({ filter, ...around(location) })
        : null;
    },
    getRestaurantById: (id: string) => storeLocator.getRestaurants({ ids: [id] }),
    // Unlike the nearby list, this is sent even without a position, with both coordinates
    // undefined.
    getRestaurantsForMap: (position?: Coordinates | null) =>
      storeLocator.getAllRestaurantsByLocation(around(position)),
  };
}
