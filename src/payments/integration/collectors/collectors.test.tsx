/*
 * Runs the payment page against local servers and checks which card reloads a gift card, in which
 * currency, and when no reload may be sent. Each test opens the page through openPayment, picks
 * methods with choose and presses the button with order. The results are read from the requests
 * the app has sent and from the cart, which is empty once the order went through. Some tests
 * change stored methods directly on the server side, so that the app's own list is out of date
 * until it refetches.
 */
import { act, screen, userEvent, waitFor, within } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { findEnabled } from '#tests/findEnabled';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { typeCard } from '#tests/typeCard';
import { PaymentPreferencesDocument, StoredPaymentMethodsDocument } from '@/api/gateway/generated/payments';
import { CartProvider } from '@/cart/CartProvider';
import { CartOrderPayment } from '@/cart/checkout/CartOrderPayment';
import { settings } from '@/core/config/settings';
import { LaunchDarklyFlag } from '@/core/flags/flagContext';
import { IntlContext, useLocale } from '@/core/locale/intlContext';
import { routes } from '@/core/navigation/routes';
import { AddPaymentMethodModal } from '../../components/card-form/AddPaymentMethodModal';
import { getMethodId } from '../../model/paymentMethod';

// The factory calls require itself, because Jest hoists the mock above the imports and their
// variables can't be used in it.
jest.mock('expo-crypto', () => ({
  randomUUID: () => require('node:crypto').randomUUID(),
  getRandomValues: (bytes: Uint8Array) => require('node:crypto').randomFillSync(bytes),
}));

const servers = setUpServers();
beforeEach(async () => {
  await resetOrdering(servers);
  // Replaces the whole urls object and sends First Data's requests to the local card vault.
  settings.config.urls = { firstData: `${servers.addresses.services}/card-vault` };
});

const PaymentScreen = () => (
  <CartProvider>
    <CartOrderPayment />
  </CartProvider>
);

/**
 * Overrides just the region and the country; the rest of the locale comes from the provider around
 * it.
 */
const InBuffalo = ({ children }: PropsWithChildren) => (
  <IntlContext value={{ ...useLocale(), region: 'US', feCountryCode: 'USA' }}>{children}</IntlContext>
);

/**
 * The order's list and the reload's list use the same dropdown, so listId says which one is meant.
 * The first toggle found opens it.
 */
async function choose(name: RegExp, listId = 'order-payment') {
  const list = within(await screen.findByTestId(listId));
  await userEvent.press((await list.findAllByTestId('display-toggle-payment-method'))[0]);
  await userEvent.press(await list.findByText(name));
}

/**
 * Waits until the button is enabled, since a press before that would have no effect.
 */
const order = async () => userEvent.press(await findEnabled(() => screen.findByTestId('place-order')));

/** The payment page of an order that costs more than the guest's KelmCard holds. */
async function openPayment(options: Partial<Parameters<typeof renderWithOrdering>[0]> = {}) {
  // Options override the defaults, but flags are merged one by one, so a test that sets one flag
  // keeps the others. With the confirmation modal off, a single press places the order.
  const app = await renderWithOrdering({
    servers,
    screens: {
      [routes.cart]: PaymentScreen,
      [routes.cartAddCard]: () => <AddPaymentMethodModal />,
      [routes.orderConfirmation]: () => null,
    },
    ...options,
    flags: {
      [LaunchDarklyFlag.ENABLE_STORE_CONFIRMATION_MODAL]: false,
      [LaunchDarklyFlag.ENABLE_NEW_PAYMENTS_FRONTEND]: true,
      ...options.flags,
    },
  });
  await app.addToCart('item-maple-dip', 20);
  return app;
}

it.each([
  ['chosen', true],
  ['taken for want of a default, which the card then becomes', false],
])('reloads the KelmCard from the card that was added for it: %s', async (_, hasDefault) => {
  const app = await openPayment();
  // Without the Visa there is no default, so the KelmCard is selected without being chosen.
  if (!hasDefault) {
    await act(() => app.payments.deletePaymentMethod({ accountIdentifier: 'robin-visa' }));
    await act(() => app.auth.refreshCurrentUser());
  }
  await app.open(routes.cart);
  if (hasDefault) await choose(/KelmCard/);
  await choose(/new card/i, 'prepaid-reload');
  await typeCard();
  await userEvent.press(screen.getByTestId('save-payment-method'));
  await waitFor(() => expect(screen.queryByTestId('cardNumber')).toBeNull());
  // The saved card becomes the default if there was none. The refetch below then lets the page
  // know, which is the moment when the new default could displace the KelmCard.
  await waitFor(() => expect(app.auth.user?.details.defaultAccountIdentifier).toBeTruthy());
  await act(() => app.client.refetchQueries({ include: [PaymentPreferencesDocument] }));
  // That the panel is still there shows that the KelmCard still pays; 5100 shows that the new card
  // is going to load it.
  expect(screen.getByTestId('prepaid-reload')).toHaveTextContent(/5100/);
  await order();
  const added = app.payments.paymentMethods.find(({ credit }) => credit?.alias === '5100');
  // The request carries the method as a string, so the id is searched for with its quotes, which
  // rules out a longer id that merely contains it.
  const paymentMethod = expect.stringContaining(`"${getMethodId(added)}"`);
  // The array has to match in length too, so exactly one reload was sent.
  await waitFor(() => expect(app.sent('ReloadPrepaid')).toMatchObject([{ input: { paymentMethod } }]));
  await waitFor(() => expect(app.order.isCartEmpty).toBe(true));
});

it('reloads from the card that was added for it, also if the list has it only after the press', async () => {
  // The modal puts a pause between the first press and the payment, in which the list can change.
  const app = await openPayment({ flags: { [LaunchDarklyFlag.ENABLE_STORE_CONFIRMATION_MODAL]: true } });
  await app.open(routes.cart);
  await choose(/KelmCard/);
  await choose(/new card/i, 'prepaid-reload');
  await typeCard();
  // The two failures keep the list from showing the new card after it is saved.
  await servers.control('failure', { operation: 'storedPaymentMethods', status: 500, times: 2 });
  await userEvent.press(screen.getByTestId('save-payment-method'));
  await waitFor(() => expect(screen.queryByTestId('cardNumber')).toBeNull());
  await order();
  // The page and the modal both have a place-order button, so the second press is looked up inside
  // the modal.
  const confirmation = within(await screen.findByTestId('store-confirmation-modal'));
  await act(() => app.client.refetchQueries({ include: [StoredPaymentMethodsDocument] }));
  await userEvent.press(await findEnabled(() => confirmation.findByTestId('place-order')));
  const added = app.payments.paymentMethods.find(({ credit }) => credit?.alias === '5100');
  const paymentMethod = expect.stringContaining(`"${getMethodId(added)}"`);
  await waitFor(() => expect(app.sent('ReloadPrepaid')).toMatchObject([{ input: { paymentMethod } }]));
  await waitFor(() => expect(app.order.isCartEmpty).toBe(true));
});

it('reloads the KelmCard in its own money while the guest is abroad', async () => {
  // The locale says US, yet the reload must be in CAD, the gift card's currency.
  const app = await openPayment({ Around: InBuffalo });
  await app.open(routes.cart);
  await choose(/KelmCard/);
  await order();
  await waitFor(() => expect(app.sent('ReloadPrepaid')).toMatchObject([{ input: { currency: 'CAD' } }]));
  await waitFor(() => expect(app.order.isCartEmpty).toBe(true));
});

it('reloads from no other card when the chosen one was removed on another phone', async () => {
  const app = await openPayment();
  await app.open(routes.cart);
  await choose(/KelmCard/);
  await choose(/4444/, 'prepaid-reload');
  await act(() => app.payments.deletePaymentMethod({ accountIdentifier: 'robin-mastercard' }));
  // Now the list lacks the chosen card. The Visa is still there but must not step in.
  await act(() => app.client.refetchQueries({ include: [StoredPaymentMethodsDocument] }));
  await order();
  expect(await screen.findByText('Choose what to load your KelmCard with.')).toBeOnTheScreen();
  expect(app.sent('ReloadPrepaid')).toEqual([]);
});

it('reloads from no other card after the usual one was refused, since it is gone', async () => {
  const app = await openPayment();
  await app.open(routes.cart);
  await choose(/KelmCard/);
  // This card was offered without a choice by the guest. Waiting for it makes sure that it is
  // selected before it is removed.
  await screen.findByText(/4242/);
  // No refetch follows, so the app still offers the card and the first reload is sent and refused.
  await act(() => app.payments.deletePaymentMethod({ accountIdentifier: 'robin-visa' }));
  await order();
  await userEvent.press(await screen.findByTestId('error-dialog-confirm-btn'));
  await order();
  expect(await screen.findByText('Choose what to load your KelmCard with.')).toBeOnTheScreen();
  // The one request is the refused one; the second press sent none.
  expect(app.sent('ReloadPrepaid')).toHaveLength(1);
});

it.each<[string, RegExp | null]>([
  ['the phone has slept for hours', /^We couldn’t place your order/],
  ['the guest has left the page', null],
])('reloads nothing when %s while the typed card was checked', async (_, message) => {
  const app = await openPayment();
  // With no stored card left, the reload panel shows its form instead of the dropdown.
  for (const accountIdentifier of ['robin-visa', 'robin-mastercard'])
    await act(() => app.payments.deletePaymentMethod({ accountIdentifier }));
  await app.open(routes.cart);
  await choose(/KelmCard/);
  await typeCard();
  // Holds back the answer, so the card check is still running when the clock jumps or the guest
  // leaves.
  const answer = await servers.hold({ operation: 'GetEncryptionDetails' });
  await order();
  await waitFor(() => expect(app.sent('GetEncryptionDetails')).toHaveLength(1));
  // Moves the clock on by 3 * 60 * 60,000 = 10,800,000 ms, which is three hours.
  if (message) jest.setSystemTime(Date.now() + 3 * 60 * 60_000);
  else await app.goBack();
  await answer();
  // Without a message there is nothing to wait for, so a second passes in which a wrong reload
  // could still show up.
  if (message) expect(await screen.findByText(message)).toBeOnTheScreen();
  else await act(() => new Promise((resolve) => setTimeout(resolve, 1000)));
  expect(app.sent('ReloadPrepaid')).toEqual([]);
});

it('pays once with the card of a guest who can’t save it yet', async () => {
  const app = await openPayment({
    email: null,
    flags: { [LaunchDarklyFlag.ENABLE_UNVERIFIED_SAVED_PAYMENTS]: false },
  });
  // Signing in by text message verifies no e-mail address.
  await act(() => app.auth.signIn({ phoneNumber: '+17165550161' }));
  // The code is taken from the text message in the servers' outbox.
  const [{ code: otpCode = '' }] = await servers.readOutbox();
  await act(() => app.auth.validateOtpCode({ otpCode }));
  await app.open(routes.cart);
  await typeCard();
  // No checkbox means that saving the card isn't offered.
  expect(screen.queryByRole('checkbox')).toBeNull();
  await order();
  await waitFor(() => expect(app.order.isCartEmpty).toBe(true));
  // The order went through without storing the card, so it was paid once with the typed values.
  expect(app.sent('addPaymentMethod')).toEqual([]);
});
