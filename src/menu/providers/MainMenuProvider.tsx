/*
 * Joins the content system's menu, the store's menu, the item details and the day part selection
 * in one context value. Nothing is asked of the content system until `getMainMenu` sets a menu id,
 * which then forms the key of the request together with the locale.
 */
import { type PropsWithChildren, useState } from 'react';
import { useLocale } from '@/core/locale/intlContext';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useMenuSwitches } from '../hooks/menuSwitches';
import { isMenuOld, MainMenuContext, type MainMenuContextValue } from '../mainMenuContext';
import { indexSections } from '../model/sections';
import { loadMainMenu, useServers } from './menuRequests';
import { useAnswer } from './useAnswer';
import { useDayPartSelector } from './useDayPartSelector';
import { useMenuDetails } from './useMenuDetails';
import { useStoreMenu } from './useStoreMenu';

export function MainMenuProvider({ children }: PropsWithChildren) {
  const servers = useServers();
  const { locale } = useLocale();
  const [menuId, setMenuId] = useState<string>();
  const [isOffer, setIsOffer] = useState(false);
  const [nextMenuRefresh, setNextMenuRefresh] = useState<Date>();
  const { data, loading, hasFailed, reload, reloadQuietly } = useAnswer(
    menuId ? `${menuId} ${locale}` : null,
    () => loadMainMenu(servers, menuId ?? ''),
    'The menu could not be loaded',
  );
  const { storeMenuFailed, getStoreMenu, ...storeMenu } = useStoreMenu();
  const details = useMenuDetails(indexSections(data?.Menu?.options));
  const dayPartSelector = useDayPartSelector();
  const { showStaticMenu } = useMenuSwitches();

  const hasEntries = Boolean(data?.Menu?.options.length);
  // Keeps the content system's menu for a while, but reloads what the store sells.
  const getMainMenu = useStableCallback((wanted: string) => {
    // A different id changes the key above, so the two branches below deal just with the id
    // already in use.
    setMenuId(wanted);
    // With no entries to show, the reload is an open one. An old menu is replaced quietly and
    // stays on screen meanwhile, and a recent one is kept.
    if (wanted === menuId && !hasEntries) reload();
    else if (wanted === menuId && data && isMenuOld(data)) reloadQuietly();
    // Runs on every call, whichever branch was taken.
    getStoreMenu();
  });

  // The members named after the spreads win over equal names in them. A failed reload is no error
  // while entries are at hand, and a failed store menu is none while the static menu is shown.
  const value: MainMenuContextValue = {
    ...storeMenu,
    ...details,
    ...dayPartSelector,
    data,
    loading,
    hasError: (hasFailed && !hasEntries) || (storeMenuFailed && !showStaticMenu),
    menuId,
    getMainMenu,
    getStoreMenu,
    nextMenuRefresh,
    setNextMenuRefresh,
    isStaticMenu: showStaticMenu,
    isOffer,
    setIsOffer,
  };
  return <MainMenuContext value={value}>{children}</MainMenuContext>;
}
