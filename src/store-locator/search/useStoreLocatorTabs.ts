/*
 * Keeps track of the selected locator tab and says whether that tab's search has failed. Only the
 * index is state; the tabs are worked out anew on each render from the flags, the sign-in and the
 * service mode, so the same index can come to mean another tab.
 */
import { useState } from 'react';
import { useOrderContext } from '@/cart/orderContext';
import { CustomEventNames, useMParticleContext } from '@/core/analytics/analyticsContext';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { OrderLocatorTab } from '@/core/flags/flagVariations';
import { useAuthContext } from '@/identity/authContext';
import { getLocatorTabs } from '../model/locatorTabs';
import type { SearchErrors } from '../model/storesReducer';

export function useStoreLocatorTabs({ errorNearby, errorFavs, errorRecent }: SearchErrors) {
  const { logNavigationClick } = useMParticleContext();
  const { isAuthenticated } = useAuthContext();
  const { serviceMode } = useOrderContext();
  const order = useFlag(LaunchDarklyFlag.ORDER_LOCATOR_TABS);
  const hasCateringDelivery = Boolean(useFlag(LaunchDarklyFlag.ENABLE_CATERING_DELIVERY));
  const [currentTabIndex, setCurrentTabIndex] = useState(0);

  const locatorTabs = getLocatorTabs({ order, isAuthenticated, serviceMode, hasCateringDelivery });
  // Undefined when the list has become shorter than the index, for example index 2 with two tabs
  // left.
  const currentTab: OrderLocatorTab | undefined = locatorTabs[currentTabIndex];
  // None of the three searches belongs to the delivery tab, so it has no error to show.
  const errors = { nearby: errorNearby, favorite: errorFavs, recent: errorRecent, delivery: null };

  // In `locatorTabIds`, a tab that is not offered has the index -1.
  return {
    locatorTabs,
    locatorTabIds: Object.fromEntries(
      Object.values(OrderLocatorTab).map((tab) => [tab, locatorTabs.indexOf(tab)]),
    ),
    currentTabIndex,
    currentTab,
    currentTabHasError: Boolean(currentTab && errors[currentTab]),
    handleTabChange: (index: number) => {
      logNavigationClick(CustomEventNames.BUTTON_CLICK_STORE_LOCATOR_TAB, { Tab: locatorTabs[index] });
      setCurrentTabIndex(index);
    },
  };
}
