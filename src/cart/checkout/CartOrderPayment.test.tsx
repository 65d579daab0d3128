/*
 * Drives the payment page and the store confirmation in a rendered app that talks to small local
 * servers, and checks both what the guest reads and which requests left the app. A typical test
 * fills the cart, opens the cart route, bends a server's answer with `control` or `hold`, and
 * presses the button. The order of these steps matters: the cart is filled before the page mounts,
 * and an answer has to be bent before the request that it is meant for. The servers, the settings,
 * `link` and `cache` are shared at module level, and `beforeEach` resets the ordering state and
 * the card vault's address. Tests that expect no charge look at the requests sent, since a message
 * on the screen alone wouldn't prove it.
 */
import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { act, screen, userEvent, waitFor, within } from '@testing-library/react-native';
import { type PropsWithChildren, useEffect } from 'react';
import { Text } from 'react-native';
import { findEnabled } from '#tests/findEnabled';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { typeCard } from '#tests/typeCard';
import { PaymentPreferencesDocument, StoredPaymentMethodsDocument } from '@/api/gateway/generated/payments';
import {
  CommitOrderDocument,
  type CommitOrderMutationVariables,
  GetOrderDocument,
  type PriceOrderMutationVariables,
} from '@/api/main/generated/orders';
import { DeleteAccountDocument } from '@/api/main/generated/paymentAccounts';
import { UpdateMeDocument } from '@/api/main/generated/user';
import { settings } from '@/core/config/settings';
import { LaunchDarklyFlag } from '@/core/flags/flagContext';
import { navigationRef } from '@/core/navigation/navigationRef';
import { routes } from '@/core/navigation/routes';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import OrderConfirmation from '@/orders/screens/confirmation/OrderConfirmation';
import { useStoreOrderStatus } from '@/orders/status/useOrderStatus';
import { testCardPaymentState } from '@/payments/model/cards/cardForm';
import { noPayments, PaymentContext, type PaymentContextValue } from '@/payments/paymentContext';
import { actions } from '@/state/store';
import { CartProvider } from '../CartProvider';
import { Cart } from '../screens/Cart';
import { CartOrderPayment } from './CartOrderPayment';
import { StoreConfirmationModal } from './StoreConfirmationModal';

const servers = setUpServers();

/**
 * The cart's context is empty outside `CartProvider`, so a page that is mounted by itself brings
 * the provider along.
 */
const PaymentScreen = () => (
  <CartProvider>
    <CartOrderPayment />
  </CartProvider>
);

/**
 * Mounts the confirmation without the payment page behind it, so that a press on its button is the
 * first and sole step of the order.
 */
const ConfirmationScreen = () => (
  <CartProvider>
    <StoreConfirmationModal />
  </CartProvider>
);

/**
 * The options are spread last and replace the defaults whole. A test that passes `screens` has to
 * name the cart route again, or there is no payment page to open.
 */
async function openPayment(options: Partial<Parameters<typeof renderWithOrdering>[0]> = {}) {
  const app = await renderWithOrdering({ servers, screens: { [routes.cart]: PaymentScreen }, ...options });
  await app.addToCart('item-maple-dip');
  await app.open(routes.cart);
  return app;
}

/**
 * Waits for a total before it looks for the button, so the press falls on an order that has a
 * price on screen. It doesn't suit a state in which the total is hidden.
 */
async function pressPlaceOrder() {
  await screen.findByTestId('grand-total');
  await userEvent.press(await findEnabled(() => screen.findByTestId('place-order')));
}

/**
 * Makes a provider that puts fixed payment values over `noPayments`, so a test names just the
 * members it cares about and the rest keep their empty defaults.
 */
const withPayments =
  (payments: Partial<PaymentContextValue>) =>
  ({ children }: PropsWithChildren) => (
    <PaymentContext.Provider value={{ ...noPayments, ...payments }}>{children}</PaymentContext.Provider>
  );

beforeEach(async () => {
  await resetOrdering(servers);
  // This replaces the whole `urls` object and doesn't merge into it. A test that needs a further
  // address has to add it here.
  settings.config.urls = { firstData: `${servers.addresses.services}/card-vault` };
});

// Pairs the two ways in which a tip must not count: a takeout order with the tip field not hidden
// by the flag, and a delivery whose tip is hidden by it.
it.each([
  ['TAKEOUT', false],
  ['DELIVERY', true],
] as const)('adds no left-over tip to a %s order, tips hidden: %s', async (serviceMode, hidesTip) => {
  const flags = {
    [LaunchDarklyFlag.HIDE_TIP_AMOUNT_CHECKOUT]: hidesTip,
    [LaunchDarklyFlag.ENABLE_STORE_CONFIRMATION_MODAL]: false,
  };
  const screens = { [routes.cart]: PaymentScreen, [routes.orderConfirmation]: () => null };
  const app = await renderWithOrdering({ servers, screens, serviceMode, flags });
  await app.addToCart('item-maple-dip');
  // The tip is put into the order's state before the page opens, as if left from earlier. If it
  // leaked into an order of $2.02, the page would show $5.02.
  await act(async () => {
    app.order.setDeliveryAddress({ addressLine1: '25 Portland Street', city: 'Toronto', zip: 'M5V 2M9' });
    app.order.setTipAmount(300);
  });
  await app.open(routes.cart);
  await screen.findByTestId('grand-total');
  // Read after the total is on screen, when the price has arrived. Had it not, the fallback of 0
  // would make the next line expect $0.00 and fail.
  const pricedCents = app.order.serverOrder.cart?.totalCents ?? 0;
  expect(screen.getByTestId('grand-total')).toHaveTextContent(`$${(pricedCents / 100).toFixed(2)}`);

  await pressPlaceOrder();
  await waitFor(() => expect(app.order.isCartEmpty).toBe(true));
  // Runs after the refresh that follows every order.
  await act(() => app.payments.getPaymentMethods());
  // The amount on the page and the amount of the placed order are separate results, so the total
  // is compared again once the order is through.
  expect(app.order.serverOrder.cart?.totalCents).toBe(pricedCents);
});

it('finishes an order though the list of earlier ones can’t be read', async () => {
  const app = await openPayment({
    screens: { [routes.cart]: PaymentScreen, [routes.orderConfirmation]: () => null },
    flags: { [LaunchDarklyFlag.ENABLE_STORE_CONFIRMATION_MODAL]: false },
  });
  // Held from here until `answer()` is called. The cart can empty in between only if finishing an
  // order doesn't wait for this list.
  const answer = await servers.hold({ operation: 'GetUserOrders' });
  await pressPlaceOrder();
  // An unanswered commit would be looked up after 30 s.
  await waitFor(() => expect(app.order.isCartEmpty).toBe(true), { timeout: 28_000 });
  await answer();
  await act(() => app.payments.getPaymentMethods());
});

it('keeps the payment of a cash order for its check-in when another order is placed', async () => {
  const app = await openPayment({
    screens: { [routes.cart]: PaymentScreen, [routes.orderConfirmation]: () => null },
    flags: { [LaunchDarklyFlag.ENABLE_STORE_CONFIRMATION_MODAL]: false },
  });
  // Sets up what an earlier cash order leaves behind: its id, still awaiting the guest's arrival,
  // and how it is to be paid. The order placed next must not wipe these details, which the
  // check-in still needs.
  await act(async () => {
    app.order.setCurbsidePickupOrderId('awaited');
    app.payments.storePaymentDetails({ accountIdentifier: 'CASH' });
  });
  await pressPlaceOrder();
  await waitFor(() => expect(app.order.isCartEmpty).toBe(true));
  expect(app.payments.paymentDetails).toEqual({ accountIdentifier: 'CASH' });
  await act(() => app.payments.getPaymentMethods());
});

/**
 * Places a delivery order that the server will refuse with the given code. It returns as soon as
 * the commit is sent, not when it is answered, so that the caller can still act before the refusal
 * arrives.
 */
async function orderDelivery(refusal: string) {
  const app = await openPayment({
    serviceMode: 'DELIVERY',
    flags: { [LaunchDarklyFlag.ENABLE_STORE_CONFIRMATION_MODAL]: false },
  });
  await act(async () =>
    app.order.setDeliveryAddress({ addressLine1: '25 Portland Street', city: 'Toronto', zip: 'M5V 2M9' }),
  );
  // Without a tip above zero, the test about a tip being mistaken for a changed amount would pass
  // without testing anything.
  await waitFor(() => expect(app.order.tipAmount).toBeGreaterThan(0));
  await servers.control('failure', { operation: 'CommitOrder', code: refusal });
  // These 300 ms are the time in which a test can leave the payment page while the commit is still
  // under way.
  await servers.control('delay', { operation: 'CommitOrder', ms: 300 });
  await pressPlaceOrder();
  await waitFor(() => expect(app.sent('CommitOrder')).toHaveLength(1));
  return app;
}

it('doesn’t take the tip for a change of the amount when a delivery is refused', async () => {
  await orderDelivery('BAD_USER_INPUT');
  expect(await screen.findByText(/We couldn’t place your order/)).toBeOnTheScreen();
});

it.each([
  ['the card was declined', 'PAYMENTS_DECLINED_ERROR', /^Your payment was declined/],
  // The question whether to order again has no answers there.
  ['a recent order holds this one up', 'COMMIT_ORDER_COOLING_PERIOD', /^We couldn’t place your order/],
])('tells a guest who has left the payment page that %s, and leads back', async (_, refusal, message) => {
  const app = await orderDelivery(refusal);
  // The guest leaves before the delayed refusal comes in, so the message has to be shown by
  // something that outlives the payment page.
  await app.goBack();
  expect(await screen.findByText(message)).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: 'Back to my cart' }));
  expect(navigationRef.getCurrentRoute()?.name).toBe(routes.cart);
  expect(screen.queryByText(message)).toBeNull();
});

it('orders although the entry about an order that was sent before is damaged', async () => {
  // Stored before the app is rendered, so that it is found from the start. It holds a time and
  // nothing about the order itself, and code that reads further fields from it must cope with
  // that.
  WebLocalStorage.setItem(StorageKeys.SENT_ORDER, { sentAt: Date.now() });
  const app = await openPayment({
    screens: { [routes.cart]: PaymentScreen, [routes.orderConfirmation]: () => null },
    flags: { [LaunchDarklyFlag.ENABLE_STORE_CONFIRMATION_MODAL]: false },
  });
  await pressPlaceOrder();
  await waitFor(() => expect(app.order.isCartEmpty).toBe(true));
  await act(() => app.payments.getPaymentMethods());
});

it('no longer says that an order’s outcome is unknown once the order turns up', async () => {
  const app = await openPayment({
    screens: { [routes.cart]: PaymentScreen, [routes.orderConfirmation]: () => null },
    flags: { [LaunchDarklyFlag.ENABLE_STORE_CONFIRMATION_MODAL]: false },
  });
  const send = globalThis.fetch;
  // Fails just the commit and passes other requests on to the real `fetch`, so pricing and the
  // later search for the order still work. A request without a body turns into the text
  // "undefined" and passes as well.
  const connection = jest.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
    if (String(request[1]?.body).includes('"CommitOrder"')) throw new TypeError('Network request failed');
    return send(...request);
  });
  await pressPlaceOrder();
  await waitFor(() => expect(app.sent('CommitOrder')).toHaveLength(1));
  await app.goBack();
  const unknown = /can’t tell yet whether your order/;
  await screen.findByText(unknown, {}, { timeout: 10_000 });

  // The connection has to be back before the commit is repeated by hand, or that request would
  // fail too. Sending the same variables leaves the server as if the first commit had reached it,
  // and the app must then find the order by itself.
  connection.mockRestore();
  const [variables] = app.sent<CommitOrderMutationVariables>('CommitOrder');
  await act(() => app.client.mutate({ mutation: CommitOrderDocument, variables }));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(routes.orderConfirmation), {
    timeout: 10_000,
  });
  expect(screen.queryByText(unknown)).toBeNull();
  await waitFor(() => expect(app.order.isCartEmpty).toBe(true));
  await act(() => app.payments.getPaymentMethods());
});

/** The KelmCard holds too little for so many, so that the order begins with a reload. */
async function orderWithReload({ flags = {}, ...options }: Partial<Parameters<typeof openPayment>[0]> = {}) {
  // Renders the app itself because `openPayment` adds a single item. The flags are merged here, so
  // a caller's flags are added to the one that turns the confirmation off.
  const app = await renderWithOrdering({
    servers,
    screens: { [routes.cart]: PaymentScreen, [routes.orderConfirmation]: OrderConfirmation },
    flags: { [LaunchDarklyFlag.ENABLE_STORE_CONFIRMATION_MODAL]: false, ...flags },
    ...options,
  });
  await app.addToCart('item-maple-dip', 20);
  await app.open(routes.cart);
  await screen.findByTestId('grand-total');
  await act(async () => app.payments.setCheckoutPaymentMethodId('robin-kelm-card'));
  // In the newer layer the test also picks the KelmCard on the page, as a guest would; setting the
  // id above isn't relied on there.
  if (flags[LaunchDarklyFlag.ENABLE_NEW_PAYMENTS_FRONTEND]) {
    await userEvent.press(await screen.findByTestId('display-toggle-payment-method'));
    await userEvent.press(screen.getByRole('radio', { name: /KelmCard/ }));
  }
  // Makes sure that the button offers a reload before it is pressed. Otherwise the test might
  // place a plain order and prove nothing about the money loaded.
  await waitFor(() => expect(screen.getByTestId('place-order')).toHaveTextContent(/^Reload/));
  await pressPlaceOrder();
  return app;
}
const WITHOUT_KELM_CARDS = '101004';
const reloaded = /money for this order is on your KelmCard/;

it.each([false, true])(
  'says where the money is when the store refuses the KelmCard that was just reloaded, newer layer: %s',
  async (isNewer) => {
    await orderWithReload({
      storeNumber: WITHOUT_KELM_CARDS,
      flags: { [LaunchDarklyFlag.ENABLE_NEW_PAYMENTS_FRONTEND]: isNewer },
    });
    expect(await screen.findByText(reloaded)).toBeOnTheScreen();
  },
);

it('says the same on the page of an order that the store refuses later', async () => {
  // The order is accepted first and refused afterwards, so the refusal is met on the confirmation
  // page. That is why the helper mounts the real `OrderConfirmation` and not an empty screen.
  await servers.control('order', { failure: 'INSERT_ERROR', isLate: true });
  await orderWithReload();
  expect(await screen.findByTestId('cart-error', {}, { timeout: 10_000 })).toHaveTextContent(reloaded);
});

/**
 * The screens are registered before the order exists, and its token comes only with the e-mail.
 * The page therefore reads this object when it renders. Changing the object renders nothing, so it
 * has to be filled before the page is opened.
 */
const link = { storeOrderJwt: '' };
const StorePage = () => <Text>{useStoreOrderStatus(link).serverOrder?.status}</Text>;

let cache: ApolloCache;
/**
 * Takes the cache from the client that the rendered tree uses, so that what a test writes there
 * reaches the components that watch it.
 */
function CacheReader({ children }: PropsWithChildren) {
  const client = useApolloClient();
  useEffect(() => {
    cache = client.cache;
  }, [client]);
  return children;
}

it('places a catering order, which its store reads by the link in its e-mail, and tells of its answer', async () => {
  const screens = {
    [routes.cart]: PaymentScreen,
    [routes.orderConfirmation]: () => null,
    [routes.menu]: StorePage,
  };
  // The catering minimum has to be within reach of the single doughnut that this order holds.
  const flags = {
    [LaunchDarklyFlag.ENABLE_STORE_CONFIRMATION_MODAL]: false,
    [LaunchDarklyFlag.CHECKOUT_CATERING_PRICE_MINIMUM]: 100,
  };
  const app = await renderWithOrdering({
    servers,
    screens,
    serviceMode: 'CATERING_PICKUP',
    flags,
    providers: [CacheReader],
  });
  await app.addToCart('item-maple-dip');
  await app.open(routes.cart);
  await pressPlaceOrder();
  await waitFor(() => expect(app.order.isCartEmpty).toBe(true));
  await act(() => app.payments.getPaymentMethods());

  link.storeOrderJwt = (await servers.readOutbox())[0].code ?? '';
  await app.open(routes.menu);
  expect(await screen.findByText('CATERING_PLACED')).toBeOnTheScreen();

  const { orxOrderId } = app.order.serverOrder;
  const variables = { orxOrderId: orxOrderId ?? '' };
  await act(async () => {
    // Writes the store's refusal straight into the cached order, without a request, as if a later
    // reading had brought it. When the order isn't cached under this id, the data is returned as
    // it was, and the wait for the message below fails.
    cache.updateQuery({ query: GetOrderDocument, variables }, (data) =>
      data?.order ? { ...data, order: { ...data.order, status: 'CATERING_DECLINED' as const } } : data,
    );
  });
  expect(await screen.findByText(/can’t take your catering order/)).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: 'Details' }));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: routes.orderConfirmation,
    params: variables,
  });
});

it('prices an offer for the way to pay that is chosen in the newer payment layer', async () => {
  const flags = { [LaunchDarklyFlag.ENABLE_NEW_PAYMENTS_FRONTEND]: true };
  const app = await openPayment({ flags });
  const offer = { id: 'engine-phone-wallet', cmsId: 'phone-wallet', cartId: 'discount', isStackable: true };
  await act(async () => app.globalStore.dispatch(actions.loyalty.applyOffer(offer)));
  // Looks at the latest pricing request and repeats that look until it fits, because a change of
  // payment leads to a new price a little later. Earlier requests with the same method can't
  // satisfy it once a newer one was sent.
  const expectPriceFor = (paymentMethod: string) =>
    waitFor(() =>
      expect(app.sent<PriceOrderMutationVariables>('PriceOrder').at(-1)?.input).toMatchObject({
        paymentMethod,
      }),
    );
  const choose = async (role: 'radio' | 'button', name: RegExp) => {
    await userEvent.press(await screen.findByTestId('display-toggle-payment-method'));
    await userEvent.press(screen.getByRole(role, { name }));
  };
  await expectPriceFor('VISA');
  await choose('radio', /4444/);
  await expectPriceFor('MASTERCARD');
  // A new card has no brand until its number is typed, so the price is asked for plain CREDIT. The
  // number that begins with 4 then turns it into VISA.
  await choose('button', /new card/);
  await expectPriceFor('CREDIT');
  await userEvent.type(screen.getByTestId('cardNumber'), '4111111111111111');
  await expectPriceFor('VISA');
});

/**
 * Mounts the whole cart and leaves the confirmation's flag at its default, so that the order takes
 * two presses. It returns once the payer is in sight; a payer other than `robin-visa` is looked
 * for as the KelmCard, so a different stored card won't work here.
 */
async function openWithConfirmation(isNewer: boolean, payer: string, quantity = 20) {
  const app = await renderWithOrdering({
    servers,
    screens: { [routes.cart]: Cart, [routes.orderConfirmation]: () => null },
    flags: { [LaunchDarklyFlag.ENABLE_NEW_PAYMENTS_FRONTEND]: isNewer },
  });
  await act(() => app.payments.setDefaultPaymentMethodId(payer));
  await app.addToCart('item-maple-dip', quantity);
  await app.open(routes.cart);
  await userEvent.press(await findEnabled(() => screen.findByTestId('cart-continue')));
  await screen.findAllByText(payer === 'robin-visa' ? /4242/ : /KelmCard/);
  return app;
}

type App = Awaited<ReturnType<typeof openWithConfirmation>>;

/**
 * Lets the app learn of a change that was made behind its back. The newer layer keeps its methods
 * in two queries, which are fetched again as well; for the older one the list is empty and nothing
 * is refetched.
 */
async function readMethodsAgain(app: App, isNewer: boolean) {
  await app.payments.refreshPaymentMethods();
  const include = isNewer ? [PaymentPreferencesDocument, StoredPaymentMethodsDocument] : [];
  await app.client.refetchQueries({ include });
}

/**
 * Spends 1500 cents of the KelmCard on the server, which the app doesn't notice until it reads the
 * methods again. The card's code comes from the methods already loaded, so they must have arrived
 * before this is called.
 */
async function payAtTill({ payments }: Pick<App, 'payments'>) {
  const code = payments.getPrepaidPaymentMethod()?.prepaid?.shuffledCardNumber;
  await servers.control('scan', { code, cents: 1500 });
}

/**
 * Makes the change between the two presses, while the confirmation is open. The second button is
 * looked up within the dialog because the page behind it has one with the same test id.
 */
async function confirmAfter(changeOnAnotherPhone: () => Promise<unknown>) {
  await pressPlaceOrder();
  const confirmation = within(await screen.findByTestId('store-confirmation-modal'));
  await act(changeOnAnotherPhone);
  await userEvent.press(await findEnabled(() => confirmation.findByTestId('place-order')));
}

// The stored Visa is deleted in each case. In the first it pays for the order itself; in the other
// two it is the card that the KelmCard would be loaded from.
it.each([
  ['pays on the newer page', true, 'robin-visa'],
  ['loads the KelmCard on the newer page', true, 'robin-kelm-card'],
  ['loads the KelmCard', false, 'robin-kelm-card'],
])('charges no other card if the one that %s is gone by the confirmation', async (_, isNewer, payer) => {
  const app = await openWithConfirmation(isNewer, payer);
  if (payer === 'robin-visa') {
    // Nor one that the guest has typed and then left for a stored one.
    await userEvent.press(screen.getByTestId('display-toggle-payment-method'));
    await userEvent.press(await screen.findByRole('button', { name: /new card/ }));
    await typeCard();
    await userEvent.press(screen.getByTestId('display-toggle-payment-method'));
    await userEvent.press(await screen.findByRole('radio', { name: /4242/ }));
  }
  await confirmAfter(async () => {
    const input = { accountIdentifier: 'robin-visa' };
    // Sent past the app's own payment functions and kept out of the cache, as a deletion on
    // another phone would be. The app finds out when the methods are read again.
    await app.client.mutate({
      mutation: DeleteAccountDocument,
      variables: { input },
      fetchPolicy: 'no-cache',
    });
    await readMethodsAgain(app, isNewer);
  });
  // There is no event to wait for when nothing should happen, so a second is given in which a
  // wrongful charge would show up.
  await act(() => new Promise((resolve) => setTimeout(resolve, 1000)));
  expect(['PrepaidsReload', 'ReloadPrepaid', 'CommitOrder'].flatMap(app.sent)).toEqual([]);
});

it.each([false, true])(
  'loads the KelmCard from no card that was never in sight, newer page: %s',
  async (isNewer) => {
    // Ten doughnuts, unlike twenty, are covered by the KelmCard until 1500 cents of it are spent.
    // The need for a reload thus arises while the confirmation is open, and the guest hasn't seen
    // which card would pay for it.
    const app = await openWithConfirmation(isNewer, 'robin-kelm-card', 10);
    await confirmAfter(async () => {
      await payAtTill(app);
      await readMethodsAgain(app, isNewer);
    });
    await waitFor(() => expect(screen.queryByTestId('store-confirmation-modal')).toBeNull());
    // The confirmation closes and the funding card is now shown, so the guest can agree to it
    // before anything is charged.
    await screen.findAllByText(/4242/);
    expect(['PrepaidsReload', 'ReloadPrepaid', 'CommitOrder'].flatMap(app.sent)).toEqual([]);
  },
);

it('opens with what the KelmCard still holds after it was used at the till', async () => {
  const app = await renderWithOrdering({ servers, screens: { [routes.cart]: PaymentScreen } });
  await act(() => app.payments.setDefaultPaymentMethodId('robin-kelm-card'));
  await app.addToCart('item-maple-dip', 10);
  // The balance is read once before the card is used, so the app holds an outdated one. Offering a
  // reload then proves that opening the page reads it anew.
  await act(async () => app.payments.requestPaymentMethods());
  await waitFor(() => expect(app.payments.getPrepaidPaymentMethod()).toBeDefined());
  await payAtTill(app);
  await app.open(routes.cart);
  expect(await screen.findByText(/^Reload \$/)).toBeOnTheScreen();
});

it('loads the KelmCard from no other card than the typed one', async () => {
  const app = await openWithConfirmation(true, 'robin-kelm-card');
  // Removes both stored cards, one after the other, so that the typed card is the one thing left
  // to load from.
  for (const accountIdentifier of ['robin-visa', 'robin-mastercard'])
    await act(() => app.payments.deletePaymentMethod({ accountIdentifier }));
  await act(() => readMethodsAgain(app, true));
  await typeCard();
  await confirmAfter(async () => {
    // A card with another number and expiry than the typed one turns up in the account. It must
    // not step in for the typed card, so the guest is asked to choose.
    const paymentValues = { ...testCardPaymentState(), cardNumber: '4111111111111111', expiry: '12/45' };
    await app.payments.addPaymentMethod(app.payments.transformPaymentValues({ paymentValues }));
    await readMethodsAgain(app, true);
  });
  expect(await screen.findByText('Choose what to load your KelmCard with.')).toBeOnTheScreen();
  expect(app.sent('ReloadPrepaid')).toEqual([]);
});

it('charges the card in sight, though the default changes before the confirmation', async () => {
  const app = await openWithConfirmation(false, 'robin-visa');
  // Changes the default on the server and then has the user read again, so the app does know the
  // new default when the order is confirmed. The card that the guest saw still has to pay.
  await confirmAfter(async () => {
    const input = { defaultAccountIdentifier: 'robin-mastercard' };
    await app.client.mutate({ mutation: UpdateMeDocument, variables: { input }, fetchPolicy: 'no-cache' });
    await app.auth.refreshCurrentUser();
  });
  await waitFor(() =>
    expect(app.sent('CommitOrder')).toMatchObject([{ input: { fdAccountId: 'robin-visa' } }]),
  );
  await waitFor(() => expect(app.order.isCartEmpty).toBe(true));
});

it('charges the card that the guest has typed, though their cards couldn’t be read again', async () => {
  const app = await openPayment({
    screens: { [routes.cart]: PaymentScreen, [routes.orderConfirmation]: () => null },
    flags: { [LaunchDarklyFlag.ENABLE_STORE_CONFIRMATION_MODAL]: false },
  });
  await userEvent.press(await screen.findByText('Pay with a new card'));
  await typeCard();
  // Set after the page has loaded, so the first reading of the accounts succeeds and it is a later
  // one that fails.
  await servers.control('failure', { operation: 'UserAccounts', status: 500 });
  await pressPlaceOrder();
  await waitFor(() =>
    expect(app.sent('CommitOrder')).toMatchObject([{ input: { creditType: 'MASTERCARD' } }]),
  );
});

it('doesn’t order hours later, when the phone has slept while the new card was being saved', async () => {
  const flags = { [LaunchDarklyFlag.ENABLE_STORE_CONFIRMATION_MODAL]: false };
  const app = await openPayment({ flags });
  await userEvent.press(await screen.findByText('Pay with a new card'));
  await typeCard();
  const answer = await servers.hold({ operation: 'AddCreditAccount' });
  await pressPlaceOrder();
  await waitFor(() => expect(app.sent('AddCreditAccount')).toHaveLength(1));
  // Moves the clock on by three hours, or 10,800,000 ms, without firing the timers in between,
  // much like a phone that sleeps. A guard that relied on a timeout alone wouldn't notice; one
  // that compares times does.
  jest.setSystemTime(Date.now() + 3 * 60 * 60_000);
  await answer();
  expect(await screen.findByText('We couldn’t place your order. Please try again.')).toBeOnTheScreen();
  expect(app.sent('CommitOrder')).toEqual([]);
});

it('sends nothing in a service mode that is closed', async () => {
  const app = await openPayment({ storeNumber: '101003', serviceMode: 'DRIVE_THRU' });
  // Doesn't use `pressPlaceOrder`, which would first wait for a total; this test depends on the
  // button alone.
  await userEvent.press(await findEnabled(() => screen.findByTestId('place-order')));
  expect(await screen.findByText(/isn’t available at this restaurant right now/)).toBeOnTheScreen();
  expect(app.sent('CommitOrder')).toEqual([]);
});

it('says at the next press that the restaurant has given up this way of pickup meanwhile', async () => {
  const app = await openPayment({ screens: { [routes.cart]: ConfirmationScreen } });
  // Waits until the page is ready with the old store data. Edited sooner, the store might be read
  // as already changed, and the first press wouldn't get as far as the server.
  await findEnabled(() => screen.findByTestId('place-order'));
  await servers.control('edit', { id: app.stores.store._id, changes: { hasTakeOut: false } });
  await servers.control('order', { failure: 'VALIDATION_ERROR' });
  await pressPlaceOrder();
  expect(await screen.findByText(/can’t make this order for that time/)).toBeOnTheScreen();
  // The refusal makes the app read the store again. The second press has to come after that, since
  // it is the fresh data that stops the order before it is sent; the count of commits stays at
  // one.
  await waitFor(() => expect(app.stores.store.hasTakeOut).toBe(false));
  await userEvent.press(screen.getByTestId('error-dialog-confirm-btn'));
  await pressPlaceOrder();
  expect(await screen.findByText(/isn’t available at this restaurant right now/)).toBeOnTheScreen();
  expect(app.sent('CommitOrder')).toHaveLength(1);
});

it('says what is missing when the guest has no way to pay', async () => {
  const app = await openPayment({ email: 'camille@example.com' });
  // The button can be pressed even without a way to pay, as the reason is given in a dialog after
  // the press.
  await pressPlaceOrder();
  expect(await screen.findByTestId('checkout-errors-dialog')).toBeOnTheScreen();
  expect(app.sent('CommitOrder')).toEqual([]);
});

it('has no page for VR Payment', async () => {
  await openPayment({ providers: [withPayments({ paymentProcessor: 'VRPAYMENT' })] });
  expect(screen.getByTestId('blank-screen')).toBeOnTheScreen();
});

it('reads the accounts once more when they name no processor', async () => {
  const getPaymentMethods = jest.fn();
  await openPayment({ providers: [withPayments({ getPaymentMethods })] });
  await userEvent.press(screen.getByText('Reload'));
  await userEvent.press(screen.getByText('Reload'));
  // Two presses, one call: the second press must not ask again, and opening the page doesn't count
  // as a reading either.
  expect(getPaymentMethods).toHaveBeenCalledTimes(1);
});

it('lets a guest who is about to pay drop what is no longer sold', async () => {
  const app = await openPayment();
  const latte = await app.addToCart('item-latte-medium');
  await screen.findByTestId('grand-total');
  // The latte is in the cart when it is handed in, so removing it from the cart also takes it off
  // the list. A line handed in from outside the cart would stay listed, and the total would not
  // come back.
  await act(async () => app.order.setUnavailableCartEntries([latte]));
  expect(screen.queryByTestId('grand-total')).toBeNull();

  await userEvent.press(screen.getByText('Remove items'));
  expect(await screen.findByTestId('grand-total')).toHaveTextContent('$2.02');
  expect(app.order.cartEntries).toHaveLength(1);
});

it('leads back to the cart when nothing that is still sold makes an order', async () => {
  const screens = { [routes.cart]: PaymentScreen, [routes.cartMain]: () => <Text>Cart</Text> };
  const app = await openPayment({ screens });
  const [doughnut] = app.order.cartEntries;
  const other = await app.addToCart('item-latte-medium');
  // Turned into a donation, what remains without the doughnut is no order by itself, so the guest
  // is led back to the cart and not left on a page with nothing to pay for.
  await act(async () => app.order.addItemToCart({ ...other, isDonation: true }));
  await act(async () => app.order.setUnavailableCartEntries([doughnut]));
  await userEvent.press(await screen.findByText('Remove items'));
  expect(await screen.findByText('Cart')).toBeOnTheScreen();
});
