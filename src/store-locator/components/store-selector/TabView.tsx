/*
 * Shows nearby, recent and favourite stores in tabs, from which one can be selected. Each tab body
 * makes its own useStoreLocator call and maps the result to the props of StoreCardList. The select
 * button in any body ends in one shared handler, which dismisses the selector and then reports the
 * store's id. The active tab is kept here as an index into the list of bodies.
 */
import { memo, useState } from 'react';
import { useIntl } from 'react-intl';
import { OrderLocatorTab } from '@/core/flags/flagVariations';
import { TabView as SharedTabView } from '@/ui/tab-view/TabView';
import { useStoreLocator } from '../../search/useStoreLocator';
import { useSearching } from '../../search/useStoresReducer';
import { StoreCardList } from './StoreCardList';

const { FAVORITE, NEARBY, RECENT } = OrderLocatorTab;

interface TabBodyProps {
  handleSelectStore: (id: string) => void;
}

/**
 * This body calls useStoreLocator without naming a tab, while the other two pass theirs.
 */
export function NearbyStoreCards({ handleSelectStore }: TabBodyProps) {
  const search = useStoreLocator();
  const { isSearchingNearby } = useSearching(search);
  return (
    <StoreCardList
      tab={NEARBY}
      restaurants={search.storesNearby}
      isSearching={isSearchingNearby}
      currentTabHasError={search.currentTabHasError}
      onSelectStore={handleSelectStore}
    />
  );
}

export function RecentStoreCards({ handleSelectStore }: TabBodyProps) {
  const search = useStoreLocator({ tab: RECENT });
  const { isSearchingRecent } = useSearching(search);
  return (
    <StoreCardList
      tab={RECENT}
      restaurants={search.storesRecent}
      isSearching={isSearchingRecent}
      currentTabHasError={search.currentTabHasError}
      onSelectStore={handleSelectStore}
    />
  );
}

/**
 * The searching flag is taken straight from the search here, not through useSearching as in the
 * other two bodies.
 */
export function FavoriteStoreCards({ handleSelectStore }: TabBodyProps) {
  const search = useStoreLocator({ tab: FAVORITE });
  return (
    <StoreCardList
      tab={FAVORITE}
      restaurants={search.storesFavs}
      isSearching={search.searchingFavs}
      currentTabHasError={search.currentTabHasError}
      onSelectStore={handleSelectStore}
    />
  );
}

/**
 * The order sets both the order of the tabs and the meaning of activeTabIndex: index 0, where the
 * selector starts, is nearby. Each key is also the message id of its tab's title.
 */
const bodies = [
  { key: NEARBY, Body: NearbyStoreCards },
  { key: RECENT, Body: RecentStoreCards },
  { key: FAVORITE, Body: FavoriteStoreCards },
];

interface TabViewProps {
  onDismiss: () => void;
  updateStore: (id: string) => void;
}

function StoreSelectorTabs({ onDismiss, updateStore }: TabViewProps) {
  const { formatMessage } = useIntl();
  const [activeTabIndex, setActiveTabIndex] = useState(0);
  const handleSelectStore = (id: string) => {
    onDismiss();
    updateStore(id);
  };
  // For each route, the body with the same key is rendered; the others give false, which React
  // skips. The bodies are module-level components, so a re-render here doesn't remount them or
  // reset their state.
  return (
    <SharedTabView
      fillsScreen
      tabs={bodies.map(({ key }) => ({ key, title: formatMessage({ id: key }) }))}
      activeTabIndex={activeTabIndex}
      handleTabIndexChange={setActiveTabIndex}
      renderScene={({ route }) =>
        bodies.map(
          ({ key, Body }) => key === route.key && <Body key={key} handleSelectStore={handleSelectStore} />,
        )
      }
    />
  );
}

/** The tabs of the support form's store selector. They fill their parent, and scroll by themselves. */
export const TabView = memo(StoreSelectorTabs);
