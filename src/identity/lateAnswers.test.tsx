/*
 * Checks that an answer arriving after the guest has moved on doesn't pull them off the page they
 * chose. Each case passes its request to `answerLate`, which holds the server's answer, starts the
 * request, opens the cart, releases the answer and expects the cart to be still current.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROUTES, routes } from '@/core/navigation/routes';
import { Info } from './screens/account/info/Info';
import { CommPreferences } from './screens/account/preferences/CommPreferences';
import { ConfirmJwt } from './screens/sign-in-link/ConfirmJwt';

const Empty = () => null;
const letTimePass = (ms: number) => act(() => new Promise((resolve) => setTimeout(resolve, ms)));

describe('leaves the guest in the cart, to which they have gone on,', () => {
  const servers = setUpServers();
  beforeEach(() => resetOrdering(servers));

  // Without `email` the app starts with its usual signed-in guest; null starts it with nobody
  // signed in.
  const start = (screens: Record<string, ComponentType>, email?: null) =>
    renderWithOrdering({ servers, storeNumber: null, email, screens: { [routes.cart]: Empty, ...screens } });
  type App = Awaited<ReturnType<typeof start>>;

  /** The request that `begin` causes is answered only after the guest has opened the cart. */
  async function answerLate(app: App, operation: string, begin: () => Promise<unknown>) {
    // The hold must be in place before the request begins, or the answer could arrive before the
    // cart is open.
    const answer = await servers.hold({ operation });
    await begin();
    await waitFor(() => expect(app.sent(operation)).not.toHaveLength(0));
    // A sign-in link’s page closes by itself.
    if (navigationRef.canGoBack()) await app.goBack();
    await app.open(routes.cart);
    await answer();
    // A wrong navigation would come shortly after the answer. Without this pause the check could
    // pass too early.
    await letTimePass(1000);
    expect(navigationRef.getCurrentRoute()?.name).toBe(routes.cart);
  }

  test.each([
    ['preferences', ROUTES.COMM_PREFS, CommPreferences, 'update-comm-pref-button'],
    ['details', routes.info, Info, 'account-info-form-submit-button'],
  ])('when their %s have been saved', async (_, route, Page, button) => {
    const app = await start({ [route]: Page, [routes.account]: Empty });
    await app.open(route);
    await waitFor(() => expect(screen.getByTestId(button)).toBeEnabled());
    await answerLate(app, 'UpdateMe', () => fireEvent.press(screen.getByTestId(button)));
  });

  test('when an old sign-in link is refused', async () => {
    const app = await start({ [ROUTES.CONFIRM_JWT]: ConfirmJwt });
    const link = { token: 'a.e30.c', user: btoa('robin@example.com') };
    await answerLate(app, 'ValidateSignInLink', () => app.open(ROUTES.CONFIRM_JWT, link));
  });

  test('when their code has been accepted', async () => {
    const app = await start({}, null);
    await app.open(ROUTES.SIGNUP);
    await act(() => app.auth.signIn({ email: 'robin@example.com' }));
    const [{ code: otpCode = '' }] = await servers.readOutbox();
    // The promise is dropped on purpose: it can't settle before the answer is released, and
    // `answerLate` releases it only after `begin` has returned.
    await answerLate(app, 'ValidateOtp', () => act(async () => void app.auth.validateOtpCode({ otpCode })));
    // Being signed in could itself trigger a redirect from the sign-up page, so the route is
    // checked once more afterwards.
    await waitFor(() => expect(app.auth.isAuthenticated).toBe(true));
    await letTimePass(100);
    expect(navigationRef.getCurrentRoute()?.name).toBe(routes.cart);
  });
});
