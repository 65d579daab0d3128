/*
 * Joins the stores reducer to the searches that fill it and returns the result in a form ready for
 * display. `useStoreSearches` receives the dispatch and writes its answers into the state, and the
 * nearby stores are passed back to it for logging and for deciding how far a new position must lie
 * from the old one.
 */
import { useReducer } from 'react';
import { initialState, storesReducer } from '../model/storesReducer';
import { useStoreLocatorView } from './useStoreLocatorView';
import { useStoreSearches } from './useStoreSearches';

interface TabSearchOptions {
  /** The tab whose search is to have succeeded. */
  tab?: 'nearby' | 'favorite' | 'recent';
  loadPositionOnMount?: boolean;
  /**
   * If false, nearby stores are searched whatever the view; if true, only while the view is the
   * list.
   */
  onStoreLocator?: boolean;
}

/** The whole search state of one tab's body. */
export function useStoreLocator({
  tab = 'nearby',
  loadPositionOnMount = true,
  onStoreLocator = true,
}: TabSearchOptions = {}) {
  const [state, storeLocatorDispatch] = useReducer(storesReducer, initialState);
  const { currentViewIsList } = useStoreLocatorView();
  const errors = { nearby: state.errorNearby, favorite: state.errorFavs, recent: state.errorRecent };
  useStoreSearches({
    storeLocatorDispatch,
    storesNearby: state.storesNearby,
    loadPositionOnMount,
    searchesNearby: !onStoreLocator || currentViewIsList,
  });
  // A list without an answer reads as empty here, so the searching flags and the error are needed
  // to tell "none yet" from "none found".
  return {
    storesNearby: state.storesNearby ?? [],
    storesFavs: state.storesFavs ?? [],
    storesRecent: state.storesRecent ?? [],
    searchingNearby: state.searchingNearby,
    searchingFavs: state.searchingFavs,
    searchingRecent: state.searchingRecent,
    currentTabHasError: Boolean(errors[tab]),
    storeLocatorDispatch,
  };
}
