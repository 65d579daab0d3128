/*
 * Loads the store's menu and answers questions about price, calories and hours from it. The first
 * `getStoreMenu` switches loading on; after that, a new region, store, mode or source of hours
 * makes a new question. `useAnswer` then withholds the old menu, so one mode's prices don't appear
 * under another.
 */
import { useApolloClient } from '@apollo/client/react';
import { useCallback, useState } from 'react';
import { useLocale } from '@/core/locale/intlContext';
import { now, useNow } from '@/core/time/clock';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useServiceModeContext } from '@/restaurants/serviceModeContext';
import { useStoreContext } from '@/restaurants/storeContext';
import { useHasConnectorHours } from '../hooks/menuSwitches';
import {
  findAvailableEntries,
  getNextMenuChange,
  type Listed,
  type StoreMenu,
} from '../model/availability/storeMenu';
import { loadStoreMenu, type StoreMenuQuestion } from './loadStoreMenu';
import { useAnswer } from './useAnswer';

/** The current time, but it changes only when the menu does. That saves its readers from rendering each minute. */
function useMomentOfSale(storeMenu: StoreMenu | undefined) {
  const minute = useNow();
  const [moment, setMoment] = useState(minute);
  // With a change due at 11:00, a moment of 10:15 lasts through 11:00 and gives way at 11:01. A
  // clock set back replaces it too. The test for equality ends the repeated render that
  // `setMoment` causes, whatever the next change is.
  if (minute >= moment && (minute === moment || minute <= getNextMenuChange(storeMenu, moment)))
    return moment;
  setMoment(minute);
  return minute;
}

/** The selected store's menu in the current service mode, from the first `getStoreMenu` on. */
export function useStoreMenu() {
  const client = useApolloClient();
  const { region } = useLocale();
  const { store } = useStoreContext();
  const { isDelivery } = useServiceModeContext();
  const [storeMenuCalled, setStoreMenuCalled] = useState(false);
  const question: StoreMenuQuestion = {
    region,
    storeId: store.number ?? '',
    serviceMode: isDelivery ? 'DELIVERY' : 'PICKUP',
    withHours: useHasConnectorHours(),
  };
  // As a string the question compares by value, although the object is new in each render. Null,
  // before the first call or without a store number, loads nothing.
  const { data, loading, hasFailed, reload, forget } = useAnswer(
    storeMenuCalled && question.storeId ? JSON.stringify(question) : null,
    () => loadStoreMenu(client, question),
    'The store’s menu could not be loaded',
  );
  const moment = useMomentOfSale(data);
  // Empty until the menu is there. The function changes only with the menu or the moment, so memos
  // that depend on it last until then.
  const getAvailableItems = useCallback(
    (menuObject: Listed, time?: Date) => (data ? findAvailableEntries(data, menuObject, time ?? moment) : []),
    [data, moment],
  );

  // Loading and failure are reported only while there is no menu. During a reload, or after one
  // that failed, the last menu stays in use.
  return {
    storeMenuData: data,
    storeMenuLoading: loading && !data,
    storeMenuFailed: hasFailed && !data,
    storeMenuCalled,
    getStoreMenu: useStableCallback(() => (storeMenuCalled ? reload() : setStoreMenuCalled(true))),
    clearStoreMenuCache: forget,
    // Null both before the menu is there and for an id it doesn't list.
    getPricingAndAvailability: (id: string) => data?.get(id) ?? null,
    getCalories: (menuObject: Listed) => data?.get(menuObject?._id ?? '')?.calories ?? null,
    getAvailableItems,
    // Counts from the clock at the time of the call, because `moment` may lie well behind it.
    getNextRefreshDate: () => getNextMenuChange(data, now()),
  };
}
