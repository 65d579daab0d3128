/*
 * Signs a guest in against miniature servers, then opens the sign-out screen while two things
 * fail: a registered sign-out task and the user pool. The guest must still end up signed out, with
 * the stack and caches reset.
 */
import { act, waitFor } from '@testing-library/react-native';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithIdentity } from '#tests/renderWithIdentity';
import { cache } from '@/core/container/cache';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROUTES, routes } from '@/core/navigation/routes';
import { addSignOutTask } from '@/core/storage/signOutTasks';
import { StoreContext, useStoreContext } from '@/restaurants/storeContext';
import type { AuthContextValue } from '../../authContext';
import { SignOut } from './SignOut';

const resetStore = jest.fn();
const servers = setUpServers();
/**
 * Replaced whenever the context reports a new value, so read it afresh after each act.
 */
let auth: AuthContextValue;

const Blank = () => null;
function SignOutScreen() {
  // Keeps the real store context but swaps in a mock resetStore, so the call can be observed.
  return (
    <StoreContext value={{ ...useStoreContext(), resetStore }}>
      <SignOut />
    </StoreContext>
  );
}

it('ends on the sign-in screen above home, whatever refuses to sign out', async () => {
  addSignOutTask(() => Promise.reject(new Error('The mini-app was never opened')));
  await renderWithIdentity({
    servers,
    screens: {
      [routes.tabs]: Blank,
      [ROUTES.HOME]: Blank,
      [ROUTES.SIGNUP]: Blank,
      [routes.signOut]: SignOutScreen,
    },
    onAuth: (value) => {
      auth = value;
    },
  });
  await act(() => auth.signIn({ email: 'robin@example.com', navigateOnSuccess: false }));
  const [{ code: otpCode = '' } = {}] = await servers.readOutbox();
  await act(() => auth.validateOtpCode({ otpCode }));
  await waitFor(() => expect(auth.user).not.toBeNull());
  cache.set('onboardedSignedOut', true);
  cache.set('isAuthenticated', true);
  // Set after the sign-in, which needs the user pool to work.
  await servers.control('failure', { server: 'userPool', status: 500 });

  await act(() => navigationRef.navigate(routes.signOut));
  // The hook asks for ROUTES.SIGNIN, yet the stack is expected to hold ROUTES.SIGNUP with the
  // sign-in tab chosen.
  await waitFor(() =>
    expect(navigationRef.getRootState()?.routes).toMatchObject([
      { name: routes.tabs },
      { name: ROUTES.SIGNUP, params: { activeRouteIsSignIn: true } },
    ]),
  );
  expect(auth.isAuthenticated).toBe(false);
  expect(resetStore).toHaveBeenCalled();
  // Signing out clears isAuthenticated but must leave onboardedSignedOut in place.
  expect([cache.get('onboardedSignedOut', 'boolean'), cache.get('isAuthenticated', 'boolean')]).toEqual([
    true,
    undefined,
  ]);
});
