import { useEffect } from 'react';
import { useNow } from '@/core/time/clock';
import { useHasConnectorHours } from '@/menu/hooks/menuSwitches';
import { useGetAvailableItems } from '@/menu/hooks/useIsMenuDataAvailableByDayPart';
import { useMainMenuContext } from '@/menu/mainMenuContext';
import { useCartEntriesDayParts } from '../../accessors/useCartEntriesDayParts';
import { useOrderTimedFire } from '../../accessors/useOrderTimedFire';
import { useOrderContext } from '../../orderContext';

/** Whether the chosen delay takes a line past the hours in which it is made. "Now" is never too late. */
export function useIsPickupTooLate() {
  const { cartEntries, fireOrderIn } = useOrderContext();
  const getAvailableItems = useGetAvailableItems();
  const time = useNow();
  const isDelayed = fireOrderIn > 0;

  // The store's menu holds the hours. After a reorder it may not have been loaded yet.
  const { storeMenuCalled, getStoreMenu } = useMainMenuContext();
  const lacksHours = useHasConnectorHours() && isDelayed && !storeMenuCalled;
  useEffect(() => {
    if (lacksHours) getStoreMenu();
  }, [lacksHours, getStoreMenu]);

  const { cartEntriesLastDayParts } = useCartEntriesDayParts(isDelayed ? cartEntries : null);
  // Donations and offers aren't in the store's menu, so they have no hours.
  const listedLines = cartEntries
    .filter(({ _id }) => getAvailableItems({ menuData: { _id }, date: time }))
    .map(({ _id }) => ({ sanityId: _id }));
  const { isPickupTimeAvailable } = useOrderTimedFire({
    serverOrder: { cart: { cartEntries: listedLines } },
    cartEntriesActiveDayParts: cartEntriesLastDayParts,
    getAvailableItems,
  });
  return isDelayed && !isPickupTimeAvailable(new Date(time.getTime() + fireOrderIn * 1000));
}
