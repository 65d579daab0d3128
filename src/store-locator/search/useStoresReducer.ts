import { useReducer } from 'react';
import { useGeolocation } from '@/restaurants/location/geolocationContext';
import { initialState, type SearchFlags, storesReducer } from '../model/storesReducer';

/** One screen's three lists. Each reads as searching until its first answer. */
export function useStoresReducer() {
  const [state, storeLocatorDispatch] = useReducer(storesReducer, initialState);
  return {
    ...state,
    searchingNearby: state.searchingNearby || !state.storesNearby,
    searchingFavs: state.searchingFavs || !state.storesFavs,
    searchingRecent: state.searchingRecent || !state.storesRecent,
    storeLocatorDispatch,
  };
}

/** True while a search runs, and also while the app waits for the location permission or for the first position. */
export function useSearching({ searchingNearby, searchingRecent, searchingFavs }: SearchFlags) {
  const { coordinatesAvailable, isPermissionChecking, isPermissionGranted, loadingUserCoordinates } =
    useGeolocation();
  // A phone may allow a position and never find one, so the wait ends with the attempt.
  const awaitsPosition = isPermissionGranted && loadingUserCoordinates;
  return {
    isSearchingNearby: isPermissionChecking || (coordinatesAvailable ? searchingNearby : awaitsPosition),
    isSearchingFavorites: searchingFavs || isPermissionChecking,
    isSearchingRecent: searchingRecent || isPermissionChecking,
  };
}
