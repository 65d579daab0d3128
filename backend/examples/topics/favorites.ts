/*
 * Gives the variables for changing favorites; creating and updating share one input with a single
 * latte.
 */
import { type Examples, latte } from '../town.ts';

const input = { name: 'Monday', entries: [{ ...latte, lineId: 'a', type: 'Item' }] };

export const examples: Examples = {
  api: {
    CreateFavorite: () => ({ input }),
    DeleteFavorite: () => ({ favoriteId: 'robin-break' }),
    UpdateFavorite: () => ({ favoriteId: 'robin-break', input }),
  },
};
