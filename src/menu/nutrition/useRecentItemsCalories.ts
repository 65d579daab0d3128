/*
 * Works out the calories of a line ordered before, from the menu item and the cart entry that
 * holds its choices. The hook returns a function, so one call serves a whole list of lines.
 */
import type { CartEntry } from '@/cart/model/cartEntry';
import type { MenuObject } from '../model/menuObject';
import { computeCurrentCalories } from '../model/nutrition/calories';
import {
  convertModActionsToSelections,
  getSelectionsFromMenuData,
} from '../model/product/startingSelections';
import { useMenuCalories } from './useMenuCalories';

interface LineAsOrdered {
  menuItem?: MenuObject | null;
  frontendEntry?: CartEntry | null;
  quantity: number;
}

/** The calories of a whole line, with what was chosen in it. */
export function useRecentItemsCalories() {
  const { formatCalories } = useMenuCalories();
  return ({ menuItem, frontendEntry, quantity }: LineAsOrdered) => {
    // Both are needed: the item has the values and the entry has the choices.
    if (!menuItem || !frontendEntry) return undefined;
    // Combo slots and modifiers are matched with the menu item first. Picker selections come
    // straight from the entry, and modifiers need one more conversion for the calculation.
    const chosen = getSelectionsFromMenuData({ data: menuItem, selectionsEntry: frontendEntry });
    return formatCalories(
      computeCurrentCalories({
        item: menuItem,
        quantity,
        comboSlotSelections: chosen.comboSlotSelections,
        pickerSelections: frontendEntry.pickerSelections,
        modifierSelections: convertModActionsToSelections(chosen.modifierSelections),
      }),
    );
  };
}
