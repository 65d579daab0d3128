/*
 * Draws the main menu as a row of top tabs whose open tab is read from the screen's parameters and
 * not from component state. Two flags decide whether the recents and the favorites take part,
 * while the full menu is shown regardless. A press on a tab writes its route to the parameters,
 * and the next render reads it back to choose the active tab and its page.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import type { MessageId } from '@/core/locale/messageId';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { ROUTES, routes } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { PendingRecentItem } from '@/orders/components/recent-items/PendingRecentItem';
import { TopTabs } from '../../components/TopTabs';
import { FavoritesCardList } from '../favorites/FavoritesCardList';
import { RecentOrderCardList } from '../recents/RecentOrderCardList';
import { MainMenuList } from './MainMenuList';

interface MainMenuTab {
  route: string;
  label: MessageId;
  page: ReactNode;
  /**
   * An entry that leaves this out is filtered away, just like one set to false.
   */
  isShown?: boolean;
}

/** The open tab is a parameter of the screen, so that each tab has a path to come back to. */
export function MainMenuNavigator({ onMenuLoaded }: { onMenuLoaded?: () => void }) {
  const { formatMessage } = useIntl();
  const { setParams } = useNavigation();
  const { tab: chosen } = useScreenParams(ROUTES.MENU.MAIN);
  const hasRecents = useFlag(LaunchDarklyFlag.ENABLE_TABBED_MENU_BAR_RECENTS);
  const hasFavorites = useFlag(LaunchDarklyFlag.ENABLE_TABBED_MENU_BAR_FAVORITES);
  const allTabs: MainMenuTab[] = [
    { route: routes.menu, label: 'fullMenu', page: <MainMenuList onLoad={onMenuLoaded} />, isShown: true },
    { route: routes.menuRecent, label: 'recents', page: <RecentOrderCardList />, isShown: hasRecents },
    { route: routes.favorites, label: 'favorite', page: <FavoritesCardList />, isShown: hasFavorites },
  ];
  // The titles, the active key and the page lookup all use this filtered list, so a tab that is
  // switched off can't be opened through its path. A missing or unmatched parameter falls back to
  // the full menu, which the list can't lack.
  const tabs = allTabs.filter(({ isShown }) => isShown);
  return (
    <>
      <TopTabs
        tabs={tabs.map(({ route, label }) => ({
          key: route,
          title: formatMessage({ id: label }),
          componentId: label,
        }))}
        activeKey={tabs.find(({ route }) => route === chosen)?.route ?? routes.menu}
        onChange={(tab) => setParams({ tab })}
        renderPage={(key) => tabs.find(({ route }) => route === key)?.page}
      />
      <PendingRecentItem />
    </>
  );
}
