/*
 * Gives the ids of the two seeded pages to look up.
 */
import type { Examples } from '../town.ts';

export const examples: Examples = {
  content: {
    GetStaticPage: () => ({ id: 'page-our-story' }),
    GetNutritionPage: () => ({ id: 'page-nutrition' }),
  },
};
