import { useMemo } from 'react';
import { now } from '@/core/time/clock';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useDayPartContext } from '../dayPartContext';
import { useMainMenuContext } from '../mainMenuContext';
import { isAvailableForActiveDayParts } from '../model/availability/dayParts';
import type { GetAvailableItems, Listed } from '../model/availability/storeMenu';
import { useHasConnectorHours } from './menuSwitches';

/** While the store's menu is loading, everything counts as available. */
export function useGetAvailableItems(): GetAvailableItems {
  const { storeMenuData, getAvailableItems } = useMainMenuContext();
  return useMemo(() => {
    const ask = ({
      menuData,
      date,
      returnArray,
    }: {
      menuData: Listed;
      date?: Date;
      returnArray?: boolean;
    }) => {
      const entries = getAvailableItems(menuData, date);
      return returnArray ? entries : !storeMenuData || entries.length > 0;
    };
    return ask as GetAvailableItems;
  }, [storeMenuData, getAvailableItems]);
}

/** Whether something is sold at this time of day, by the day parts or by the connector's hours. */
export function useIsMenuDataAvailableByDayPart() {
  const hasConnectorHours = useHasConnectorHours();
  const { dayParts, activeDayParts } = useDayPartContext();
  const getAvailableItems = useGetAvailableItems();
  const { menuId, getMainMenu, storeMenuData, nextMenuRefresh, setNextMenuRefresh, getNextRefreshDate } =
    useMainMenuContext();

  const isAvailableNow = (menuData: object | null | undefined): boolean =>
    hasConnectorHours
      ? getAvailableItems({ menuData })
      : dayParts.length === 0 || isAvailableForActiveDayParts(activeDayParts, menuData);

  /** Call this in an effect. Returns true if it has started to reload the menu. */
  const checkAndRefreshMenu = useStableCallback(() => {
    if (!nextMenuRefresh) setNextMenuRefresh(getNextRefreshDate());
    if (!nextMenuRefresh || !menuId || now() <= nextMenuRefresh) return false;
    setNextMenuRefresh(getNextRefreshDate());
    getMainMenu(menuId);
    return true;
  });

  return { isAvailableNow, getAvailableItems, checkAndRefreshMenu, getMainMenu, storeMenuData };
}
