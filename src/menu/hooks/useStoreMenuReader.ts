/*
 * Looks up a menu object at the selected store in one of two ways: by the connector's hours when
 * that switch is on, otherwise by the entry stored under the object's id.
 */
import { useMainMenuContext } from '../mainMenuContext';
import type { StoreMenuReader } from '../model/pricing/storeMenuPricing';
import { useHasConnectorHours } from './menuSwitches';
import { useGetAvailableItems } from './useIsMenuDataAvailableByDayPart';

/** What the selected store says of a menu object, in either form of its menu. */
export function useStoreMenuReader(): StoreMenuReader {
  const hasConnectorHours = useHasConnectorHours();
  const { getPricingAndAvailability } = useMainMenuContext();
  const getAvailableItems = useGetAvailableItems();
  // The hooks run before this branch because React needs the same hooks in the same order on every
  // render.
  if (hasConnectorHours) {
    return {
      findEntry: (menuData) => getAvailableItems({ menuData, returnArray: true })[0] ?? null,
      isAvailable: (menuData) => Boolean(menuData?._id) && getAvailableItems({ menuData }),
    };
  }
  return {
    findEntry: (object) => getPricingAndAvailability(object?._id ?? ''),
    isAvailable: (object) => getPricingAndAvailability(object?._id ?? '')?.isAvailable === true,
  };
}
