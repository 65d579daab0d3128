/*
 * Gives a support case and the ids of a seeded group and one of its topics.
 */
import type { Examples } from '../town.ts';

export const examples: Examples = {
  api: {
    CreateSupportCase: () => ({ caseInfo: { comments: 'The lid leaks' } }),
  },
  content: {
    GetSupportCategoryGroup: () => ({ id: 'support-orders' }),
    GetSupportSubcategory: () => ({ id: 'support-missing-items' }),
  },
};
