/*
 * Shows the menu's sections as tabs, with the page of the active one below. The active key starts
 * as the id in the route and then lives in state, so choosing a tab needs no navigation. An entry
 * without a tab of its own is shown below a plain tab bar instead. A change of store leads back to
 * the main menu.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { ROUTES } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { useStoreContext } from '@/restaurants/storeContext';
import { Box } from '@/vq-design-system/src';
import { MenuItemUnavailable } from '../../components/MenuItemUnavailable';
import { TopTabBar, TopTabs } from '../../components/TopTabs';
import { useHasConnectorHours } from '../../hooks/menuSwitches';
import { useScreenPath } from '../../hooks/useScreenPath';
import { useMainMenuContext } from '../../mainMenuContext';
import { parseMenuObjectId, toMenuObjectId } from '../../model/identifiers';
import { isSection, type MenuObject, MenuObjectTypes } from '../../model/menuObject';
import type { MenuContentParams } from '../../screenTable';
import { MenuObjectContent } from '../product/MenuObjectContent';
import { MenuSectionContent } from './MenuSectionContent';
import { useMenuSectionTabs } from './useMenuSectionTabs';

export function MenuSectionScreen({ route }: { route: { name: string; params: MenuContentParams } }) {
  const { id, sectionId, subSectionId } = route.params;
  // The subsection replaces the page only on the tab of the section that the route names. With
  // section A and subsection B in the route, tab A shows B, while tab C still shows C.
  const shownId = (id === sectionId && subSectionId) || id;
  // The tab's own id decides the kind of page, not the id of the subsection shown in it.
  return parseMenuObjectId(id).type === MenuObjectTypes.SECTION ? (
    <MenuSectionContent id={shownId} pathname={route.name} />
  ) : (
    <MenuObjectContent id={shownId} pathname={route.name} shouldBeTreatedAsSection />
  );
}

/** Returns to the main menu when the store has changed, since its sections may differ. */
function useLeaveOnStoreChange() {
  const { store } = useStoreContext();
  const { navigate } = useNavigation();
  const isFocused = useIsFocused();
  const shownFor = useRef(store.number);
  useEffect(() => {
    // An unfocused screen leaves the ref as it is. A store changed on another screen is therefore
    // noticed when the guest comes back to this one.
    if (!isFocused) return;
    // With no earlier store number there is nothing to leave, so choosing a first store keeps the
    // guest here.
    if (shownFor.current && shownFor.current !== store.number) navigate(ROUTES.MENU.MAIN);
    shownFor.current = store.number;
  }, [store.number, isFocused, navigate]);
}

/** `standIn` is shown while the menu loads. The chosen tab is kept meanwhile. */
export function MenuSectionNavigator({ standIn }: { standIn?: ReactNode }) {
  const { id: openedId = '', sectionId, subSectionId } = useScreenParams(ROUTES.MENU.MENU_CONTENT);
  const { pathname } = useScreenPath();
  const { setParams } = useNavigation();
  const hasConnectorHours = useHasConnectorHours();
  const { data } = useMainMenuContext();
  const sectionTabs = useMenuSectionTabs(data?.Menu, openedId);
  const [activeKey, setActiveKey] = useState(openedId);
  useLeaveOnStoreChange();
  // This return must stay below the hooks, which React needs in the same order on each render. The
  // component stays mounted meanwhile, and so keeps the active tab.
  if (standIn) return standIn;

  const bar = {
    scrolls: true,
    tabs: sectionTabs.map(({ id, label, tabItemId }) => ({ key: id, title: label, componentId: tabItemId })),
    activeKey,
    onChange: (key: string) => {
      // Clearing the route's section makes its tab show the section itself when the guest returns
      // to it. Without connector hours the parameters stay, and that tab shows the subsection
      // again.
      if (hasConnectorHours && sectionId) setParams({ sectionId: undefined, subSectionId: undefined });
      setActiveKey(key);
    },
  };
  const renderPage = (id: string) => {
    // An entry without a tab has no address of its own in the list, so the current path is used.
    const name = sectionTabs.find((tab) => tab.id === id)?.to ?? pathname;
    return <MenuSectionScreen route={{ name, params: { id, sectionId, subSectionId } }} />;
  };
  if (sectionTabs.some(({ id }) => id === activeKey)) return <TopTabs {...bar} renderPage={renderPage} />;

  // The opened entry may have no tab. Either it lies in a section, whose tab is then active, or it isn't sold now.
  const isActive = (entry: MenuObject) => toMenuObjectId(entry) === activeKey;
  // This point is reached only if the active entry has no tab. Finding it at the top level of the
  // menu means that the tab list left it out.
  const isSoldOut = data?.Menu?.options.some(isActive);
  // The search goes one level deep. For an item in section A, the bar marks A while the page shows
  // the item. If no section holds the entry, no tab is marked.
  const outer = data?.Menu?.options.find((entry) => isSection(entry) && entry.options?.some(isActive));
  return (
    <Box flex={1}>
      {sectionTabs.length > 0 && <TopTabBar {...bar} activeKey={outer && toMenuObjectId(outer)} />}
      {isSoldOut ? <MenuItemUnavailable /> : renderPage(activeKey)}
    </Box>
  );
}
