/*
 * Keeps the results, progress and failures of three independent store searches, nearby, favourite
 * and recent, in one state. A search is announced by a requested action and ended by a successful
 * or a failed one, and the reducer answers with a new object in which just that search's fields
 * differ. The nearby list has an extra rule: the active store is carried over into later results.
 * Only its id is kept, so the store itself must still be in the list when those results arrive.
 */
import type { Restaurant } from '@/restaurants/model/restaurant';

export const ActionTypes = {
  SEARCH_NEARBY_REQUESTED: 'SEARCH_NEARBY_REQUESTED',
  SEARCH_FAV_REQUESTED: 'SEARCH_FAV_REQUESTED',
  SEARCH_RECENT_REQUESTED: 'SEARCH_RECENT_REQUESTED',
  SEARCH_NEARBY_SUCCESSFUL: 'SEARCH_NEARBY_SUCCESSFUL',
  SEARCH_FAVS_SUCCESSFUL: 'SEARCH_FAVS_SUCCESSFUL',
  SEARCH_RECENT_SUCCESSFUL: 'SEARCH_RECENT_SUCCESSFUL',
  SEARCH_NEARBY_ERROR: 'SEARCH_NEARBY_ERROR',
  SEARCH_FAVS_ERROR: 'SEARCH_FAVS_ERROR',
  SEARCH_RECENT_ERROR: 'SEARCH_RECENT_ERROR',
  SET_ACTIVE_STORE_ID: 'SET_ACTIVE_STORE_ID',
} as const;
/**
 * Built from the keys, while the action creators pass the values, so a key and its value have to
 * be the same string.
 */
type ActionType = keyof typeof ActionTypes;

/** A list is absent until its first search has ended. */
export interface StoresState {
  storesNearby?: Restaurant[];
  storesFavs?: Restaurant[];
  storesRecent?: Restaurant[];
  searchingNearby: boolean;
  searchingFavs: boolean;
  searchingRecent: boolean;
  errorNearby: unknown;
  errorFavs: unknown;
  errorRecent: unknown;
  /** The store that must stay in the nearby list. */
  activeStoreId: string;
}

export type SearchErrors = Pick<StoresState, 'errorNearby' | 'errorFavs' | 'errorRecent'>;
export type SearchFlags = Pick<StoresState, 'searchingNearby' | 'searchingFavs' | 'searchingRecent'>;
export type StoreLists = Pick<StoresState, 'storesNearby' | 'storesFavs' | 'storesRecent'>;

/**
 * The ending of a name decides the shape of its action, so a new search needs names that end in
 * _REQUESTED, _SUCCESSFUL and _ERROR to join these groups.
 */
export type StoresAction =
  | { type: Extract<ActionType, `${string}_REQUESTED`> }
  | { type: Extract<ActionType, `${string}_SUCCESSFUL`>; payload: readonly Restaurant[] }
  | { type: Extract<ActionType, `${string}_ERROR`>; payload: unknown; error: true }
  | { type: 'SET_ACTIVE_STORE_ID'; payload: string };

export const initialState: StoresState = {
  searchingNearby: false,
  searchingFavs: false,
  searchingRecent: false,
  errorNearby: null,
  errorFavs: null,
  errorRecent: null,
  activeStoreId: '',
};

const requested = (type: Extract<ActionType, `${string}_REQUESTED`>) => (): StoresAction => ({ type });
const succeeded =
  (type: Extract<ActionType, `${string}_SUCCESSFUL`>) =>
  (payload: readonly Restaurant[]): StoresAction => ({ type, payload });
const failed =
  (type: Extract<ActionType, `${string}_ERROR`>) =>
  (payload: unknown): StoresAction => ({ type, payload, error: true });

export const searchNearbyRequested = requested(ActionTypes.SEARCH_NEARBY_REQUESTED);
export const searchFavRequested = requested(ActionTypes.SEARCH_FAV_REQUESTED);
export const searchRecentRequested = requested(ActionTypes.SEARCH_RECENT_REQUESTED);
export const searchNearbySuccess = succeeded(ActionTypes.SEARCH_NEARBY_SUCCESSFUL);
/**
 * Ends the search as a success without stores: no error is set, and an active store that is
 * already listed stays.
 */
export const searchNearbyNotGranted = () => searchNearbySuccess([]);
export const searchFavsSuccess = succeeded(ActionTypes.SEARCH_FAVS_SUCCESSFUL);
export const searchRecentSuccess = succeeded(ActionTypes.SEARCH_RECENT_SUCCESSFUL);
export const searchNearbyError = failed(ActionTypes.SEARCH_NEARBY_ERROR);
export const searchFavsError = failed(ActionTypes.SEARCH_FAVS_ERROR);
export const searchRecentError = failed(ActionTypes.SEARCH_RECENT_ERROR);
export const setActiveStoreId = (payload: string): StoresAction => ({
  type: ActionTypes.SET_ACTIVE_STORE_ID,
  payload,
});

/**
 * Puts the active store in front when the new results lack it, taking the object from the previous
 * list. With 'a' active, a list of [a] and results of [b] give [a, b]. Results of [b, a] keep
 * their own order and their newer copy of a.
 */
function withActiveStore({ storesNearby, activeStoreId }: StoresState, found: readonly Restaurant[]) {
  const isActive = ({ _id }: Restaurant) => _id === activeStoreId;
  const active = storesNearby?.find(isActive);
  return active && !found.some(isActive) ? [active, ...found] : [...found];
}

export function storesReducer(state: StoresState = initialState, action: StoresAction): StoresState {
  switch (action.type) {
    case ActionTypes.SEARCH_NEARBY_REQUESTED:
      return { ...state, searchingNearby: true, errorNearby: null };
    case ActionTypes.SEARCH_FAV_REQUESTED:
      return { ...state, searchingFavs: true, errorFavs: null };
    case ActionTypes.SEARCH_RECENT_REQUESTED:
      return { ...state, searchingRecent: true, errorRecent: null };
    case ActionTypes.SEARCH_NEARBY_SUCCESSFUL:
      return {
        ...state,
        storesNearby: withActiveStore(state, action.payload),
        searchingNearby: false,
        errorNearby: null,
      };
    case ActionTypes.SEARCH_FAVS_SUCCESSFUL:
      return { ...state, storesFavs: [...action.payload], searchingFavs: false };
    case ActionTypes.SEARCH_RECENT_SUCCESSFUL:
      return { ...state, storesRecent: [...action.payload], searchingRecent: false };
    case ActionTypes.SEARCH_NEARBY_ERROR:
      // The list becomes empty and not absent, because the search has ended. The active store goes
      // with it, so the next results can't carry it over, although its id is kept.
      return { ...state, errorNearby: action.payload, storesNearby: [], searchingNearby: false };
    case ActionTypes.SEARCH_FAVS_ERROR:
      return { ...state, errorFavs: action.payload, storesFavs: [], searchingFavs: false };
    case ActionTypes.SEARCH_RECENT_ERROR:
      return { ...state, errorRecent: action.payload, storesRecent: [], searchingRecent: false };
    case ActionTypes.SET_ACTIVE_STORE_ID:
      return { ...state, activeStoreId: action.payload };
    // Handing back the same object lets a comparison by reference see that nothing changed.
    default:
      return state;
  }
}
