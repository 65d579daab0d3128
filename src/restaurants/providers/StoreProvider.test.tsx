import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { type PropsWithChildren, useSyncExternalStore } from 'react';
import { setUpServers } from '#tests/miniatureServers';
import { findStore, renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { NetworkContext, useNetworkContext } from '@/api/network/networkContext';
import { LaunchDarklyFlag } from '@/core/flags/flagContext';
import { getCurrentPathname } from '@/core/navigation/currentPathname';
import { routes } from '@/core/navigation/routes';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import WebSessionStorage from '@/core/storage/webSessionStorage';
import { createObservable } from '@/core/utils/observable';
import type { StoreSelection } from '../storeContext';

const KING = '101001';
const UNION_STATION = '101003';
const AIRPORT = '101004';
const NEVER_OPEN = '101006';

const connected = createObservable(true);
function PhoneLine({ children }: PropsWithChildren) {
  const connection = {
    ...useNetworkContext().connection,
    connected: useSyncExternalStore(connected.subscribe, connected.get),
  };
  return <NetworkContext value={{ ...useNetworkContext(), connection }}>{children}</NetworkContext>;
}

const servers = setUpServers();
beforeEach(() => {
  WebSessionStorage.clearAll();
  return resetOrdering(servers);
});

async function start(options: Partial<Parameters<typeof renderWithOrdering>[0]> = {}) {
  const app = await renderWithOrdering({ servers, email: null, ...options });
  const callback = jest.fn();
  const select = async (number: string, selection?: Partial<StoreSelection>) => {
    const sanityStore = await findStore(servers, number);
    await act(() =>
      app.stores.selectStore({
        sanityStore,
        hasCartItems: false,
        unavailableCartEntries: [],
        callback,
        ...selection,
      }),
    );
  };
  const firstPrice = () => Object.values(app.stores.prices ?? {})[0] ?? 0;
  return { app, callback, select, firstPrice };
}

it('selects an open store without a question, and has it again after a restart', async () => {
  const { app, callback, select } = await start({ storeNumber: null });
  expect(app.stores).toMatchObject({ noStoreSelected: true, prices: null, store: { number: null } });
  await act(() => app.order.selectServiceMode('TAKEOUT'));
  await select(KING);
  expect(callback).toHaveBeenCalledTimes(1);
  expect(WebLocalStorage.getItem(StorageKeys.LAST_TIME_STORE_UPDATED)).toEqual(expect.any(Number));

  await app.unmount();
  const again = await start({ storeNumber: null });
  expect(again.app.stores).toMatchObject({
    isStoreOpenAndAvailable: true,
    email: 'restaurant101001@kelmdallowby.example',
  });
  await waitFor(() => expect(again.firstPrice()).toBeGreaterThan(0));
});

it('reads a store anew that was chosen long ago, and leaves one alone that was chosen meanwhile', async () => {
  const { app } = await start();
  const { store } = app.stores;
  const restartWithOldRecord = async () => {
    WebLocalStorage.setItem(StorageKeys.STORE, { store: { ...store, driveThruHours: {}, name: 'Old name' } });
    WebLocalStorage.setItem(StorageKeys.LAST_TIME_STORE_UPDATED, 1);
    return start({ storeNumber: null });
  };
  await app.unmount();
  const again = await restartWithOldRecord();
  await waitFor(() => expect(again.app.stores.store).toMatchObject({ name: 'King & Portland' }));
  expect(again.app.stores.serviceModeStatus.DRIVE_THRU).toMatchObject({ available: true, open: true });

  await again.app.unmount();
  const letGo = await servers.hold({ operation: 'GetRestaurant' });
  const third = await restartWithOldRecord();
  await act(() => third.app.stores.setStore({ _id: 'another' }));
  await act(letGo);
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(third.app.stores.store).toEqual({ _id: 'another' });
});

it('reads a store anew that was chosen long ago once the phone is online again', async () => {
  const { app } = await start();
  const { store } = app.stores;
  await app.unmount();
  WebLocalStorage.setItem(StorageKeys.STORE, { store: { ...store, name: 'Old name' } });
  WebLocalStorage.setItem(StorageKeys.LAST_TIME_STORE_UPDATED, 1);
  await servers.control('failure', { operation: 'GetRestaurant', code: 'INTERNAL_SERVER_ERROR' });

  const again = await start({ storeNumber: null, Around: PhoneLine });
  await waitFor(() => expect(again.app.sent('GetRestaurant')).toHaveLength(1));
  await act(() => connected.set(false));
  expect(again.app.stores.store.name).toBe('Old name');
  await act(() => connected.set(true));
  await waitFor(() => expect(again.app.stores.store.name).toBe('King & Portland'));
});

it('lets a store go that has closed for good, but not one whose server fails', async () => {
  const { app } = await start();
  const { store } = app.stores;
  await app.unmount();
  const restartWith = (change: object) => {
    WebLocalStorage.setItem(StorageKeys.STORE, { store: { ...store, ...change } });
    WebLocalStorage.setItem(StorageKeys.LAST_TIME_STORE_UPDATED, 1);
    return start({ storeNumber: null });
  };
  await servers.control('failure', { operation: 'GetRestaurant', code: 'INTERNAL_SERVER_ERROR' });
  const again = await restartWith({});
  await waitFor(() => expect(again.app.sent('GetRestaurant')).toHaveLength(1));
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(again.app.stores.store.number).toBe(KING);
  await again.app.unmount();

  const third = await restartWith({ _id: 'restaurant-109999', number: '109999' });
  await waitFor(() => expect(third.app.stores.noStoreSelected).toBe(true));
});

it('says why a store is refused, and keeps the selection', async () => {
  const { app, callback, select } = await start();
  await select(NEVER_OPEN);
  await screen.findByText('This restaurant is closed');
  await userEvent.press(screen.getByTestId('dialog-confirm-btn'));

  await servers.control('store', { number: AIRPORT, offline: true });
  await select(AIRPORT);
  await screen.findByText('Mobile ordering is unavailable');

  const sanityStore = await findStore(servers, UNION_STATION);
  const offline = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('No connection'));
  const selection = { sanityStore, hasCartItems: false, unavailableCartEntries: [], callback };
  await expect(app.stores.selectStore(selection)).rejects.toThrow();
  offline.mockRestore();
  expect(app.stores.store.number).toBe(KING);
  expect(callback).not.toHaveBeenCalled();
});

it('asks once a run before a cart moves, and each time that the offer does not fit', async () => {
  const { app, callback, select } = await start();
  await select(AIRPORT, { hasCartItems: true });
  await userEvent.press(await screen.findByText('Keep my restaurant'));
  expect(app.stores.store.number).toBe(KING);

  await select(AIRPORT, { hasCartItems: true });
  expect(app.stores.store.number).toBe(AIRPORT);

  const selectedOffer = {
    ruleSet: [{ ruleSetType: 'cart-property', key: 'serviceMode', operator: '=', value: 'DELIVERY' }],
  } as StoreSelection['selectedOffer'];
  await select(UNION_STATION, { hasCartItems: true, selectedOffer });
  await screen.findByText('Your offer isn’t valid with this service (Pickup).');
  await userEvent.press(screen.getByTestId('dialog-confirm-btn'));
  expect(app.stores.store.number).toBe(UNION_STATION);
  expect(callback).toHaveBeenCalledTimes(2);
});

it('leaves a change that costs lines of the cart to the dialog that lists them', async () => {
  const { app } = await start();
  const line = await app.addToCart('item-maple-dip');
  const sanityStore = await findStore(servers, AIRPORT);
  await act(() =>
    app.stores.selectStore({ sanityStore, hasCartItems: true, unavailableCartEntries: [line] }),
  );
  expect(app.stores).toMatchObject({
    store: { number: KING },
    onConfirmStoreChangeParams: { newStore: { number: AIRPORT }, unavailableCartEntries: [line] },
  });
});

it.each([
  [true, 'PlusData'],
  [false, 'posData'],
])('never sells at the prices of another store or mode (gateway: %s)', async (isOn, operation) => {
  const { app, select, firstPrice } = await start({
    flags: { [LaunchDarklyFlag.ENABLE_MENU_SERVICE_PLUS]: isOn },
  });
  const forPickup = firstPrice();
  expect(Object.keys(app.stores.prices ?? {}).join()).not.toContain('plu_');

  await act(() => app.order.selectServiceMode('DELIVERY'));
  expect(firstPrice()).not.toBe(forPickup);
  await waitFor(() => expect(firstPrice()).toBeGreaterThan(forPickup));

  await servers.control('failure', { operation, code: 'INTERNAL_SERVER_ERROR' });
  await select(AIRPORT);
  await waitFor(() =>
    expect(app.stores).toMatchObject({ pricesError: true, pricesLoading: false, prices: null }),
  );
  // The app asks again by itself.
  await waitFor(() => expect(app.stores.pricesError).toBe(false));
  expect(firstPrice()).toBeGreaterThan(forPickup);
});

it('has no prices, and says so, at a store whose price list is missing', async () => {
  await servers.control('edit', { id: `store-${AIRPORT}-prices`, changes: null });
  const { app, select } = await start({ flags: { [LaunchDarklyFlag.ENABLE_MENU_SERVICE_PLUS]: false } });
  await select(AIRPORT);
  await waitFor(() =>
    expect(app.stores).toMatchObject({ pricesError: true, pricesLoading: false, prices: null }),
  );
});

it('fetches a store afresh, and drops the selection when it takes no orders', async () => {
  const { app } = await start({ screens: { [routes.storeLocator]: () => null } });
  expect(await app.stores.fetchStore(KING)).toMatchObject({
    available: true,
    restaurantPosData: { _id: 'store-101001-prices' },
  });
  expect(await app.stores.isRestaurantAvailable(app.stores.store)).toBe(true);
  const closedForGood = { ...app.stores.store, number: '109999' };
  expect(await app.stores.isRestaurantAvailable(closedForGood)).toBe(false);
  await servers.control('failure', { operation: 'GetRestaurant', status: 500 });
  expect(await app.stores.isRestaurantAvailable(app.stores.store)).toBeUndefined();

  await servers.control('store', { number: AIRPORT, offline: true });
  await act(() => app.stores.fetchStore(AIRPORT));
  expect(app.stores.store.number).toBe(KING);

  await servers.control('store', { number: KING, offline: true });
  expect(await app.stores.isRestaurantAvailable(app.stores.store)).toBe(false);
  await act(() => app.stores.fetchStore(KING));
  expect(app.stores.noStoreSelected).toBe(true);
  expect(getCurrentPathname()).toBe(routes.storeLocator);
});
