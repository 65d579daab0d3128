/*
 * Shows the stores in tabs and emits events when results are ready. The nearby, recent and
 * favorite searches each bring a list and a busy flag; the flags together time the events, and the
 * key of a tab picks the list that it draws.
 */
import { useEffect, useRef } from 'react';
import { useIntl } from 'react-intl';
import { emitEvent } from '@/core/events/eventBus';
import { AppEventName } from '@/core/events/eventNames';
import type { OrderLocatorTab } from '@/core/flags/flagVariations';
import { TabView } from '@/ui/tab-view/TabView';
import { StoreCardList } from '../components/store-list/StoreCardList';
import type { SearchErrors, SearchFlags, StoreLists } from '../model/storesReducer';
import { useStoreLocatorTabs } from '../search/useStoreLocatorTabs';
import { useSearching } from '../search/useStoresReducer';

const titles = { nearby: 'nearby', recent: 'recents', favorite: 'favorite', delivery: 'delivery' } as const;

/** Whoever measures the time skips the first announcement, which comes before any search. */
function useAnnounceResults(isSearching: boolean) {
  // Counts announcements, not renders. It is a ref, so raising it draws nothing again.
  const renderCount = useRef(0);
  useEffect(() => {
    const announce = () => {
      emitEvent(AppEventName.STORE_LOCATOR_RESTAURANTS_SEARCHING_FINISHED);
      emitEvent(AppEventName.STORE_LOCATOR_LIST_RENDER, { renderCount: renderCount.current });
      renderCount.current += 1;
    };
    // Later, since a new position begins its search only after it was drawn.
    const timer = setTimeout(() => {
      // With no search under way, the first run announces twice, with counts 0 and 1. With one
      // running, it sends 0 now and 1 once `isSearching` has turned false.
      if (renderCount.current === 0) announce();
      if (!isSearching) announce();
    });
    // A search that begins before the timer fires cancels it, so the idle moment before that
    // search does not pass for a result.
    return () => clearTimeout(timer);
  }, [isSearching]);
}

export function ListView(search: StoreLists & SearchFlags & SearchErrors) {
  const { formatMessage } = useIntl();
  const { isSearchingNearby, isSearchingRecent, isSearchingFavorites } = useSearching(search);
  const { locatorTabs, currentTab, currentTabIndex, handleTabChange, currentTabHasError } =
    useStoreLocatorTabs(search);
  useAnnounceResults(isSearchingNearby || isSearchingRecent || isSearchingFavorites);

  // Keyed like the tabs, so that `lists[tab]` can be spread into the card list. Delivery has no
  // search here and passes no restaurants.
  const lists = {
    nearby: { restaurants: search.storesNearby, isSearching: isSearchingNearby },
    recent: { restaurants: search.storesRecent, isSearching: isSearchingRecent },
    favorite: { restaurants: search.storesFavs, isSearching: isSearchingFavorites },
    delivery: { isSearching: false },
  };

  return (
    <TabView
      fillsScreen
      tabs={locatorTabs.map((key) => ({ key, title: formatMessage({ id: titles[key] }) }))}
      activeTabIndex={currentTab ? currentTabIndex : 0}
      handleTabIndexChange={handleTabChange}
      renderScene={({ route }) => {
        const tab = route.key as OrderLocatorTab;
        return <StoreCardList tab={tab} currentTabHasError={currentTabHasError} {...lists[tab]} />;
      }}
    />
  );
}
