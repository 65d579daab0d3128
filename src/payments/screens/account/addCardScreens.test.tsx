/*
 * Runs the add-card screen of the order flow against local servers, with the main layer's form
 * instead of the integration layer's. The test saves a card, then checks that the app went back to
 * the home screen and announced the success.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { setUpServers } from '#tests/miniatureServers';
import { getCurrentScreen } from '#tests/renderInNavigator';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { settings } from '@/core/config/settings';
import * as toasts from '@/core/events/toastChannel';
import { LaunchDarklyFlag } from '@/core/flags/flagContext';
import { ROUTES } from '@/core/navigation/routes';
import { UIProvider } from '@/core/ui-state/UIProvider';
import { AddPaymentMethod } from './addCardScreens';

// Node's crypto stands in for the Expo module. The `require` calls sit inside the factory because
// Jest hoists `jest.mock` above the imports, where an imported binding could not be used yet.
jest.mock('expo-crypto', () => ({
  randomUUID: () => require('node:crypto').randomUUID(),
  getRandomValues: (bytes: Uint8Array) => require('node:crypto').randomFillSync(bytes),
}));

const Shell = ({ children }: PropsWithChildren) => (
  <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
    <UIProvider>{children}</UIProvider>
  </SafeAreaInsetsContext>
);
const servers = setUpServers();

it('stores a card on the way to an order, says so and goes back', async () => {
  await resetOrdering(servers);
  // Set before rendering, so that the card vault's address already points to the local server when
  // the form needs it.
  settings.config.urls = { firstData: `${servers.addresses.services}/card-vault` };
  const announceToast = jest.spyOn(toasts, 'announceToast');
  const app = await renderWithOrdering({
    servers,
    screens: { add: AddPaymentMethod },
    providers: [Shell],
    flags: {
      [LaunchDarklyFlag.AUTO_FILL_TEST_CARD]: true,
      [LaunchDarklyFlag.ENABLE_NEW_PAYMENTS_FRONTEND]: false,
    },
  });
  await app.open('add');

  // The expiry is the one field the test types; the flag for filling in a test card is on.
  await fireEvent.changeText(await screen.findByTestId('expiry'), '1245');
  await fireEvent.press(screen.getByTestId('save-payment-method'));

  await waitFor(() => expect(getCurrentScreen()).toBe(ROUTES.HOME));
  // Comparing the whole list of calls also fails the test if a second toast is announced.
  expect(announceToast.mock.calls).toEqual([[{ variant: 'success', messageId: 'paymentMethodSaved' }]]);
});
