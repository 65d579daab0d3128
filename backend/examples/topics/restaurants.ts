/*
 * The price document's id follows the store's: `store-102001` gives `store-102001-prices`.
 */
import type { Examples } from '../town.ts';

export const examples: Examples = {
  api: {
    GetRestaurants: () => ({ input: {} }),
  },
  content: { posData: ({ storeId }) => ({ id: `${storeId}-prices` }) },
};
