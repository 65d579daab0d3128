/*
 * Loads and shows the main menu for the selected store. First the feature menu yields a menu id,
 * then the main menu is fetched by that id, and waiting, failure and retry are worked out over
 * both steps. The entries are then filtered by day part, service mode and menu settings before
 * they become tiles. Once the menu is there, the parent is told through `onLoad`.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useIntl } from 'react-intl';
import { emitEvent } from '@/core/events/eventBus';
import { EventName } from '@/core/events/eventNames';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useOnReturnToSight } from '@/core/navigation/useIsInSight';
import { useRumPageView } from '@/core/performance/useRumPageView';
import { isCatering } from '@/restaurants/model/serviceModes';
import { useServiceModeContext } from '@/restaurants/serviceModeContext';
import { useIsMobileBp } from '@/ui/breakpoints/breakpoints';
import { EmptyState } from '@/ui/empty-state/EmptyState';
import { CateringNotice } from '../../components/CateringNotice';
import { MenuCardsLoading, MenuCardsSection } from '../../components/cards/MenuCardsSection';
import { MenuRecentItems } from '../../components/MenuRecentItems';
import { MenuListLoading, MenuLoadFailed } from '../../components/placeholders';
import { StoreSelected } from '../../components/StoreSelected';
import { MenuTileGrid } from '../../components/tiles/MenuTileGrid';
import { useDayPartContext } from '../../dayPartContext';
import { useFeatureMenu } from '../../hooks/useFeatureMenu';
import { useIsWaiting } from '../../hooks/useIsWaiting';
import { useScreenFocusEffect } from '../../hooks/useScreenFocusEffect';
import { useScreenPath } from '../../hooks/useScreenPath';
import { isMenuOld, useMainMenuContext } from '../../mainMenuContext';
import { useMenuContext } from '../../menuContext';
import type { MenuObject } from '../../model/menuObject';
import { excludeDisabledMenuSections } from '../../model/sections';

/** Asks for the menu that the service mode calls for. */
function useMainMenu() {
  const { menuId, featureMenuLoading, refetchFeatureMenu } = useFeatureMenu();
  // `loadedId` is the id that the context's data belongs to, which can lag behind the `menuId`
  // wanted now.
  const { getMainMenu, menuId: loadedId, data, loading, storeMenuLoading, hasError } = useMainMenuContext();
  useEffect(() => {
    if (menuId) getMainMenu(menuId);
  }, [menuId, getMainMenu]);
  // Coming back to the screen fetches again only if there is a menu and it has grown old, so a
  // quick look at another page costs no request.
  useOnReturnToSight(() => menuId && data && isMenuOld(data) && getMainMenu(menuId));
  // If the menu failed to load before this screen opened, it is loaded again.
  const askAgain = useEffectEvent(() => !menuId && !featureMenuLoading && refetchFeatureMenu());
  // Runs once, on mount. `void` keeps the result out of the effect's return value, which React
  // would take for a cleanup.
  useEffect(() => void askAgain(), []);

  const entries = data?.Menu?.options ?? [];
  // With an id, both menus must have loaded and belong to that id: if 'b' is wanted while 'a' is
  // loaded, this is still waiting even before the request starts, so the old menu is not shown as
  // the new one. Without an id, only the feature menu can be waited for.
  const isLoading = useIsWaiting(
    menuId ? menuId !== loadedId || loading || storeMenuLoading : featureMenuLoading,
  );
  // Waiting and failure exclude each other. A missing id, an error and a menu without entries all
  // count as failed, so the tiles get at least one entry to filter.
  return {
    entries,
    isLoading,
    hasFailed: !isLoading && (!menuId || hasError || entries.length === 0),
    // Repeats the step that is lacking: without an id the main menu cannot be asked for.
    retry: () => (menuId ? getMainMenu(menuId) : refetchFeatureMenu()),
  };
}

/**
 * Calls `onLoad` each time waiting ends, not on every render. Waiting, waiting, done calls it
 * once; a later reload that ends calls it again. If nothing was awaited at mount, it is not called
 * until a wait has begun and ended.
 */
function useOnLoaded(isWaiting: boolean, onLoad?: () => void) {
  const wasWaiting = useRef(isWaiting);
  const tell = useEffectEvent(() => onLoad?.());
  useEffect(() => {
    if (wasWaiting.current && !isWaiting) tell();
    // Updated after the comparison, which needs the value from the previous run.
    wasWaiting.current = isWaiting;
  }, [isWaiting]);
}

/** Leaves out sections that have no tab on the next screen. */
function MainMenuTiles({ entries }: { entries: readonly MenuObject[] }) {
  const { formatMessage } = useIntl();
  const { pathname } = useScreenPath();
  const { showStaticMenu, showDawnStack } = useMenuContext(pathname);
  const { activeDayParts } = useDayPartContext();
  const { serviceMode } = useServiceModeContext();
  const isPhone = useIsMobileBp();
  // The recent items leave the header only on phones with the tabbed bar; elsewhere they stay
  // above the tiles.
  const hasRecentsInTabs = useFlag(LaunchDarklyFlag.ENABLE_TABBED_MENU_BAR) && isPhone;
  const data = excludeDisabledMenuSections({
    menuData: entries,
    activeDayParts,
    showStaticMenu,
    showDawnStack,
    serviceMode,
  });
  // Since an empty menu was already treated as failed, the empty state here means that the filter
  // has left nothing over.
  return (
    <MenuTileGrid
      groups={[{ key: 'menu', data }]}
      pathname={pathname}
      header={
        <>
          {isCatering(serviceMode) && <CateringNotice />}
          {!hasRecentsInTabs && <MenuRecentItems />}
          <MenuCardsSection />
        </>
      }
      empty={
        <EmptyState
          heading={formatMessage({ id: 'menuEmpty' })}
          subheading={formatMessage({ id: 'menuEmptyAdvice' })}
        />
      }
    />
  );
}

export function MainMenuList({ onLoad }: { onLoad?: () => void }) {
  const { entries, isLoading, hasFailed, retry } = useMainMenu();
  useRumPageView('main-menu', 'Main Menu');
  useScreenFocusEffect(() => emitEvent(EventName.SCREEN_RENDER, { screenId: 'menu' }));
  // A failure counts as still waiting, so a failed load does not report a loaded menu; a retry
  // that succeeds does.
  useOnLoaded(isLoading || hasFailed, onLoad);
  return (
    <StoreSelected>
      {isLoading && <MenuListLoading header={<MenuCardsLoading />} />}
      {hasFailed && <MenuLoadFailed onRetry={retry} />}
      {!isLoading && !hasFailed && <MainMenuTiles entries={entries} />}
    </StoreSelected>
  );
}
