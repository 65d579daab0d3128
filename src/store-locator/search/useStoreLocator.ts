import { useReducer } from 'react';
import { initialState, storesReducer } from '../model/storesReducer';
import { useStoreLocatorTabs } from './useStoreLocatorTabs';
import { useStoreLocatorView } from './useStoreLocatorView';
import { useStoreSearches } from './useStoreSearches';

/** The whole search state of one tab's body. */
export function useStoreLocator({ loadPositionOnMount = true, onStoreLocator = true } = {}) {
  const [state, storeLocatorDispatch] = useReducer(storesReducer, initialState);
  const { currentViewIsList } = useStoreLocatorView();
  const { currentTabHasError } = useStoreLocatorTabs(state);
  useStoreSearches({
    storeLocatorDispatch,
    storesNearby: state.storesNearby,
    loadPositionOnMount,
    searchesNearby: !onStoreLocator || currentViewIsList,
  });
  return {
    storesNearby: state.storesNearby ?? [],
    storesFavs: state.storesFavs ?? [],
    storesRecent: state.storesRecent ?? [],
    searchingNearby: state.searchingNearby,
    searchingFavs: state.searchingFavs,
    searchingRecent: state.searchingRecent,
    currentTabHasError,
    storeLocatorDispatch,
  };
}
