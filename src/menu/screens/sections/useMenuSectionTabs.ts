/*
 * Turns the menu's top-level options into the tabs of the section navigator. The options are first
 * filtered by what can be sold, then arranged for the current day part, and finally reduced to an
 * id, a label, an address and a component id. If the opened section would be missing, the list is
 * built again without a day part.
 */
import { useServiceModeContext } from '@/restaurants/serviceModeContext';
import { useDayPartContext } from '../../dayPartContext';
import { useIsBrowseMenu } from '../../hooks/menuSwitches';
import { useScreenPath } from '../../hooks/useScreenPath';
import { useStoreMenuReader } from '../../hooks/useStoreMenuReader';
import type { MainMenuData } from '../../mainMenuContext';
import { useMenuContext } from '../../menuContext';
import { optionToUrl, toMenuObjectId } from '../../model/identifiers';
import { isCombo } from '../../model/menuObject';
import { getTabbedMenuData } from '../../model/sections';

/** `openedId` is the menu object that the guest came for. */
export function useMenuSectionTabs(menuData: MainMenuData['Menu'] | undefined, openedId?: string) {
  const { pathname } = useScreenPath();
  const { isBrowseMenu } = useIsBrowseMenu(pathname);
  const { getDayPart, showStaticMenu, showDawnStack } = useMenuContext(pathname);
  const { isAvailable } = useStoreMenuReader();
  const { activeDayParts } = useDayPartContext();
  const { serviceMode } = useServiceModeContext();

  // The static menu keeps all options. Otherwise combos and unavailable entries are dropped, so
  // they get no tab.
  const mainMenuItems = menuData?.options.filter(
    (entry) => showStaticMenu || (!isCombo(entry) && isAvailable(entry)),
  );
  // This is a function because the list may be needed twice, first for the current day part and
  // then with null for all of them.
  const listFor = (dayPartMenu: string | null) =>
    getTabbedMenuData({
      dayPartMenu,
      mainMenuItems,
      activeDayParts,
      showDawnStack,
      serviceMode,
      showStaticMenu,
    });
  // If the opened section isn't among the current day part's tabs, all tabs are shown. For example, the static menu's
  // breakfast tabs lack the coffee.
  const ofDayPart = listFor(getDayPart({ showStaticMenu }).currentDayPart);
  // Ids are compared in their menu object form, the same form that the tabs carry. Without an
  // opened id, the day part's tabs are enough.
  const hasOpened = !openedId || ofDayPart.some((entry) => toMenuObjectId(entry) === openedId);

  return (hasOpened ? ofDayPart : listFor(null)).map((entry) => ({
    id: toMenuObjectId(entry),
    label: entry.name?.locale ?? '',
    to: optionToUrl(entry, isBrowseMenu),
    tabItemId: entry._id,
  }));
}
