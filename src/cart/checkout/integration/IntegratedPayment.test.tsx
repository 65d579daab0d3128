import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { findEnabled } from '#tests/findEnabled';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { settings } from '@/core/config/settings';
import { LaunchDarklyFlag } from '@/core/flags/flagContext';
import { routes } from '@/core/navigation/routes';
import { CartProvider } from '../../CartProvider';
import { CartOrderPayment } from '../CartOrderPayment';

const servers = setUpServers();
beforeEach(async () => {
  await resetOrdering(servers);
  settings.config.urls = { firstData: `${servers.addresses.services}/card-vault` };
});
afterEach(() => jest.restoreAllMocks());

const PaymentScreen = () => (
  <CartProvider>
    <CartOrderPayment />
  </CartProvider>
);

const newCard = {
  cardNumber: '4111111111111111',
  expiry: '12/45',
  cvv: '737',
  billingStreetAddress: '25 Portland Street',
  billingCity: 'Toronto',
  billingState: 'ON',
  billingZip: 'M5V 2M9',
};

/** Requests whose address or body contains the text wait until `letGo` is called. */
function holdBack(text: string) {
  const gate = Promise.withResolvers<void>();
  const hasArrived = jest.fn();
  const send = globalThis.fetch;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
    if (`${request[0]} ${request[1]?.body}`.includes(text)) {
      hasArrived();
      await gate.promise;
    }
    return send(...request);
  });
  return { hasArrived, letGo: gate.resolve };
}

it.each([
  ['stored', '"addPaymentMethod"', true],
  ['checked', 'account-tokens', false],
])('sends no order for a guest who leaves while their new card is being %s', async (_, request, isKept) => {
  const flags = {
    [LaunchDarklyFlag.ENABLE_STORE_CONFIRMATION_MODAL]: false,
    [LaunchDarklyFlag.ENABLE_NEW_PAYMENTS_FRONTEND]: true,
  };
  const app = await renderWithOrdering({ servers, screens: { [routes.cart]: PaymentScreen }, flags });
  await app.addToCart('item-maple-dip');
  await app.open(routes.cart);
  await userEvent.press(await screen.findByTestId('display-toggle-payment-method'));
  await userEvent.press(await screen.findByText(/new card/i));
  for (const [field, text] of Object.entries(newCard))
    await fireEvent.changeText(screen.getByTestId(field), text);
  if (!isKept) await userEvent.press(screen.getByRole('checkbox'));
  const { hasArrived, letGo } = holdBack(request);
  await userEvent.press(await findEnabled(() => screen.findByTestId('place-order')));
  await waitFor(() => expect(hasArrived).toHaveBeenCalled());

  await app.goBack();
  letGo();
  await act(() => new Promise((resolve) => setTimeout(resolve, 2000)));
  expect(app.sent('CommitOrder')).toEqual([]);
});
