/*
 * Starts three updates at once on one queue. The second throws, so the third must build on the
 * list left by the first, which puts 'b' in front of 'a'.
 */
import { type ValidFavorite, withFavorite } from '../model/favorites';
import { createFavoritesQueue } from './favoritesQueue';

it('builds each change of the favourites on the last one that was saved', async () => {
  const inTurn = createFavoritesQueue();
  let saved: ValidFavorite[] = [];
  const add = (storeId: string) =>
    inTurn(Promise.resolve([]), async (latest) => {
      if (storeId === 'refused') throw new Error('down');
      saved = withFavorite(latest, { storeId, storeNumber: '' }, true);
      return saved;
    });
  await Promise.all(['a', 'refused', 'b'].map(add));
  expect(saved.map(({ storeId }) => storeId)).toEqual(['b', 'a']);
});
