/*
 * Shows a tab bar above nested routes, with the URL as the only record of which tab is open.
 * Pressing a tab navigates to a child path, the routes pick the list for it, and the tab bar reads
 * its active key back from the new path. Sections come from the main menu context, which both the
 * tabs and the list depend on.
 */
import { useIntl } from 'react-intl';
import { outsidePath } from '@/core/navigation/destination';
import { useLocationContext } from '@/core/navigation/location/locationContext';
import { useMatchedParams } from '@/core/navigation/location/matchedParams';
import { Route, Routes } from '@/core/navigation/location/Routes';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { Text, VStack } from '@/vq-design-system/src';
import { TopTabBar } from '../components/TopTabs';
import { useScreenPath } from '../hooks/useScreenPath';
import { useMainMenuContext } from '../mainMenuContext';
import { toMenuObjectId } from '../model/identifiers';
import { isSection } from '../model/menuObject';
import { FavoritesCardList as MenuFavourites } from '../screens/favorites/FavoritesCardList';
import { MainMenuList } from '../screens/main/MainMenuList';
import { RecentOrderCardList as MenuRecents } from '../screens/recents/RecentOrderCardList';
import { MenuSectionContent } from '../screens/sections/MenuSectionContent';

export const NewMenuContent = () => <Text>{'Menu Content'}</Text>;

/** Each tab's key is the last segment of its path. */
export function MenuSectionTabs() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const { pathname } = useLocationContext().location;
  // Until the menu has loaded there are no sections, and only the three fixed tabs show.
  const sections = useMainMenuContext().data?.Menu?.options.filter(isSection) ?? [];
  // The keys 'recents' and 'favourites' must stay equal to the route paths in Menu, since a press
  // appends the key to the root path.
  const tabs = [
    { key: '', title: formatMessage({ id: 'fullMenu' }), componentId: 'fullMenu' },
    { key: 'recents', title: formatMessage({ id: 'recents' }), componentId: 'recents' },
    { key: 'favourites', title: formatMessage({ id: 'favorite' }), componentId: 'favorite' },
    ...sections.map((section) => ({
      key: toMenuObjectId(section),
      title: section.name?.locale ?? '',
      componentId: section._id,
    })),
  ];
  // The empty key is skipped because it would match any path that ends in a slash. It serves as
  // the fallback instead, so an unknown last segment activates the full menu's tab.
  const activeKey = tabs.find(({ key }) => key && pathname.endsWith(`/${key}`))?.key ?? '';
  // Removes the key and the slash before it: "/menu/recents" loses 8 characters and leaves
  // "/menu". Without this, each press would append another segment to the last one.
  const root = activeKey ? pathname.slice(0, -activeKey.length - 1) : pathname;
  return (
    <TopTabBar
      scrolls
      tabs={tabs}
      activeKey={activeKey}
      onChange={(key) => navigate(outsidePath(key ? `${root}/${key}` : root))}
    />
  );
}

/** One section's tiles, or without one the whole menu's. */
export function MenuList() {
  // The index route has no sectionId. A segment without the "section-" prefix gets the whole
  // menu's list too, as does a real section while menuId is still unset.
  const { sectionId } = useMatchedParams();
  const { pathname } = useScreenPath();
  const { menuId } = useMainMenuContext();
  // The whole menu's list is what asks for the menu.
  return menuId && sectionId?.startsWith('section-') ? (
    <MenuSectionContent id={sectionId} pathname={pathname} />
  ) : (
    <MainMenuList />
  );
}

/** The newer menu, whose pages are child paths of one screen. No route leads here yet. */
export function Menu() {
  const { formatMessage } = useIntl();
  return (
    <BaseScreen title={formatMessage({ id: 'menu' })} variant="standard" noScrollView>
      <VStack flex={1}>
        <MenuSectionTabs />
        <Routes>
          <Route index element={<MenuList />} />
          <Route path="favourites" element={<MenuFavourites />} />
          <Route path="recents" element={<MenuRecents />} />
          <Route path=":sectionId" element={<MenuList />} />
        </Routes>
      </VStack>
    </BaseScreen>
  );
}
