/*
 * Drives the integrated payment page by presses against miniature servers and checks which account
 * pays, when no order may be sent, and what a declined payment says. The tests share one set of
 * servers, and ordering is reset before each. Two helpers wrap the global `fetch`, one to change
 * answers and one to delay requests, and both rely on the mocks being restored after each test.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { findEnabled } from '#tests/findEnabled';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { typeCard } from '#tests/typeCard';
import { settings } from '@/core/config/settings';
import { LaunchDarklyFlag } from '@/core/flags/flagContext';
import { navigationRef } from '@/core/navigation/navigationRef';
import { routes } from '@/core/navigation/routes';
import { FirstDataAddCreditCardModal } from '@/payments/integration/modals/addCreditCardModals';
import { AddGiftCard, SuccessGiftCardModal } from '@/payments/screens/gift-cards/AddGiftCardModal';
import { CartProvider } from '../../CartProvider';
import { CartOrderPayment } from '../CartOrderPayment';

const servers = setUpServers();
beforeEach(async () => {
  await resetOrdering(servers);
  // Points the card vault at the test servers too, with their address read before each test.
  settings.config.urls = { firstData: `${servers.addresses.services}/card-vault` };
});
// Without this, the next helper would take the previous mock for the real `fetch` and wrap it
// again.
afterEach(() => jest.restoreAllMocks());

const PaymentScreen = () => (
  <CartProvider>
    <CartOrderPayment />
  </CartProvider>
);

/**
 * With the store's confirmation off, one press on the button is enough to reach the commit.
 */
const flags = {
  [LaunchDarklyFlag.ENABLE_STORE_CONFIRMATION_MODAL]: false,
  [LaunchDarklyFlag.ENABLE_NEW_PAYMENTS_FRONTEND]: true,
};
const openMethods = async () =>
  userEvent.press((await screen.findAllByTestId('display-toggle-payment-method'))[0]);
/**
 * The button is disabled while the cart is being priced, and a press would then do nothing, so
 * this waits until it is enabled.
 */
const order = async () => userEvent.press(await findEnabled(() => screen.findByTestId('place-order')));
/**
 * `toMatchObject` compares the length of arrays, so this also demands exactly one commit. Other
 * fields of the input are ignored.
 */
const paidWith = (accountIdentifier: string) => [
  { input: { payment: { firstDataInput: { accountIdentifier } } } },
];

/** The gateway names Chase Orbital as the processor. */
function payWithOrbital() {
  // Kept before the spy takes its place. A call to `globalThis.fetch` inside the mock would call
  // the mock itself without end.
  const send = globalThis.fetch;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
    const answer = await send(...request);
    const text = (await answer.text()).replaceAll(
      '"frontendIntegration":"FIRSTDATA"',
      '"frontendIntegration":"CHASE_ORBITAL"',
    );
    // A body can be read only once, so the changed text goes into a new response with the old
    // status and headers.
    return new Response(text, { status: answer.status, headers: answer.headers });
  });
}

it('doesn’t say that the money is on a KelmCard that holds too little and isn’t reloaded', async () => {
  // Must come before the render, so that the page never sees the unchanged answer.
  payWithOrbital();
  const app = await renderWithOrdering({ servers, screens: { [routes.cart]: PaymentScreen }, flags });
  await app.addToCart('item-maple-dip', 20);
  await app.open(routes.cart);
  await userEvent.press(await screen.findByTestId('display-toggle-payment-method'));
  await userEvent.press(await screen.findByRole('radio', { name: /KelmCard/ }));
  await userEvent.press(await findEnabled(() => screen.findByTestId('place-order')));
  expect(await screen.findByText(/was declined/)).toBeOnTheScreen();
  // Looked for only after the refusal is on the screen. Any earlier, its absence would prove
  // nothing.
  expect(screen.queryByText(/money for this order is on your KelmCard/)).toBeNull();
});

/** Requests whose address or body contains the text wait until `letGo` is called. */
function holdBack(text: string) {
  // One gate serves all matching requests. Once it is open, later ones pass without waiting.
  const gate = Promise.withResolvers<void>();
  const hasArrived = jest.fn();
  const send = globalThis.fetch;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
    // Joins address and body, so a GraphQL operation can be found by its name in the body and a
    // vault call by its path.
    if (`${request[0]} ${request[1]?.body}`.includes(text)) {
      hasArrived();
      await gate.promise;
    }
    return send(...request);
  });
  return { hasArrived, letGo: gate.resolve };
}

// Each row names the request to hold back and whether the card is kept. The box for keeping it
// starts ticked, so only the second row presses it.
it.each([
  ['stored', '"addPaymentMethod"', true],
  ['checked', 'account-tokens', false],
])('sends no order for a guest who leaves while their new card is being %s', async (_, request, isKept) => {
  const app = await renderWithOrdering({ servers, screens: { [routes.cart]: PaymentScreen }, flags });
  await app.addToCart('item-maple-dip');
  await app.open(routes.cart);
  await openMethods();
  await userEvent.press(await screen.findByText(/new card/i));
  await typeCard('4111111111111111');
  if (!isKept) await userEvent.press(screen.getByRole('checkbox'));
  // Set up just before the press, so that nothing sent while the page loads is held.
  const { hasArrived, letGo } = holdBack(request);
  await order();
  await waitFor(() => expect(hasArrived).toHaveBeenCalled());

  // The guest leaves while the request still waits, so its answer comes back to a page that is
  // gone.
  await app.goBack();
  letGo();
  // There is no event to wait for when nothing should happen, so a wrong commit gets two seconds
  // to show up.
  await act(() => new Promise((resolve) => setTimeout(resolve, 2000)));
  expect(app.sent('CommitOrder')).toEqual([]);
});

it('pays with the chosen card after another look at the cart, and not for the next order too', async () => {
  const screens = { [routes.cart]: PaymentScreen, [routes.orderConfirmation]: () => null };
  const app = await renderWithOrdering({ servers, screens, flags });
  await app.addToCart('item-maple-dip');
  await app.open(routes.cart);
  await openMethods();
  await userEvent.press(await screen.findByRole('radio', { name: /4444/ }));
  // Leaving and opening the page again shows that the choice outlasts the page.
  await app.goBack();
  await app.open(routes.cart);
  expect(await screen.findByRole('radio', { checked: true })).toHaveTextContent(/4444/);

  await order();
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(routes.orderConfirmation));
  expect(app.sent('CommitOrder')).toMatchObject(paidWith('robin-mastercard'));
  // The store takes its time.
  const answer = await servers.hold({ operation: 'GetOrder' });
  // The answer about the order is held, so this looks at the time between commit and emptied cart.
  // The choice must be back at the default card by then.
  await app.open(routes.cart);
  expect(await screen.findByRole('radio', { checked: true })).toHaveTextContent(/4242/);
  // Confirms that the hold works and the cart is still that of the order just placed.
  expect(app.order.isCartEmpty).toBe(false);
  await answer();
  await waitFor(() => expect(app.order.isCartEmpty).toBe(true));
});

it('pays with the first card that a guest adds in their account after a press in vain', async () => {
  const screens = { [routes.cart]: PaymentScreen, [routes.account]: FirstDataAddCreditCardModal };
  const app = await renderWithOrdering({ servers, screens, flags, email: 'camille@example.com' });
  await app.addToCart('item-maple-dip');
  await app.open(routes.cart);
  // The card form is there without opening the methods, as this guest has no stored card.
  await screen.findByTestId('cardNumber');
  // The form is still empty, so this press leads to no order. It must not stop the card added
  // later from being chosen.
  await order();
  await app.goBack();
  await app.open(routes.account);
  await typeCard('4111111111111111');
  await userEvent.press(screen.getByTestId('save-and-continue'));
  await waitFor(() => expect(screen.queryByTestId('save-and-continue')).toBeNull());
  await app.open(routes.cart);
  expect(await screen.findByRole('radio', { checked: true })).toHaveTextContent(/1111/);
});

it('pays with the gift card that the guest has added for it', async () => {
  const screens = {
    [routes.cart]: PaymentScreen,
    [routes.addGiftCard]: AddGiftCard,
    [routes.successGiftCard]: SuccessGiftCardModal,
    [routes.orderConfirmation]: () => null,
  };
  const app = await renderWithOrdering({ servers, screens, flags });
  // Takes away the KelmCard that the guest already has, so that only the new gift card can appear
  // under that name.
  await act(() => app.payments.deletePaymentMethod({ accountIdentifier: 'robin-kelm-card' }));
  await app.addToCart('item-maple-dip');
  await app.open(routes.cart);
  await openMethods();
  await userEvent.press(await screen.findByTestId('add-gift-card'));
  await fireEvent.changeText(await screen.findByTestId('add-giftcard-input'), '6006 0000 0000 0013');
  await userEvent.press(screen.getByTestId('save-and-continue'));
  await waitFor(() => expect(screen.queryByTestId('add-giftcard-input')).toBeNull());
  await app.goBack();
  // Nobody has pressed this option: adding the card has chosen it.
  expect(await screen.findByRole('radio', { name: /KelmCard/, checked: true })).toBeOnTheScreen();
  await order();
  await waitFor(() => expect(app.sent('CommitOrder')).toMatchObject(paidWith('gift-card-1')));
  // Lets the work after the commit finish before the test ends.
  await waitFor(() => expect(app.order.isCartEmpty).toBe(true));
});
