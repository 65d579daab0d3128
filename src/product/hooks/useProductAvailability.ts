/*
 * Decides whether a product is sold now, from one of two sources. Where the connector's hours
 * apply, they alone give the answer; otherwise the product's own day parts are compared with the
 * active ones. The day parts are returned too, so that a message can name them.
 */
import { useDayPartContext } from '@/menu/dayPartContext';
import { useHasConnectorHours } from '@/menu/hooks/menuSwitches';
import { useIsMenuDataAvailableByDayPart } from '@/menu/hooks/useIsMenuDataAvailableByDayPart';
import type { DayPart } from '@/menu/model/availability/dayPartWindows';
import type { Combo, Item } from '@/menu/model/menuObject';
import { getProductDayParts } from '../model/facts/productDayParts';
import { useProductWizardContext } from '../productWizardContext';

export interface ProductAvailability {
  isItemAvailableForDaypart: boolean;
  /** Both absent while the connector's hours decide. */
  dayParts?: readonly DayPart[];
  itemDayParts?: readonly string[];
}

/** Whether the item or combo is sold at this time of day. */
export function useDayPartAvailability(product: Item | Combo): ProductAvailability {
  const hasConnectorHours = useHasConnectorHours();
  const { getAvailableItems } = useIsMenuDataAvailableByDayPart();
  const { dayParts, activeDayParts } = useDayPartContext();
  if (hasConnectorHours) return { isItemAvailableForDaypart: getAvailableItems({ menuData: product }) };

  const itemDayParts = getProductDayParts(product);
  // Missing data counts as available: a product without day parts, or a menu without any, isn't
  // held back. With `itemDayParts` of ['breakfast'] and only 'lunch' active the result is false.
  const isItemAvailableForDaypart =
    itemDayParts.length === 0 ||
    dayParts.length === 0 ||
    activeDayParts.some(({ key }) => itemDayParts.includes(key));
  return { dayParts, itemDayParts, isItemAvailableForDaypart };
}

export const useProductAvailability = () => useDayPartAvailability(useProductWizardContext().selectedProduct);
