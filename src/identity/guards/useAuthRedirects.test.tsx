/*
 * Runs the redirects in a real navigator, with servers that send and check the sign-in code. Small
 * screens call the hook with different options, and the tests compare the open route, the screens
 * beneath it and the remembered origin. `auth` and `flow` are filled in by the rendered
 * components, so they are meaningful only after rendering.
 */
import { act, waitFor } from '@testing-library/react-native';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithIdentity } from '#tests/renderWithIdentity';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROUTES, routes } from '@/core/navigation/routes';
import type { AuthContextValue } from '../authContext';
import { useAuthFlow } from './useAuthFlow';
import { useAuthRedirects } from './useAuthRedirects';

const servers = setUpServers();
let auth: AuthContextValue;
let flow: ReturnType<typeof useAuthFlow>;

function Guarded() {
  useAuthRedirects();
  return null;
}
/**
 * Both payment screens use this, so a guest stopped at either one is to return to the cart.
 */
function GuardedInCart() {
  useAuthRedirects({ returnTo: ROUTES.CART.MAIN });
  return null;
}
function GuardedWithParams() {
  useAuthRedirects({ keepParams: true });
  return null;
}
/**
 * Calls the redirect hook although it stands for sign-up, so the tests can tell that the guest
 * isn't redirected from within the sign-in flow.
 */
function SignUp() {
  flow = useAuthFlow();
  useAuthRedirects();
  return null;
}

/**
 * Home and the cart have no guard, so they may stay open beneath sign-up for a signed-out guest.
 */
const screens = {
  [ROUTES.HOME]: () => null,
  [ROUTES.SIGNUP]: SignUp,
  [ROUTES.OFFERS]: Guarded,
  [ROUTES.ACCOUNT.INFO]: GuardedWithParams,
  [routes.staticPage]: SignUp,
  [ROUTES.CART.MAIN]: () => null,
  [ROUTES.CART.PAYMENT.ROOT]: GuardedInCart,
  [ROUTES.CART.PAYMENT.STORE_CONFIRMATION]: GuardedInCart,
};
const currentRoute = () => navigationRef.getCurrentRoute();
const openScreens = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const open = (name: string, params?: object) => act(() => navigationRef.navigate(name, params));

beforeEach(() =>
  renderWithIdentity({
    servers,
    screens,
    // Hands the context value out to the tests, which sign in and out through it.
    onAuth: (value) => {
      auth = value;
    },
  }),
);

it('sends a signed-out guest to sign up, and back once signed in', async () => {
  await open(ROUTES.OFFERS, { sort: 'new', query: 'a&b' });
  expect(currentRoute()?.name).toBe(ROUTES.SIGNUP);
  // Without `keepParams` sign-up receives nothing; the parameters survive only in the origin's
  // query string.
  expect(currentRoute()?.params ?? {}).toEqual({});
  // The ampersand inside the value is encoded. Left as it is, it would end `query` after `a` on
  // the way back.
  expect(auth.originLocation).toBe('/offers?sort=new&query=a%26b');

  const email = 'robin@example.com';
  await act(() => auth.signIn({ email }));
  // The code is taken from the outgoing mail, as a guest would do. The defaults let an empty
  // outbox yield an empty code instead of a destructuring error.
  const [{ code: otpCode = '' } = {}] = await servers.readOutbox();
  await act(() => auth.validateOtpCode({ otpCode }));
  await waitFor(() =>
    expect(currentRoute()).toMatchObject({ name: ROUTES.OFFERS, params: { sort: 'new', query: 'a&b' } }),
  );
  // Sign-up was replaced on the way back, so going back from the offers leads home.
  expect(openScreens()).toEqual([ROUTES.HOME, ROUTES.OFFERS]);

  // Left over from a sign-in that the guest has walked away from.
  await act(async () => auth.setOriginLocation(ROUTES.OFFERS));
  await open(ROUTES.ACCOUNT.INFO);
  // A guarded screen that first runs with the guest signed in clears a leftover origin without
  // following it, so the account page stays open.
  expect([currentRoute()?.name, auth.originLocation]).toEqual([ROUTES.ACCOUNT.INFO, null]);
  await act(() => auth.signOut());
});

it('leaves none of the screens beneath the sign-up that have nothing for a signed-out guest', async () => {
  const { MAIN, PAYMENT } = ROUTES.CART;
  const names = [ROUTES.HOME, MAIN, PAYMENT.ROOT, PAYMENT.STORE_CONFIRMATION];
  // Four screens are open and the cart stands at index 1, so 4 - 1 - 1 = 2 screens are closed:
  // both payment screens.
  await act(() => navigationRef.resetRoot({ index: 3, routes: names.map((name) => ({ name })) }));
  expect(openScreens()).toEqual([ROUTES.HOME, MAIN, ROUTES.SIGNUP]);
  expect(auth.originLocation).toBe(MAIN);
});

it('takes the parameters along where a screen asks for it', async () => {
  await open(ROUTES.ACCOUNT.INFO, { campaignId: 'x y' });
  expect(currentRoute()).toMatchObject({ name: ROUTES.SIGNUP, params: { campaignId: 'x y' } });
});

// The rows cover the sign-in form, the code form and a static page. The static page has its path
// nested under `params`, as a nested navigator passes it.
it.each([
  [
    ROUTES.SIGNUP,
    { activeRouteIsSignIn: true, email: 'a@b.c' },
    { activeRouteIsSignIn: true, email: 'a@b.c' },
  ],
  [ROUTES.SIGNUP, { activeRouteIsSignIn: true, showOtpForm: true }, { showOtpForm: true }],
  [routes.staticPage, { params: { staticPagePath: 'terms' } }, { activeRouteIsSignIn: false }],
])('leaves a guest alone at %s with %j', async (name, params, expected) => {
  await open(name, params);
  expect(currentRoute()?.name).toBe(name);
  expect(flow).toMatchObject({ ...expected, isInAuthFlow: true });
  // A null origin shows that the redirect didn't even start, since the hook stores the origin
  // before it navigates.
  expect(auth.originLocation).toBeNull();
});
