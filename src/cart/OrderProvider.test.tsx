import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { cartLine } from '#tests/cartFixtures';
import { setUpServers } from '#tests/miniatureServers';
import { getCurrentScreen } from '#tests/renderInNavigator';
import { findStore, renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import * as toasts from '@/core/events/toastChannel';
import { LaunchDarklyFlag } from '@/core/flags/flagContext';
import { IntlProvider } from '@/core/locale/IntlProvider';
import { routes } from '@/core/navigation/routes';
import { runSignOutTasks } from '@/core/storage/signOutTasks';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { InRestaurantRedemptionProvider } from '@/scan/InRestaurantRedemptionProvider';
import { remappedCartForBackEnd } from './model/order/serverForm';
import type { ServerCartEntry } from './model/order/serverOrder';

const HOUR_MS = 3_600_000;
const Blank = () => null;
const servers = setUpServers();

const screens = {
  [routes.cart]: Blank,
  [routes.orders]: Blank,
  [routes.cartAddExtras]: Blank,
  locator: Blank,
};

const startApp = (options: Partial<Parameters<typeof renderWithOrdering>[0]> = {}) =>
  renderWithOrdering({
    servers,
    email: null,
    screens,
    ...options,
  });

const idsOf = (lines: readonly { _id: string }[]) => lines.map(({ _id }) => _id);

const pastOrder = (...lines: Partial<ServerCartEntry>[]) => ({
  orxOrderId: 'past',
  cart: {
    reorderCartEntries: lines.map(
      (line): ServerCartEntry => ({
        lineId: 'old',
        sanityId: '',
        type: 'Item',
        name: 'Old',
        quantity: 1,
        ...line,
      }),
    ),
  },
});

beforeEach(() => resetOrdering(servers));

describe('the lines', () => {
  it('replaces an edited line in its place', async () => {
    const app = await startApp();
    const first = await app.addToCart('item-maple-dip');
    const second = await app.addToCart('item-apple-fritter');
    await act(async () => app.order.editCart(first));
    expect(app.order.getCurrentCartEntry()).toEqual(first);

    await act(async () => app.order.upsertCart([{ ...second, cartId: first.cartId, quantity: 2 }]));
    expect(app.order.cartEntries).toMatchObject([{ cartId: first.cartId, _id: 'apple-fritter' }, second]);
    expect(app.order.cartIdEditing).toBeNull();
  });

  it('asks before it removes a line', async () => {
    const app = await startApp();
    const line = await app.addToCart('item-maple-dip');
    await act(async () => app.order.confirmRemoveFromCart(line));
    expect(screen.getByText(`Remove ${line.name} from your cart?`)).toBeOnTheScreen();
    await userEvent.press(screen.getByTestId('dialog-confirm-btn'));
    expect(app.order.isCartEmpty).toBe(true);
  });

  it('allows a total up to the limit, and says so beyond it', async () => {
    const app = await startApp({ flags: { [LaunchDarklyFlag.CHECKOUT_PRICE_LIMIT]: 358 } });
    const line = await app.addToCart('item-maple-dip', 2);
    expect(app.order).toMatchObject({ cartPriceLimitExceeded: false, canUserCheckout: true });
    await act(async () => app.order.updateQuantity(line, 3));
    expect(app.order).toMatchObject({ cartPriceLimitExceeded: true, canUserCheckout: false });
    expect(screen.getByText(/can come to \$3\.58 at most/)).toBeOnTheScreen();
  });

  it('leaves nothing of the order to the next guest', async () => {
    const app = await startApp();
    await app.addToCart('item-maple-dip');
    await act(async () => app.order.setDeliveryAddress({ addressLine1: '25 Portland Street' }));
    await act(runSignOutTasks);
    expect(app.order.isCartEmpty).toBe(true);
    expect(JSON.stringify(WebLocalStorage.getItem(StorageKeys.ORDER))).not.toMatch(/Portland|maple/);
  });

  it('keeps the order in another language, but not across the border', async () => {
    WebLocalStorage.setItem(StorageKeys.REGION, 'CA');
    const app = await startApp({ Around: IntlProvider });
    await app.addToCart('item-maple-dip');
    await act(async () => app.order.setDeliveryAddress({ addressLine1: '25 Portland Street' }));
    await act(async () => app.locale.setCurrentLocale('fr', 'CA'));
    await waitFor(() => expect(app.locale.language).toBe('fr'));
    expect(app.order.isCartEmpty).toBe(false);

    await act(async () => app.locale.setCurrentLocale('en', 'US'));
    await waitFor(() => expect(app.order.isCartEmpty).toBe(true));
    expect(JSON.stringify(WebLocalStorage.getItem(StorageKeys.ORDER))).not.toMatch(/Portland|maple/);
  });
});

describe('after a restart', () => {
  const hoursAgo = (hours: number) => () => new Date(Date.now() - hours * HOUR_MS).toISOString();
  const never = () => undefined;

  it('damaged entries cost nothing but themselves', async () => {
    const before = await startApp({ email: 'robin@example.com' });
    const line = await before.addToCart('item-maple-dip');
    await before.unmount();
    const saved = WebLocalStorage.getItem<object>(StorageKeys.ORDER);
    WebLocalStorage.setItem(StorageKeys.ORDER, { ...saved, deliveryAddress: null });
    WebLocalStorage.setItem(StorageKeys.OFFER, {
      selectedOffer: { _id: 'deal' },
      selectedOfferCartEntry: 'cut of',
    });
    WebLocalStorage.setItem(StorageKeys.CATERING_ORDERS, '["cut of');
    WebLocalStorage.setItem(StorageKeys.IN_RESTAURANT_REDEMPTION, '{}');

    const app = await startApp({
      email: 'robin@example.com',
      providers: [InRestaurantRedemptionProvider],
    });
    expect(app.order.cartPreviewEntries).toEqual([line]);
    expect(WebLocalStorage.getItem(StorageKeys.IN_RESTAURANT_REDEMPTION)).toBeNull();
    await act(async () => app.order.updateShouldSaveDeliveryAddress(true));
    expect(app.order.deliveryAddress).toEqual({ shouldSave: true });
  });

  it.each([
    ['a recent cart is back', 24, hoursAgo(23), 1],
    ['an older one is emptied', 24, hoursAgo(25), 0],
    ['the hours may be a text', '12', hoursAgo(13), 0],
    ['a cart of unknown age is emptied', 24, never, 0],
    ['without valid hours it stays', 'soon', never, 1],
    ['with an unreadable time it stays', 24, () => 'yesterday', 1],
  ])('%s', async (_, hours, lastUpdate, lineCount) => {
    const before = await startApp();
    await before.addToCart('item-maple-dip');
    await before.unmount();
    WebLocalStorage.setItem(StorageKeys.ORDER_LAST_UPDATE, JSON.stringify(lastUpdate()));

    const app = await startApp({ flags: { [LaunchDarklyFlag.RESET_CART_TIMEOUT_HRS]: hours } });
    expect(app.order.cartEntries).toHaveLength(lineCount);
  });

  it('the pickup time is still the chosen one', async () => {
    const before = await startApp();
    await act(async () => before.order.setFireOrderIn(600));
    await before.unmount();
    expect((await startApp()).order.fireOrderIn).toBe(600);
  });

  it('the cart is emptied when its time runs out', async () => {
    const app = await startApp({ flags: { [LaunchDarklyFlag.RESET_CART_TIMEOUT_HRS]: 3000 / HOUR_MS } });
    await app.addToCart('item-maple-dip');
    await app.unmount();
    const again = await startApp({ flags: { [LaunchDarklyFlag.RESET_CART_TIMEOUT_HRS]: 3000 / HOUR_MS } });
    await waitFor(() => expect(again.order.isCartEmpty).toBe(true));
    expect(WebLocalStorage.getItem(StorageKeys.ORDER_LAST_UPDATE)).toBeNull();
  });

  it.each([
    [1, 1],
    [2, 0],
  ])('lines built under cart version 1 meet version %i: %i stay', async (version, lineCount) => {
    const before = await startApp({ flags: { [LaunchDarklyFlag.CART_VERSION]: 1 } });
    await before.addToCart('item-maple-dip');
    await before.unmount();
    const app = await startApp({ flags: { [LaunchDarklyFlag.CART_VERSION]: version } });
    expect(app.order.cartEntries).toHaveLength(lineCount);
  });
});

describe('switching the store', () => {
  it('removes what the new store can’t sell once the guest agrees, and goes on afterwards', async () => {
    const app = await startApp();
    await app.addToCart('item-maple-dip');
    await app.addToCart('item-tomato-soup');
    const linesAtCallback: string[][] = [];
    const callback = () =>
      void linesAtCallback.push(idsOf(app.globalStore.getState().ordering.cart.cartEntries));

    await act(async () => app.order.selectStore(await findStore(servers, '101003'), callback));
    const question = app.stores.onConfirmStoreChangeParams;
    expect(idsOf(question?.unavailableCartEntries ?? [])).toEqual(['tomato-soup']);
    expect(app.order.cartEntries).toHaveLength(2);
    expect(linesAtCallback).toEqual([]);

    await act(() => app.stores.onConfirmStoreChange(question));
    expect(app.stores.store.number).toBe('101003');
    expect(linesAtCallback).toEqual([['maple-dip']]);
  });

  it('takes on the prices of the new store, premium choices included', async () => {
    const app = await startApp();
    const combo = await app.addToCart('combo-club-combo', 2);
    const drinks = combo.children.find(({ _id }) => _id === 'club-combo-drink')!;
    const latte = await app.addToCart('item-latte-medium');
    const premium = { ...drinks, children: [{ ...latte, cartId: 'in-combo', price: 200 }] };
    const children = combo.children.map((child) => (child === drinks ? premium : child));
    await act(async () => app.order.updateCartEntry({ ...combo, children }));
    expect(app.order.calculateCartTotal()).toBe(2 * (1249 + 200) + 459);

    const airport = { ...(await findStore(servers, '101004')), available: true };
    await act(() => app.stores.onConfirmStoreChange({ newStore: airport }));
    await waitFor(() => expect(app.order.cartEntries[1].price).toBeGreaterThan(459));

    await app.signIn();
    await app.open(routes.cart);
    await act(() => app.order.price());
    expect(app.order.serverOrder.cart?.subTotalCents).toBe(app.order.calculateCartTotal());
  });

  it('leaves the cart alone when the prices can’t be loaded', async () => {
    const app = await startApp();
    await app.addToCart('item-tomato-soup');
    const store = await findStore(servers, '101003');
    await servers.control('failure', { times: 9 });
    await act(() => expect(app.order.selectStore(store)).rejects.toBeDefined());
    expect(app.order.fetchingPosData).toBe(false);
    expect(app.order.cartEntries).toHaveLength(1);
  });

  it('lists a line that the menu has lost, until it is removed', async () => {
    const app = await startApp();
    const line = await app.addToCart('item-maple-dip');
    await act(async () => app.order.addItemToCart({ ...line, cartId: 'gone', _id: 'pumpkin-dip' }));
    await waitFor(() => expect(idsOf(app.order.unavailableCartEntries)).toEqual(['pumpkin-dip']));
    expect(app.order.canUserCheckout).toBe(false);
    await act(async () => app.order.removeFromCart({ cartId: 'gone' }));
    expect(app.order).toMatchObject({ unavailableCartEntries: [], canUserCheckout: true });
  });

  it('lists the selected offer’s item when the store has run out of it, and drops it with the offer', async () => {
    const selectedOffer = { _id: 'soup-deal', _type: 'offer', option: { _type: 'item' }, offerPrice: 100 };
    const selectedOfferCartEntry = cartLine('tomato-soup');
    WebLocalStorage.setItem(StorageKeys.OFFER, { selectedOffer, selectedOfferCartEntry });
    const app = await startApp({ storeNumber: '101003', email: undefined });
    const doughnut = await app.addToCart('item-maple-dip');
    await app.open(routes.cart);
    await act(() => app.order.price());
    expect(idsOf(app.order.unavailableCartEntries)).toEqual(['tomato-soup']);
    await act(async () => app.order.removeAllFromCart(app.order.unavailableCartEntries));
    expect(app.order).toMatchObject({ unavailableCartEntries: [], cartPreviewEntries: [doughnut] });
  });
});

describe('ordering again', () => {
  it.each([
    ['all is sold', [], [], routes.cart],
    ['a line is sold out', [{ sanityId: 'tomato-soup' }], ['tomato-soup'], routes.orders],
    ['there were extras', [{ sanityId: 'napkins', isExtra: true }], [], routes.cartAddExtras],
  ])('when %s', async (_, others, unavailable, route) => {
    const app = await startApp({ storeNumber: '101003' });
    const order = pastOrder({ sanityId: 'maple-dip', quantity: 2 }, ...others);
    await act(() => app.order.reorder.handleReorder(order));
    expect(app.order.cartEntries).toMatchObject([
      { _id: 'maple-dip', quantity: 2, price: 358, reorder: true },
    ]);
    expect(idsOf(app.order.unavailableCartEntries)).toEqual(unavailable);
    expect(getCurrentScreen()).toBe(route);
  });

  it('brings back the choices inside a line, at today’s prices', async () => {
    const app = await startApp();
    const combo = await app.addToCart('combo-club-combo');
    await act(async () => app.order.emptyCart());
    const oat = { lineId: 'm', sanityId: 'milk-oat', type: 'ItemOptionModifier', quantity: 1 } as const;
    const milk: ServerCartEntry = {
      lineId: 'o',
      sanityId: 'milk',
      type: 'ItemOption',
      quantity: 1,
      children: [oat],
    };
    const order = pastOrder(...remappedCartForBackEnd([combo]), {
      sanityId: 'latte-medium',
      children: [milk],
    });
    await act(() => app.order.reorder.handleReorder(order));
    const [again, latte] = app.order.cartEntries;
    expect(idsOf(again.children)).toEqual(idsOf(combo.children));
    expect(latte.children.find(({ _id }) => _id === 'milk')?.children).toMatchObject([{ _id: 'milk-oat' }]);
    expect(app.order.calculateCartTotal()).toBeGreaterThan(1249 + 459);
  });

  it('adds nothing when the menu fails, and can be tried again', async () => {
    const app = await startApp();
    await servers.control('failure', { operation: 'GetCombo', code: 'INTERNAL_SERVER_ERROR' });
    const order = pastOrder({ sanityId: 'maple-dip' }, { sanityId: 'club-combo', type: 'Combo' });
    await act(() => expect(app.order.reorder.handleReorder(order)).rejects.toBeDefined());
    expect(app.order).toMatchObject({ cartEntries: [], reorder: { reordering: false } });
    await act(() => app.order.reorder.handleReorder(order));
    expect(app.order.cartEntries).toHaveLength(2);
  });

  it('asks again for prices that could not be loaded, and calls nothing unavailable without them', async () => {
    const app = await startApp();
    await servers.control('failure', { operation: 'PlusData', code: 'INTERNAL_SERVER_ERROR', times: 99 });
    await act(() => app.order.selectServiceMode('DELIVERY'));
    await waitFor(() => expect(app.stores.pricesError).toBe(true));
    const order = pastOrder({ sanityId: 'maple-dip' });

    await act(() => expect(app.order.reorder.handleReorder(order)).rejects.toThrow('prices'));
    expect(app.order).toMatchObject({ cartEntries: [], unavailableCartEntries: [] });
    await servers.control('reset', {});
    await act(() => app.order.reorder.handleReorder(order));
    expect(app.order).toMatchObject({ cartEntries: [{ _id: 'maple-dip' }], unavailableCartEntries: [] });
  });

  it('adds nothing for a guest who has signed out meanwhile', async () => {
    const app = await startApp();
    const letGo = await servers.hold({ operation: 'GetItem' });
    const reorder = app.order.reorder.handleReorder(pastOrder({ sanityId: 'maple-dip' }));
    await act(async () => runSignOutTasks());
    await letGo();
    await act(() => reorder);
    expect(app.order.cartEntries).toEqual([]);
  });

  it('tells a guest who has gone on that the items are in the cart, and leaves them there', async () => {
    const announceToast = jest.spyOn(toasts, 'announceToast');
    const app = await startApp();
    const letGo = await servers.hold({ operation: 'GetItem' });
    const reorder = app.order.reorder.handleReorder(pastOrder({ sanityId: 'maple-dip' }));
    await app.open('locator');
    await letGo();
    await act(() => reorder);
    expect([getCurrentScreen(), app.order.cartEntries.length]).toEqual(['locator', 1]);
    expect(announceToast).toHaveBeenCalledWith({
      variant: 'success',
      text: 'Maple Dip Doughnut was added to your cart',
    });
  });

  it('waits for the guest to choose a store', async () => {
    const app = await startApp({ storeNumber: null });
    await act(async () => app.order.reorder.setPendingReorder(pastOrder({ sanityId: 'maple-dip' })));
    await app.open('locator');
    const goOn = async () => {
      await app.order.selectServiceMode('TAKEOUT');
      app.order.reorder.setShouldHandleReorder(true);
    };
    await act(async () => app.order.selectStore(await findStore(servers, '101001'), goOn, 'TAKEOUT'));
    await waitFor(() => expect(getCurrentScreen()).toBe(routes.cart));
    expect(app.order).toMatchObject({ cartEntries: [{ price: 179 }], reorder: { pendingReorder: null } });
  });
});
