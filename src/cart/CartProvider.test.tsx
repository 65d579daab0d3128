/*
 * Tests how the cart is priced and how it is cleared after an order, with the app's providers
 * running against miniature servers. Each test starts the app, fills the cart through the order
 * context and opens the cart screen, which mounts `CartProvider` and so starts pricing. Results
 * are read from three places: the published cart value, the live contexts on `app`, and the
 * requests that the servers were sent. Servers and storage are shared by the tests, so they are
 * reset before each one.
 */
import { act, waitFor } from '@testing-library/react-native';
import { type PropsWithChildren, useEffect } from 'react';
import { cartLine } from '#tests/cartFixtures';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { SetLoyaltyDonationUpchargeDocument } from '@/api/main/generated/loyaltyCard';
import { CommitOrderDocument, type PriceOrderMutationVariables } from '@/api/main/generated/orders';
import { AppContext, useAppDependencies } from '@/core/container/appContext';
import { cache } from '@/core/container/cache';
import { LaunchDarklyFlag } from '@/core/flags/flagContext';
import { routes } from '@/core/navigation/routes';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { DISCOUNT_OFFER_CART_ID } from '@/loyalty/model/appliedIncentives';
import type { Item } from '@/menu/model/menuObject';
import { getMethodId } from '@/payments/model/paymentMethod';
import type { LoyaltyCard } from '@/scan/model/cardNumber';
import { actions, selectors } from '@/state/store';
import { CartProvider } from './CartProvider';
import { type CartContextValue, useCartContext } from './cartContext';
import { getOrderedIds } from './checkout/model/orderedIds';
import type { CartEntry } from './model/cartEntry';
import type { ServerOrder } from './model/order/serverOrder';
import { buildCommitOrderInput } from './model/pricing/orderInputs';
import { useOrderContext } from './orderContext';

const HOME = {
  addressLine1: '25 Portland Street',
  city: 'Toronto',
  state: 'ON',
  zip: 'M5V 2M9',
  country: 'CAN',
};
/**
 * Counts the draws of `Row` over the whole file, so a test must clear it before it counts.
 */
const drawRow = jest.fn();
const servers = setUpServers();
/**
 * The latest value that the cart context has published. It is set only while `CartReader` is
 * mounted, so a test has to open the cart before it reads this, and it isn't reset between tests.
 */
let cart: CartContextValue;

function CartReader() {
  const value = useCartContext();
  // Without a dependency list the effect runs after every render, which keeps `cart` current for
  // the assertions.
  useEffect(() => {
    cart = value;
  });
  return null;
}

/** Reads the members that a cart row reads, to count how often such a row is redrawn. */
function Row() {
  const { cartEntries, updateQuantity, removeFromCart, editCart, calculateCartTotal } = useOrderContext();
  // `void` keeps the mock's result from being returned to React, which would take it for a cleanup
  // function.
  useEffect(() => void drawRow(cartEntries, updateQuantity, removeFromCart, editCart, calculateCartTotal));
  return null;
}

/**
 * The readers are passed as children, so a state change inside `CartProvider` alone doesn't redraw
 * `Row`. It redraws when the order context that it reads changes.
 */
const CartScreen = () => (
  <CartProvider>
    <CartReader />
    <Row />
  </CartProvider>
);

async function startApp(options: Partial<Parameters<typeof renderWithOrdering>[0]> = {}) {
  const app = await renderWithOrdering({ servers, screens: { [routes.cart]: CartScreen }, ...options });
  // Adds to the same object instead of spreading it into a new one, as a copy would hold on to the
  // `order` of that moment while the tests read it again after each change.
  return Object.assign(app, { priceRequests: () => app.sent<PriceOrderMutationVariables>('PriceOrder') });
}

const waitForPrice = () => waitFor(() => expect(cart.priceOrderSuccess).toBe(true));
/**
 * Waits in real time. `act` lets React apply the updates that happen meanwhile, so this is used to
 * show that something does not happen.
 */
const letTimePass = (ms: number) => act(() => new Promise((resolve) => setTimeout(resolve, ms)));

beforeEach(() => resetOrdering(servers));

it('prices the cart when it is shown, and redraws no row for it', async () => {
  const app = await startApp();
  await app.addToCart('item-maple-dip', 2);
  await app.addToCart('picker-latte');
  expect(app.priceRequests()).toEqual([]);

  await app.open(routes.cart);
  // Pricing is under way as soon as the screen is open. The draws up to here are then cleared, so
  // that only those caused by the arriving price would count.
  expect(cart).toMatchObject({ isPricing: true, priceOrderSuccess: false });
  drawRow.mockClear();
  await waitForPrice();

  expect(drawRow).not.toHaveBeenCalled();
  expect(cart.serverOrder.cart?.subTotalCents).toBe(app.order.calculateCartTotal());
  expect(app.priceRequests()).toMatchObject([
    {
      input: {
        storeId: '101001',
        serviceMode: 'TAKEOUT',
        requestedAmountCents: app.order.calculateCartTotal(),
        loyaltyBarcode: expect.stringMatching(/^0463\d+\|MA\|DT:TO/),
      },
    },
  ]);
});

// Each change of the cart withdraws the price at once. The second change comes before the price
// for two units is awaited, and only the price for three, 3 × 179 = 537, may end up published.
it('lets no price count for a cart that has changed since', async () => {
  const app = await startApp();
  const line = await app.addToCart('item-maple-dip');
  await app.open(routes.cart);
  await waitForPrice();

  await act(async () => app.order.updateQuantity(line, 2));
  expect(cart.priceOrderSuccess).toBe(false);
  await act(async () => app.order.updateQuantity(line, 3));
  await waitForPrice();
  expect(cart.serverOrder.cart?.subTotalCents).toBe(3 * 179);
  expect(app.order.cartEntries).toMatchObject([{ quantity: 3, price: 3 * 179 }]);

  // Emptying the cart sends no request, but still clears the old price.
  await act(async () => cart.removeFromCart(line));
  expect(cart).toMatchObject({ priceOrderSuccess: false, isPricing: false });
  // One request for opening the cart and one for each of the two changes of quantity; the removal
  // adds none.
  expect(app.priceRequests()).toHaveLength(3);
});

// An order whose price stays pending is polled with `GetOrder`. Leaving the screen must stop that
// poll and publish nothing.
it('ends the poll quietly when the guest leaves the cart', async () => {
  const app = await startApp();
  await app.addToCart('item-maple-dip');
  // The real function has to be kept before the spy replaces it, or the mock would call itself.
  const send = globalThis.fetch;
  const priceNothing = jest.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
    const answer = await send(...request);
    // Turns a finished price into a pending one, so that the poll can't end by itself. The old
    // response passed as the second argument carries over the status and headers.
    return new Response((await answer.text()).replace('PRICE_SUCCESSFUL', 'PRICE_REQUESTED'), answer);
  });
  await app.open(routes.cart);
  await waitFor(() => expect(app.sent('GetOrder')).toHaveLength(1));
  await app.goBack();
  // Leaves time in which a further poll would show up in the count below.
  await letTimePass(1500);
  priceNothing.mockRestore();
  expect(app.sent('GetOrder')).toHaveLength(1);
  expect(app.order.serverOrder).toEqual({});
});

// The menu first lists the item at 149 while the servers price it at 179, so line and subtotal
// disagree. In the first case the menu is right again before the cart opens and the line becomes
// 179. In the second it goes on listing 149.
it.each([
  ['and shows the new ones', 179],
  ['and once a visit if those are the old ones', 149],
])('reads the prices anew when the lines don’t make up the subtotal, %s', async (_, listed) => {
  const send = globalThis.fetch;
  const listOldPrice = jest.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
    const answer = await send(...request);
    // Only answers to `PlusData` are altered, so the order's own price stays at 179.
    if (!String(request[1]?.body).includes('PlusData')) return answer;
    return new Response((await answer.text()).replaceAll('"price":179', '"price":149'), answer);
  });
  const app = await startApp();
  const line = await app.addToCart('item-maple-dip');
  expect(line.price).toBe(149);
  // Reads made before the cart opens don't count; the test looks for exactly one more.
  const { length } = app.sent('PlusData');
  if (listed === 179) listOldPrice.mockRestore();

  await app.open(routes.cart);
  await waitFor(() => expect(app.sent('PlusData')).toHaveLength(length + 1));
  await waitFor(() => expect(app.order.cartEntries[0].price).toBe(listed));
  await letTimePass(100);
  await waitForPrice();
  // In the second case two units still disagree, at 298 against 358. The count at the end shows
  // that this causes no further reading of the menu in the same visit.
  await act(async () => app.order.updateQuantity(line, 2));
  await waitForPrice();
  listOldPrice.mockRestore();
  expect(cart.serverOrder.cart?.subTotalCents).toBe(2 * 179);
  expect(app.order.cartEntries[0].price).toBe(2 * listed);
  expect(app.sent('PlusData')).toHaveLength(length + 1);
});

// The failure is used up by the first request, so the retry succeeds without any reset. It must
// clear the error as well as publish the price.
it('publishes a failure, and has a price after the next try', async () => {
  const app = await startApp();
  await app.addToCart('item-maple-dip');
  await servers.control('failure', { operation: 'PriceOrder' });
  await app.open(routes.cart);
  await waitFor(() => expect(cart.priceMutationError).toBeDefined());
  expect(cart).toMatchObject({ priceOrderSuccess: false, isPricing: false });

  const priced = await act(() => cart.tryPricing({ customerName: 'CS-Blue van' }));
  expect(priced?.status).toBe('PRICE_SUCCESSFUL');
  expect(cart).toMatchObject({ priceOrderSuccess: true, priceMutationError: undefined });
  expect(app.priceRequests().at(-1)?.input.customerName).toBe('CS-Blue van');
});

/**
 * Puts the test's own `cache` in the app's dependencies, so that the test can read and replace the
 * loyalty card that the app keeps there, and so that the card outlasts an unmount.
 */
const WithPhone = ({ children }: PropsWithChildren) => (
  <AppContext value={{ ...useAppDependencies(), cache }}>{children}</AppContext>
);

// A first run of the app stores the card and a second one prices with it. In the first case the
// kept card is the one that the servers will name; in the other it is swapped for an older one
// between the runs.
it.each([
  ['and not anew if the servers then name the same', undefined],
  ['and anew if the servers then name another', '0463000000000000'],
])('prices with the card on the phone while the cards can’t be read, %s', async (_, older) => {
  const before = await startApp({ Around: WithPhone });
  const readKept = () => cache.get<LoyaltyCard>('loyaltyCard', 'object');
  await waitFor(() => expect(readKept()).toBeDefined());
  const { cardId = '', barcode: named } = readKept() ?? {};
  const variables = { cardId, donationUpcharge: true };
  await act(() => before.client.mutate({ mutation: SetLoyaltyDonationUpchargeDocument, variables }));
  await before.unmount();
  if (older) cache.set('loyaltyCard', { cardId: 'older', barcode: older });

  const cards = { operation: 'GetLoyaltyCards' };
  await servers.control('failure', { ...cards, code: 'INTERNAL_SERVER_ERROR' });
  // Holds back the failing answer, so the first price has to come while the reading of the cards
  // is still open.
  const fail = await servers.hold(cards);
  const app = await startApp({ Around: WithPhone });
  await app.addToCart('item-maple-dip');
  await app.open(routes.cart);
  await waitForPrice();
  await fail();
  // The next reading is held too, so `tryPricing` has to make do with the kept card once more.
  const answer = await servers.hold(cards);
  await letTimePass(100);
  expect(await act(() => cart.tryPricing())).toBeDefined();

  await answer();
  await waitFor(() => expect(readKept()?.barcode).toBe(named));
  await letTimePass(100);
  await waitForPrice();
  // Compares only the part before the first `|`, which is the card's barcode without what is
  // appended for pricing.
  const priced = app.priceRequests().map(({ input }) => input.loyaltyBarcode?.split('|')[0]);
  // Two prices are made before the servers answer. A third follows only if the card they name
  // differs from the kept one.
  expect(priced).toEqual(older ? [older, older, named] : [named, named]);
});

// The check of the offers is held until the price has come, which proves that pricing doesn't wait
// for it when no offer is applied. The answer is then released so that no request is left hanging.
it('prices a cart without an offer though no offer can be checked', async () => {
  const app = await startApp();
  await app.addToCart('item-maple-dip');
  const answer = await servers.hold({ operation: 'EvaluateUserOffers' });
  await app.open(routes.cart);
  await waitForPrice();
  await answer();
});

// Even an explicit try gives undefined and sends nothing, and the cart doesn't stay in its pricing
// state.
it('prices nothing for a guest who is signed out', async () => {
  const app = await startApp({ email: null });
  await app.addToCart('item-maple-dip');
  await app.open(routes.cart);
  expect(await act(() => cart.tryPricing())).toBeUndefined();
  expect(cart.isPricing).toBe(false);
  expect(app.priceRequests()).toEqual([]);
});

// The first try gets no quote, so it counts as a price error and leaves the tip at 0, though the
// order with its failed delivery status is still published. The retry then succeeds.
it('prices a delivery only with a quote, and sets the tip from the new subtotal', async () => {
  const flags = { [LaunchDarklyFlag.TIP_PERCENT_THRESHOLD_CENTS]: 1000 };
  const app = await startApp({ serviceMode: 'DELIVERY', flags });
  const line = await app.addToCart('item-maple-dip', 2);
  await act(async () => app.order.setDeliveryAddress({ ...HOME, shouldSave: true }));
  await servers.control('order', { failure: 'QUOTE_UNAVAILABLE' });
  await app.open(routes.cart);
  await waitFor(() => expect(cart.priceMutationError).toEqual(new Error('PRICE_ERROR')));
  expect(cart.serverOrder.delivery?.status).toBe('QUOTE_UNAVAILABLE');
  expect(app.order.tipAmount).toBe(0);

  await act(() => cart.tryPricing());
  // Two units come to 358 cents, below the threshold of 1000, and the tip is a flat 300.
  expect(app.order.tipAmount).toBe(300);

  await act(async () => app.order.updateQuantity(line, 9));
  await waitForPrice();
  // Nine units come to 1611 cents, above the threshold, so the tip is 18 percent: 289.98, rounded
  // to 290.
  await waitFor(() => expect(app.order.tipAmount).toBe(Math.round(app.order.calculateCartTotal() * 0.18)));
});

it.each(['CATERING_PICKUP', 'CATERING_DELIVERY'] as const)('prices a %s cart', async (serviceMode) => {
  const app = await startApp({ serviceMode });
  await app.addToCart('item-coffee-carafe', 2);
  await app.open(routes.cart);
  await waitForPrice();
});

// The order is committed straight through the client, so that clearing up after it can be tested
// apart from the checkout. Reporting the same order several times must have the effect of one
// report.
it('finishes a committed order once', async () => {
  const logPurchase = jest.fn();
  const app = await startApp({ analytics: { logPurchase } });
  const line = await app.addToCart('item-maple-dip');
  await app.open(routes.cart);
  await waitForPrice();
  const orxOrderId = cart.serverOrder.orxOrderId!;
  const fdAccountId = getMethodId(app.payments.getPrepaidPaymentMethod());
  const input = buildCommitOrderInput({ orxOrderId, order: app.order, fdAccountId });
  await act(() => app.client.mutate({ mutation: CommitOrderDocument, variables: { input } }));
  const order = (await act(() => app.order.query(orxOrderId))) as ServerOrder;
  const balanceOf = () => app.payments.getPrepaidPaymentMethod()?.prepaid?.currentBalance ?? 0;
  // Taken before the order is reported, so that the assertions below measure only what the report
  // changes.
  const [balance, cardReads] = [balanceOf(), app.sent('GetLoyaltyCardDetails').length];
  await act(async () => app.order.setFireOrderIn(90));

  // The second call starts before the first has finished, so the guard against repeats can't wait
  // for the first one's result.
  await act(() => Promise.all([app.order.onCommitSuccess(order), app.order.onCommitSuccess(order)]));

  expect(app.order).toMatchObject({ cartEntries: [], serverOrder: order, fireOrderIn: 0 });
  expect(cart.priceOrderSuccess).toBe(false);
  // One call is logged for the two reports. The delay of 90 seconds is logged as 2 minutes,
  // although it is already back to 0 in the order context.
  expect(logPurchase.mock.calls).toMatchObject([
    [
      [line],
      { number: '101001' },
      'TAKEOUT',
      order,
      { currencyCode: 'CAD', fireOrderInMinutes: 2, activeLoyaltyCard: expect.stringMatching(/^\d{4}$/) },
    ],
  ]);
  expect(balanceOf()).toBe(balance - order.cart.totalCents);
  expect(app.sent('GetLoyaltyCardDetails')).toHaveLength(cardReads + 1);
  expect(app.priceRequests()).toHaveLength(1);

  // A late repeat of the report must not clear a cart that the guest has started since.
  await app.addToCart('item-apple-fritter');
  await act(() => app.order.onCommitSuccess(order));
  expect(app.order.cartEntries).toHaveLength(1);
});

// The second argument of `onCommitSuccess` names what was ordered, by the cart ids of lines or the
// ids of offers. Whatever it doesn't name has to stay in the cart.
it('keeps what the guest has added and chosen since the order was sent', async () => {
  const logPurchase = jest.fn();
  const app = await startApp({ analytics: { logPurchase } });
  const ordered = await app.addToCart('item-maple-dip');
  const added = await app.addToCart('item-apple-fritter');
  // The first offer goes with its ordered line, and the third because its own id is named. The
  // second belongs to a line that stays, and the last was not part of the order, so both are kept.
  const offers = [
    { id: 'ordered', cartId: ordered.cartId },
    { id: 'added', cartId: added.cartId },
    { id: 'ordered too' },
    { id: 'chosen since', cartId: DISCOUNT_OFFER_CART_ID },
  ];
  // The offers load on their own, and the next step needs the first of them.
  await waitFor(() => expect(app.offers.offers).not.toHaveLength(0));
  await act(async () => app.offers.selectOfferById(app.offers.offers[0]._id));
  await act(async () => void app.globalStore.dispatch(actions.loyalty.setAppliedOffers(offers)));
  const order = { orxOrderId: 'placed', cart: { cartEntries: [] } } as unknown as ServerOrder;
  await act(() => app.order.onCommitSuccess(order, [ordered.cartId, 'ordered too']));
  expect(app.order.cartEntries).toEqual([added]);
  expect(selectors.loyalty.selectAppliedOffers(app.globalStore.getState())).toEqual([offers[1], offers[3]]);
  expect(app.offers.selectedOffer).not.toBeNull();
  // Only the ordered line is logged as bought, not the one that stays in the cart.
  expect(logPurchase.mock.calls).toMatchObject([[[ordered], {}, 'TAKEOUT', order, {}]]);
});

// The order that awaits arrival is tied to its lines by their cart ids. Placing another line
// leaves it and the payment details alone; placing its own line clears both.
it('keeps an order that awaits the guest’s arrival, and its payment, until its own lines are ordered', async () => {
  const app = await startApp();
  const awaited = await app.addToCart('item-maple-dip');
  const other = await app.addToCart('item-apple-fritter');
  await act(async () => {
    app.order.setCurbsidePickupOrderId('awaited');
    app.order.setCurbsidePickupCartIds([awaited.cartId]);
    app.payments.storePaymentDetails({ accountIdentifier: 'CASH' });
  });
  const place = (orxOrderId: string, line: CartEntry) =>
    act(() => app.order.onCommitSuccess({ orxOrderId, cart: { cartEntries: [] } } as never, [line.cartId]));
  await place('second', other);
  expect(app.order.curbsidePickupOrderId).toBe('awaited');
  expect(app.payments.paymentDetails).toEqual({ accountIdentifier: 'CASH' });
  await place('third', awaited);
  expect(app.order.curbsidePickupOrderId).toBe('');
  expect(app.payments.paymentDetails).toEqual({});
});

// The only id reported is of a line no longer in the cart. The pickup time, the tip, the server's
// order and the price belong to the present cart and must survive.
it('leaves alone what was chosen for a cart that the order has nothing of', async () => {
  const app = await startApp();
  await app.addToCart('item-maple-dip');
  await app.open(routes.cart);
  await waitForPrice();
  const { orxOrderId } = cart.serverOrder;
  await act(async () => {
    app.order.setFireOrderIn(1800);
    app.order.setTipAmount(300);
  });
  const earlier = { orxOrderId: 'earlier', cart: { cartEntries: [] } } as unknown as ServerOrder;
  await act(() => app.order.onCommitSuccess(earlier, ['removed since']));
  expect(app.order).toMatchObject({ fireOrderIn: 1800, tipAmount: 300, serverOrder: { orxOrderId } });
  expect(cart.priceOrderSuccess).toBe(true);
});

// The ids are taken while the line has two units, and the guest adds a third before the order is
// reported. One unit must remain, at half the price of two.
it('keeps the units that the guest has added to an ordered line since, and what they pay with', async () => {
  const app = await startApp();
  const line = await app.addToCart('item-maple-dip', 2);
  const place = (orxOrderId: string, orderedIds: string[]) =>
    act(() => app.order.onCommitSuccess({ orxOrderId, cart: { cartEntries: [] } } as never, orderedIds));
  const getIds = () => getOrderedIds(app.order.cartEntries, app.globalStore.getState());
  const orderedIds = getIds();
  await act(async () => {
    app.order.updateQuantity(line, 3);
    app.payments.setCheckoutPaymentMethodId('robin-mastercard');
  });
  await place('placed', orderedIds);
  expect(app.order.cartEntries).toMatchObject([{ cartId: line.cartId, quantity: 1, price: line.price! / 2 }]);
  expect(app.payments.checkoutPaymentMethodId).toBe('robin-mastercard');
  // Ids taken anew cover all that is left, so the cart is emptied and the chosen payment method
  // falls back to `robin-visa`.
  await place('placed too', getIds());
  expect(app.payments.checkoutPaymentMethodId).toBe('robin-visa');
});

it('gives a swap’s offer back when its combo is built anew', async () => {
  const app = await startApp();
  const combo = await app.addToCart('combo-coffee-break');
  // `swapOfferItem` is reached through `cart`, which is there only once the cart screen is
  // mounted.
  await app.open(routes.cart);
  const large = (await act(() => app.menu.asyncGetMenuObject('item-house-coffee-large'))).data as Item;
  const appliedOffers = () => app.globalStore.getState().loyalty.offers.appliedOffers;
  await act(async () => cart.swapOfferItem(large, { from: 'house-coffee-medium', offerId: 'bigger' }));
  expect(appliedOffers()).toHaveLength(1);
  // Puts the combo back as it was before the swap. The offer paid for the larger coffee, so it
  // must not stay applied to a combo without it.
  await act(async () => app.order.upsertCart([combo]));
  expect(appliedOffers()).toEqual([]);
});

// One of three small lattes becomes a large one. The line splits into two small ones for 798 and a
// large one for 399, the price of a small one, and the swap is tied to the new line by its cart
// id.
it('swaps an offer’s item into the cart, and sends the offer with the next price', async () => {
  const logEvent = jest.fn();
  const app = await startApp({ analytics: { logEvent } });
  await app.addToCart('item-latte-small', 3);
  await app.open(routes.cart);
  const large = (await act(() => app.menu.asyncGetMenuObject('item-latte-large'))).data as Item;
  const request = {
    from: 'latte-small',
    type: 'UPSIZE',
    offerId: 'upsize',
    offerType: 'GLOBAL',
    cmsId: 'cms',
  };

  await act(async () => cart.swapOfferItem(large, request));

  expect(cart.cartEntries).toMatchObject([
    { _id: 'latte-small', quantity: 2, price: 798 },
    { _id: 'latte-large', quantity: 1, price: 399 },
  ]);
  const { cartId } = cart.cartEntries[1];
  const swap = { cartId, from: 'latte-small', to: 'latte-large', swapType: 'UPSIZE' };
  await waitFor(() =>
    expect(app.priceRequests().at(-1)?.input.appliedOffers).toEqual([
      { id: 'upsize', cartId, type: 'GLOBAL', sanityId: 'cms', swap },
    ]),
  );
  expect(logEvent.mock.calls.filter(([name]) => name === 'Swap Offer Used')).toHaveLength(1);
  // Neither repricing nor an upsert at 499 may lose the swap's price: both end at 399.
  expect(app.order.repriceCartEntries(cart.cartEntries)[1].price).toBe(399);
  await act(async () => app.order.upsertCart([{ ...cart.cartEntries[1], price: 499 }]));
  expect(cart.cartEntries[1]).toMatchObject({ price: 399, url: '/menu/item-latte-large' });

  // Removing the swapped line takes its offer with it, so the offer isn't left applied to nothing.
  await act(async () => cart.removeFromCart({ cartId }));
  expect(selectors.loyalty.selectAppliedOffers(app.globalStore.getState())).toEqual([]);
});

// The subtotal goes through 179, 129, 179 and 179 as the payment changes, so the 50 cents come off
// in just one of the four states.
it('prices an offer for phone wallets by how the guest pays', async () => {
  const app = await startApp();
  await app.addToCart('item-maple-dip');
  const offer = { id: 'engine-phone-wallet', cmsId: 'phone-wallet', cartId: 'discount', isStackable: true };
  await act(async () => app.globalStore.dispatch(actions.loyalty.applyOffer(offer)));
  await app.open(routes.cart);
  const payWith = (id: string) => act(async () => app.payments.setCheckoutPaymentMethodId(id));
  // Waits for the price first, since a change of payment makes the cart price anew and the earlier
  // subtotal could still be there.
  const expectSubtotal = async (cents: number) => {
    await waitForPrice();
    expect(cart.serverOrder.cart?.subTotalCents).toBe(cents);
  };
  // Makes sure that the guest's card is known before the first subtotal is checked. The single
  // request shows that its arrival didn't cause a second price.
  await waitFor(() => expect(app.payments.checkoutPaymentMethod?.credit?.cardType).toBe('VISA'));
  await expectSubtotal(179);
  expect(app.priceRequests()).toHaveLength(1);
  await payWith('');
  await expectSubtotal(129);
  await act(async () => app.payments.setTypedCardType(''));
  await expectSubtotal(179);
  await payWith(getMethodId(app.payments.getPrepaidPaymentMethod()));
  await expectSubtotal(179);
});

// The offer's line is kept apart from the other lines, in storage, together with the selected
// offer. It is written there between two runs of the app, as if it had been left by the earlier
// one.
it('brings the selected offer’s line back after a restart, prices it first, and drops it with the order', async () => {
  const before = await startApp();
  const line = await before.addToCart('item-maple-dip');
  await before.unmount();
  const selectedOfferCartEntry = cartLine('apple-fritter');
  const selectedOffer = { _id: 'fritter-deal', _type: 'offer', option: { _type: 'item' }, offerPrice: 100 };
  WebLocalStorage.setItem(StorageKeys.OFFER, { selectedOffer, selectedOfferCartEntry });

  const app = await startApp();
  expect(app.order.cartPreviewEntries).toEqual([selectedOfferCartEntry, line]);
  await app.open(routes.cart);
  await waitForPrice();
  // The offer's line is sent first and at the offer's price, so the amount is 100 + 179 = 279.
  expect(app.priceRequests()[0].input).toMatchObject({
    cartEntries: [{ type: 'OfferItem', price: 100 }, { type: 'Item' }],
    requestedAmountCents: 279,
  });

  // Without a list of ids the whole cart counts as ordered, the offer's line included. The emptied
  // cart then sends no further price request.
  await act(() => app.order.onCommitSuccess(cart.serverOrder as ServerOrder));
  expect(app.order.isCartEmpty).toBe(true);
  expect(app.priceRequests()).toHaveLength(1);
});

// Each dispatch of `applyReward` pays for one unit. With two of three units paid for, one is left
// at 179.
it('lets a reward pay for no more units than its line has', async () => {
  const app = await startApp({ email: null });
  const line = await app.addToCart('item-maple-dip', 3);
  const { dispatch, getState } = app.globalStore;
  await act(async () => {
    dispatch(
      actions.loyalty.createAvailableLoyaltyRewardsMap([{ id: 'r', rewardBenefitId: 'b', pointCost: 1 }]),
    );
    for (const _unit of [1, 2])
      dispatch(actions.loyalty.applyReward({ cartId: line.cartId, rewardBenefitId: 'b' }));
  });
  expect(app.order.calculateCartTotal()).toBe(179);

  // The line now has fewer units than rewards. The total must stop at 0 and not go below it, and
  // removing the line must leave no reward applied.
  await act(async () => app.order.updateQuantity(line, 1));
  expect(app.order.calculateCartTotal()).toBe(0);
  await act(async () => app.order.removeFromCart(line));
  expect(selectors.loyalty.selectAppliedLoyaltyRewards(getState())).toEqual({});
});
