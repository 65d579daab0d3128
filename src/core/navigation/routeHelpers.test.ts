/*
 * Tables of inputs and results for the plain functions behind navigation: queries, French paths,
 * the active route, localised forms and kinds of link. Nothing is rendered; navigation states are
 * bare objects with just the fields a case needs, and the tests share no state. Some expected
 * paths are spelled out instead of taken from `routes`, so changing a path there can fail a case
 * here.
 */
import { getActiveRoute, sanitizeNavigatorsName } from './activeRoute';
import { isExternalLink } from './externalLink';
import {
  getAllLocalizedVersionsOfRoute,
  getInCodeLocalizedRouteForPath,
  getStaticPagesLocalizedRouteForPath,
} from './localeRoutes';
import { isSectionRoute } from './menuRoutes';
import { appendObjectToQueryString, convertQueryStringToObject } from './queryString';
import { processLocalizedRoute, processRouteAndParams } from './routeAndParams';
import { routes } from './routes';

// Only the first `=` splits a pair, so `sum=1=1` keeps `1=1`. `100%` can't be decoded and stays as
// it came, and an empty value stays empty text instead of turning into zero.
it.each([
  ['?a=1&a=2&a=3', { a: [1, 2, 3] }],
  ['ids[]=5&ids[]=6', { ids: [5, 6] }],
  ['a=0&a=1&b=&b=2', { a: [0, 1], b: ['', 2] }],
  ['id=12345678901234567890&short=007&price=1.5', { id: '12345678901234567890', short: '007', price: 1.5 }],
  ['token=5e231948&token=1.50', { token: ['5e231948', '1.50'] }],
  ['on=true&record=%7B%22x%22%3A1%7D&list=[1]&list=[2]', { on: true, record: { x: 1 }, list: [1, [2]] }],
  ['name=Zo%C3%A9+B&sum=1=1&empty=&broken=100%', { name: 'Zoé B', sum: '1=1', empty: '', broken: '100%' }],
  ['', {}],
])('reads the query %s', (query, record) => {
  expect(convertQueryStringToObject(query)).toEqual(record);
});

// `null` is written out as text while `undefined` is left out, and a record with nothing to write
// leaves the path without a `?`.
it.each([
  ['/menu', undefined, '/menu'],
  ['/menu', {}, '/menu'],
  ['/menu', { q: 'a b', none: null, missing: undefined }, '/menu?q=a%20b&none=null'],
  ['/menu?x=1', { tab: { id: 2 } }, '/menu?x=1&tab=%7B%22id%22%3A2%7D'],
])('writes a query after %s', (path, record, written) => {
  expect(appendObjectToQueryString(path, record)).toBe(written);
});

it('finds the route behind a French path and lets given parameters win', () => {
  expect(processRouteAndParams('/compte?tab=1&from=mail', { tab: 2 })).toEqual({
    pathname: routes.account,
    params: { tab: 2, from: 'mail' },
  });
  // This longer path has its own entry in the map; it isn't worked out from `/numeriser`.
  expect(processRouteAndParams('/numeriser/kelmfolio').pathname).toBe(routes.kelmsForGood);
  expect(processLocalizedRoute('/cadeau?id=7')).toBe('/gift?id=7');
});

// With both flags set, the request for the code wins over sign-in mode. A static page goes by its
// own path, with or without a leading slash and also when nested under `params`, and falls back to
// the route's name without one.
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

it('follows a navigation state to its innermost route, built or not', () => {
  // The cart has no `state` yet, only the screen it was asked to open, so the name and parameters
  // come from its `params` while the key remains the cart's own, `c`.
  const cart = { name: routes.cart, key: 'c', params: { screen: routes.cartMain, params: { x: 1 } } };
  const tabs = { name: routes.tabs, state: { index: 1, routes: [{ name: '/home' }, cart] } };
  expect(getActiveRoute({ routes: [tabs] })).toEqual({
    pathname: routes.cartMain,
    path: undefined,
    params: { x: 1 },
    key: 'c',
  });
  // A route's `path` wins over its name, and its query is cut off.
  expect(getActiveRoute({ routes: [{ name: '/a', path: '/offers/12?x=1' }] })?.pathname).toBe('/offers/12');
  expect(getActiveRoute({})).toBeNull();
});

// A language without a form of its own, such as `it`, gets the default path. The result is null
// for a page that isn't localised and for a path that is already French.
it.each([
  ['/signin', 'fr', '/connectez-vous'],
  ['/scan', 'de', '/scan/kelm-rewards'],
  ['/scan', 'it', '/scan'],
  ['/connectez-vous', 'en', null],
  ['/offers', 'fr', null],
])('gives the form of %s in %s', (path, language, localised) => {
  expect(getInCodeLocalizedRouteForPath(path, language, 'CA')).toBe(localised);
});

it('localises the pages of the content system, where the last match decides', () => {
  const pages = [
    { path: { current: 'about' }, localePath: { fr: { current: 'ancien' } } },
    { path: { current: 'about' }, localePath: { fr: { current: 'a-propos' } } },
  ];
  expect(getStaticPagesLocalizedRouteForPath('about', pages, 'fr')).toBe('/a-propos');
  expect(getStaticPagesLocalizedRouteForPath('about', pages, 'de')).toBe('/about');
  // Page paths are stored without a leading slash, so one that has it finds no page.
  expect(getStaticPagesLocalizedRouteForPath('/about', pages, 'fr')).toBeNull();
  expect(getStaticPagesLocalizedRouteForPath('about', undefined, 'fr')).toBeNull();
  // The forms come in the order English, French, German, and equal ones are kept, so `/account`
  // appears twice.
  expect(getAllLocalizedVersionsOfRoute('account')).toEqual(['/account', '/compte', '/account']);
  expect(getAllLocalizedVersionsOfRoute('nowhere')).toEqual([]);
});

it('tells links and menu sections apart', () => {
  expect(['https://x.example', 'tel:+15550100', '/offers', 'offers'].map(isExternalLink)).toEqual([
    true,
    true,
    false,
    false,
  ]);
  // Both menus have sections, but an item of the menu isn't one.
  expect(['/menu/section-1', '/explore-menu/section-1', '/menu/item-1'].map(isSectionRoute)).toEqual([
    true,
    true,
    false,
  ]);
});
