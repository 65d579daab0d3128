/*
 * Gives its children menu objects by id, filtered by what can be sold, together with pricing and a
 * check of one item at another store. Day parts, prices, vendor and a flag make up the filter.
 * `useMenuObjects` keeps unfiltered objects in a cache for the locale and store and filters them
 * at each read, so a change of time or prices needs no new load of an object already held. The
 * item check shares that cache, but judges by prices it loads for the store in question.
 */
import { type PropsWithChildren, useMemo, useState, useSyncExternalStore } from 'react';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { EnablePremiumComboSlotsVariations } from '@/core/flags/flagVariations';
import { useLocale } from '@/core/locale/intlContext';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { usePosDataQuery } from '@/restaurants/queries/usePosDataQuery';
import { useStoreContext } from '@/restaurants/storeContext';
import { usePosVendor } from '@/restaurants/usePosVendor';
import { useDayPartContext } from '../dayPartContext';
import { useHasConnectorHours, useMenuSwitches } from '../hooks/menuSwitches';
import { useGetAvailableItems } from '../hooks/useIsMenuDataAvailableByDayPart';
import { usePricingFunction } from '../hooks/usePricingFunction';
import { useStoreMenuReader } from '../hooks/useStoreMenuReader';
import {
  type ItemAtStore,
  type ItemAvailability,
  type LoadedMenuObject,
  MenuOptionsContext,
  type MenuOptionsContextValue,
} from '../menuOptionsContext';
import {
  applyFiltersForAvailability,
  filterForStaticMenu,
  isSoldNow,
  type MenuFilter,
  rememberAnswers,
  type TimeOfSale,
} from '../model/availability/filters';
import { parseMenuObjectId } from '../model/identifiers';
import { NotFoundMenuItemError } from '../model/menuErrors';
import { ItemAvailabilityStatus } from '../model/menuObject';
import { createStoreMenuOptions } from '../model/pricing/storeMenuPricing';
import { MenuOptionsContext as NewMenuOptionsContext } from '../newMenuOptionsContext';
import { assertLoadable, loadMenuObject, useServers } from './menuRequests';
import { createObjectCache } from './objectCache';

/**
 * Built once for the module, so its remembered answers outlast renders and remounts.
 */
const forStaticMenu = rememberAnswers(filterForStaticMenu);

function useTimeOfSale(): TimeOfSale {
  const { dayParts, activeDayParts } = useDayPartContext();
  const byHours = useGetAvailableItems();
  // Both hooks run in each render, as hooks must. The switch only decides whether the result is
  // passed on.
  const getAvailableItems = useHasConnectorHours() ? byHours : undefined;
  // `useAvailabilityFilter` depends on this object as a whole. A new one in each render would give
  // a new filter each time and lose the remembered answers.
  return useMemo(
    () => ({ dayParts, activeDayParts, getAvailableItems }),
    [dayParts, activeDayParts, getAvailableItems],
  );
}

/** Memoised: a new filter gives new menu objects, which would reset an open product page. */
function useAvailabilityFilter(timeOfSale: TimeOfSale): MenuFilter {
  const { prices } = useStoreContext();
  const { vendor } = usePosVendor();
  // Only the COMPOSITE variation turns this on; the flag's other values count as off.
  const enableCompositeComboSlotPlus =
    useFlag(LaunchDarklyFlag.ENABLE_PREMIUM_COMBO_SLOTS) === EnablePremiumComboSlotsVariations.COMPOSITE;
  return useMemo(
    () =>
      rememberAnswers(
        applyFiltersForAvailability({ ...timeOfSale, prices, vendor, enableCompositeComboSlotPlus }),
      ),
    [timeOfSale, prices, vendor, enableCompositeComboSlotPlus],
  );
}

/** Each locale and store has a cache of its own. A late answer for an earlier one ends up in the old cache. */
function useObjectCache() {
  const { locale } = useLocale();
  const { store } = useStoreContext();
  const scope = `${locale} ${store.number}`;
  const [cache, setCache] = useState(() => createObjectCache(scope));
  // Setting state while rendering makes React run the component again before its children render,
  // so they don't see the old scope's cache.
  if (cache.scope !== scope) setCache(createObjectCache(scope));
  return cache;
}

function useMenuObjects(filter: MenuFilter) {
  const servers = useServers();
  const cache = useObjectCache();
  // `cache.read` gives the same map until a change puts a copy in its place. React compares the
  // two by identity, so a map changed in place would go unnoticed.
  const objects = useSyncExternalStore(cache.subscribe, cache.read);
  // For answers that arrive later: they are filtered as the latest render would do it, not as it
  // was when the load began.
  const filterAsOfNow = useStableCallback(filter);

  // Answers at once from the cache, or starts the load and reports `loading`; the cache's change
  // then renders the readers again. Calls made while the load runs share its promise. A type that
  // can't be loaded throws instead, as `offer-1` does.
  const getMenuObject = (menuObjectId: string): LoadedMenuObject => {
    const { type, id } = parseMenuObjectId(menuObjectId);
    assertLoadable(type);
    const held = objects.get(menuObjectId);
    // A failure is held too, with `raw` null, and is returned with its `error` without a new load.
    // Only after `retryMenuObject` has removed it does the next read ask again.
    if (held) return { id, loading: false, data: filter(held.raw), error: held.error };
    // The promise can be dropped, because the cache turns a rejection into an answer with an
    // `error`.
    void cache.request(menuObjectId, () => loadMenuObject(servers, { type, id }));
    return { id, loading: true, data: null };
  };

  // Asks the servers at each call and stores nothing itself. The answer gets into the cache only
  // when `asyncGetMenuObject` makes the call.
  const asyncGetRawMenuObject = useStableCallback((menuObjectId: string) =>
    loadMenuObject(servers, parseMenuObjectId(menuObjectId)),
  );

  // Unlike `getMenuObject`, this asks again when the cache holds a failure, and throws if the new
  // attempt fails too. `filterOverride` affects this one answer; the cache keeps the raw object
  // either way.
  const asyncGetMenuObject = useStableCallback(async (menuObjectId: string, filterOverride?: MenuFilter) => {
    const { raw, error } = await cache.request(menuObjectId, () => asyncGetRawMenuObject(menuObjectId));
    if (error) throw error;
    return {
      id: parseMenuObjectId(menuObjectId).id,
      loading: false,
      data: (filterOverride ?? filterAsOfNow)(raw),
    };
  });

  const retryMenuObject = useStableCallback(cache.forgetFailure);
  return { getMenuObject, retryMenuObject, asyncGetMenuObject, asyncGetRawMenuObject };
}

/**
 * Gives the item check the object as loaded, so that its hours can be looked at even if the
 * availability filter would drop it.
 */
const unfiltered: MenuFilter = (menuObject) => menuObject ?? null;

function useCheckItemAvailability(
  timeOfSale: TimeOfSale,
  load: MenuOptionsContextValue['asyncGetMenuObject'],
) {
  const { refetch: loadPosData } = usePosDataQuery({ lazy: true });

  // Without prices the answer is UNAVAILABLE and the item isn't even loaded. Otherwise the item is
  // filtered with the prices and vendor of the store asked about, not those of the selected one.
  async function check({ vendor, itemId, ...store }: ItemAtStore): Promise<ItemAvailability> {
    // The vendor tells whether delivery prices are needed, because the guest's service mode may change only later.
    const isDelivery = vendor?.endsWith('Delivery');
    const { posData: prices } = await loadPosData({ ...store, isDelivery });
    if (!prices) return { availabilityStatus: ItemAvailabilityStatus.UNAVAILABLE };
    const { data: raw } = await load(itemId, unfiltered);
    const data = applyFiltersForAvailability({ ...timeOfSale, prices, vendor })(raw);
    // Comes before the look at `data`, so an item outside its hours is reported as OUT_OF_DAYPART
    // even if the filter has dropped it as well.
    if (raw && !isSoldNow(timeOfSale, raw))
      return { availabilityStatus: ItemAvailabilityStatus.OUT_OF_DAYPART, data };
    return {
      availabilityStatus: data ? ItemAvailabilityStatus.AVAILABLE : ItemAvailabilityStatus.OUT_OF_MENU,
      data,
    };
  }

  // Whatever rejects during the check reaches the caller as one kind of error, which names the
  // item and keeps the cause.
  return useStableCallback((question: ItemAtStore) =>
    check(question).catch((cause) => Promise.reject(new NotFoundMenuItemError(question.itemId, cause))),
  );
}

/**
 * Publishes a second set of menu options, worked out from the store menu's reader. Children can
 * read both contexts side by side.
 */
function NewMenuOptionsProvider({ children }: PropsWithChildren) {
  const reader = useStoreMenuReader();
  return <NewMenuOptionsContext value={createStoreMenuOptions(reader)}>{children}</NewMenuOptionsContext>;
}

/** Stands inside `MainMenuProvider`. */
export function MenuOptionsProvider({ children }: PropsWithChildren) {
  const { prices } = useStoreContext();
  const { vendor } = usePosVendor();
  const { showStaticMenu } = useMenuSwitches();
  const timeOfSale = useTimeOfSale();
  const filterForAvailability = useAvailabilityFilter(timeOfSale);
  // The static menu changes only how objects are read here. `filterForAvailability` is published
  // as it is, and the item check still goes by availability.
  const objects = useMenuObjects(showStaticMenu ? forStaticMenu : filterForAvailability);
  const checkItemAvailability = useCheckItemAvailability(timeOfSale, objects.asyncGetMenuObject);
  const pricing = usePricingFunction({ prices, vendor });
  return (
    <MenuOptionsContext value={{ ...objects, ...pricing, checkItemAvailability, filterForAvailability }}>
      <NewMenuOptionsProvider>{children}</NewMenuOptionsProvider>
    </MenuOptionsContext>
  );
}
