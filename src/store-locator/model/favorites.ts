/**
 * Turns saved favourites, which may be missing or hold nulls, into a list of entries that have a
 * store id, and adds or removes a store in such a list without changing the input.
 */
export interface ValidFavorite {
  /** The store's id in the content system. */
  storeId: string;
  storeNumber: string;
}

type SavedFavorites = readonly { storeId?: string | null; storeNumber?: string | null }[] | null | undefined;

export const getValidFavorites = (saved: SavedFavorites): ValidFavorite[] =>
  (saved ?? []).flatMap(({ storeId, storeNumber }) =>
    storeId ? [{ storeId, storeNumber: storeNumber ?? '' }] : [],
  );

/** A new favourite comes first. */
export function withFavorite(favorites: readonly ValidFavorite[], store: ValidFavorite, isWanted: boolean) {
  // Removing the store first prevents duplicates: adding b to [a, b] gives [b, a].
  const others = favorites.filter(({ storeId }) => storeId !== store.storeId);
  return getValidFavorites(isWanted ? [store, ...others] : others);
}
