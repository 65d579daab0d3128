/** When the flag gives none. */
export const DEFAULT_SEARCH_RADIUS_IN_M = 8000;
export const DEFAULT_FETCH_LIMIT = 20;
