/*
 * Checks which pathname stands for a screen, first from its name and parameters and then from a
 * whole navigation state.
 */
import { getActiveRoute, sanitizeNavigatorsName } from './activeRoute';
import { routes } from './routes';

// The sign-up screen has three pathnames, chosen by its flags: the code comes first, then sign-in,
// then sign-up itself.
it.each([
  [routes.menuMain, {}, routes.menu],
  ['/offers?sort=new', {}, '/offers'],
  [routes.signUp, { showOtpForm: true, activeRouteIsSignIn: true }, routes.confirmOtp],
  [routes.signUp, { activeRouteIsSignIn: true }, routes.signIn],
  [routes.signUp, {}, routes.signUp],
  [routes.staticPage, { staticPagePath: 'about' }, '/about'],
  [routes.staticPage, { params: { staticPagePath: '/terms-of-use' } }, '/terms-of-use'],
  [routes.staticPage, {}, routes.staticPage],
])('shows %s with %j as %s', (name, params, pathname) => {
  expect(sanitizeNavigatorsName(name, params)).toBe(pathname);
});

// `index: 1` picks the cart over home. The cart's navigator has no state yet, so its
// `params.screen` gives the innermost page. An empty state gives null.
it('follows a navigation state to its innermost route, built or not', () => {
  const cart = { name: routes.cart, key: 'c', params: { screen: routes.cartMain, params: { x: 1 } } };
  const tabs = { name: routes.tabs, state: { index: 1, routes: [{ name: '/home' }, cart] } };
  expect(getActiveRoute({ routes: [tabs] })).toEqual({
    pathname: routes.cartMain,
    path: undefined,
    params: { x: 1 },
    key: 'c',
  });
  expect(getActiveRoute({ routes: [{ name: '/a', path: '/offers/12?x=1' }] })?.pathname).toBe('/offers/12');
  expect(getActiveRoute({})).toBeNull();
});
