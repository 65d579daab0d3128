/*
 * Renders the gate under the real `PaymentProvider` with the guest's state overridden, and checks
 * when it shows the skeleton and when it offers another try.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithIdentity } from '#tests/renderWithIdentity';
import { ROUTES } from '@/core/navigation/routes';
import { AuthContext, type AuthContextValue, useAuthContext } from '@/identity/authContext';
import { UIProvider } from '@/ui/ui-helpers/UIProvider';
import { PaymentProvider } from '../PaymentProvider';
import { PaymentMethodsGate } from './PaymentMethodsGate';

const servers = setUpServers();

/**
 * Each case assigns this before it renders, because `Methods` reads it during the render.
 */
let guest: Partial<AuthContextValue>;
const Methods = () => (
  <AuthContext value={{ ...useAuthContext(), ...guest }}>
    <UIProvider>
      <PaymentProvider>
        <PaymentMethodsGate />
      </PaymentProvider>
    </UIProvider>
  </AuthContext>
);

// After the title come `isAuthenticated`, `loading` and `hasFailed`. In the third row the guest is
// signed in, nothing loads and `user` is null, so the provider counts the record as missing.
it.each([
  ['waits while nobody is signed in', false, false, false],
  ['waits while the guest’s record is being read', true, true, false],
  ['offers another try when the guest’s record couldn’t be read', true, false, true],
])('%s', async (_, isAuthenticated, loading, hasFailed) => {
  const refreshCurrentUser = jest.fn();
  guest = { user: null, isAuthenticated, loading, refreshCurrentUser };
  await renderWithIdentity({ servers, screens: { [ROUTES.HOME]: Methods } });
  // The skeleton must be absent exactly in the failed case.
  expect(screen.queryByTestId('payment-methods-loading') === null).toBe(hasFailed);
  if (hasFailed) await userEvent.press(screen.getByText('Try again'));
  expect(refreshCurrentUser).toHaveBeenCalledTimes(hasFailed ? 1 : 0);
});
