import type { ValidFavorite } from '../model/favorites';

type Update = (latest: ValidFavorite[]) => Promise<ValidFavorite[]>;

/**
 * Each update sends the whole list, so updates run one after the other, each on the result of the one before. If one
 * fails, the guest has been told and the list stays as it was.
 */
export function createFavoritesQueue() {
  let last: Promise<ValidFavorite[]> | undefined;
  return async (known: Promise<ValidFavorite[]>, update: Update) => {
    const turn = (last ?? known).then((latest) => update(latest).catch(() => latest));
    last = turn;
    await turn;
    if (last === turn) last = undefined;
  };
}
