import type { ValidFavorite } from '../model/favorites';

type Update = (latest: ValidFavorite[]) => Promise<ValidFavorite[]>;

/**
 * Every update sends the whole list, so each waits for the one before and starts from what that saved. One that
 * fails has told the guest itself, and leaves the list as it was.
 */
export function createFavoritesQueue() {
  let last: Promise<ValidFavorite[]> | undefined;
  return async (known: ValidFavorite[], update: Update) => {
    const turn = (last ?? Promise.resolve(known)).then((latest) => update(latest).catch(() => latest));
    last = turn;
    await turn;
    if (last === turn) last = undefined;
  };
}
