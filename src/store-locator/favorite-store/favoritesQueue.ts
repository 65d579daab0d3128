import type { ValidFavorite } from '../model/favorites';

type Favorites = ValidFavorite[];
/** Undefined if the saved ones can't be read. */
type MaybeFavorites = Promise<Favorites | undefined>;

/**
 * Each update sends the whole list, so updates run one after the other, each on the result of the one before. If one
 * fails, the guest has been told and the list stays as it was. Without a known list nothing is sent; then this gives false.
 */
export function createFavoritesQueue() {
  let last: MaybeFavorites | undefined;
  return async (known: MaybeFavorites, update: (latest: Favorites) => Promise<Favorites>) => {
    const turn = Promise.resolve(last).then(async (earlier) => {
      const latest = earlier ?? (await known);
      return latest && update(latest).catch(() => latest);
    });
    last = turn;
    const held = await turn;
    if (last === turn) last = undefined;
    return held !== undefined;
  };
}
