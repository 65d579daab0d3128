/*
 * Gives the ids of seeded menu documents. A query and its `Availability` twin use the same id, so
 * both look at the same product or section.
 */
import type { Examples } from '../town.ts';

export const examples: Examples = {
  api: {
    // Replaces the usual `DELIVERY`.
    PlusData: () => ({ serviceMode: 'PICKUP' }),
  },
  content: {
    GetCombo: () => ({ id: 'club-combo' }),
    GetComboAvailability: () => ({ id: 'club-combo' }),
    GetItem: () => ({ id: 'latte-medium' }),
    GetItemAvailability: () => ({ id: 'latte-medium' }),
    GetMenuSections: () => ({ id: 'main-menu' }),
    GetPicker: () => ({ id: 'latte' }),
    GetPickerAvailability: () => ({ id: 'latte' }),
    GetProductCategory: () => ({ id: 'category-hot-drink' }),
    GetSection: () => ({ id: 'hot-drinks' }),
    GetSectionAvailability: () => ({ id: 'hot-drinks' }),
  },
};
