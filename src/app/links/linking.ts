import { getStateFromPath, type LinkingOptions, type ParamListBase } from '@react-navigation/native';
import { createURL } from 'expo-linking';
import { isLinkToStaticPage } from '@/content/model/staticPages';
import { isMenuTabRoute } from '@/core/navigation/activeRoute';
import { matchPath } from '@/core/navigation/location/pathPattern';
import { appendObjectToQueryString, convertQueryStringToObject } from '@/core/navigation/queryString';
import { processRouteAndParams, type RouteParams } from '@/core/navigation/routeAndParams';
import { ROUTES, routes } from '@/core/navigation/routes';
import { LINK_QUERIES } from '@/core/navigation/screenTable';
import { screensByRoute } from '../navigation/screens';
import { withoutEndSlash } from './linkRules';

type Linking = LinkingOptions<ParamListBase>;

const linkedScreens = [...screensByRoute].flatMap(([route, { link }]) =>
  link ? [[route, link === true ? route : link]] : [],
);

const screens = {
  ...Object.fromEntries(linkedScreens),
  [ROUTES.HOME]: ROUTES.HOME_TAB,
  [ROUTES.SCAN_TAB]: ROUTES.SCAN_TAB,
  [ROUTES.DISCOVER_TAB]: ROUTES.DISCOVER_TAB,
  [ROUTES.FS]: {
    path: '/kelmsfinancial',
    initialRouteName: ROUTES.FS,
    screens: { fsSplashScreen: '/:p1?/:p2?/:p3?/:p4?/:p5?' },
  },
};

/** The page of one item, picker or combo. */
const isItemPickerOrComboRoute = (path: string) =>
  [ROUTES.MENU.ROOT, ROUTES.BROWSE_MENU].some((menu) =>
    ['item', 'picker', 'combo'].some((type) => path.startsWith(`${menu}/${type}-`)),
  );

const MENU_PATHS = '/menu/';
const MENU_SECTION = /^\/menu\/section-[\w-]+(\?|$)/;

/** The state for a page of the menu, whose path ends in its id. */
function getMenuPageState(name: string, path: string) {
  const [pathname = '', query] = path.split(/\?(.*)/s);
  const id = pathname.split(MENU_PATHS)[1];
  const params = { ...(id && { id }), ...(query !== undefined && convertQueryStringToObject(query)) };
  return { routes: [{ name, params, path }] };
}

/** Signing in has no screen of its own: it is the other half of signing up. */
const getAccountState = (params: RouteParams, activeRouteIsSignIn: boolean) => ({
  routes: [
    { name: ROUTES.SIGNUP, params: { ...params, ...(activeRouteIsSignIn && { activeRouteIsSignIn }) } },
  ],
});

const getStateFromPathMiddleware: NonNullable<Linking['getStateFromPath']> = (link, options) => {
  const path = withoutEndSlash(link);
  // The money mini-app's notices link to its screens, which only its splash screen may open.
  if (/^\/?fs\//.test(path)) return getStateFromPath(`${ROUTES.FS}/${path.replace(/^\//, '')}`, options);
  if (path.startsWith(MENU_PATHS) && isItemPickerOrComboRoute(path)) {
    return getMenuPageState(ROUTES.PRODUCT_DETAIL, path);
  }
  // Without this, the first section that a guest opens would wait until the paths of all screens are prepared.
  if (MENU_SECTION.test(path)) return getMenuPageState(ROUTES.MENU.MENU_CONTENT, path);
  const { pathname, params } = processRouteAndParams(path);
  const store = matchPath(`${routes.store}/:storeNumber/:slug/*`, pathname);
  if (store)
    return { routes: [{ name: routes.store, params: { storeNumber: store.params.storeNumber }, path }] };
  const gift = matchPath(`${ROUTES.ACCEPT_GIFT}/:token`, pathname);
  if (gift) return { routes: [{ name: ROUTES.ACCEPT_GIFT, params: { ...params, ...gift.params } }] };
  if (pathname === routes.menu) return { routes: [{ name: ROUTES.MENU.MAIN, params }] };
  if (isMenuTabRoute(pathname))
    return { routes: [{ name: ROUTES.MENU.MAIN, params: { ...params, tab: pathname } }] };
  if (isLinkToStaticPage(pathname))
    return { routes: [{ name: ROUTES.STATIC, params: { staticPagePath: pathname }, path }] };
  if (pathname === routes.signIn || pathname === routes.signUp) {
    return getAccountState(params, pathname === routes.signIn);
  }
  return getStateFromPath(appendObjectToQueryString(pathname, params), options);
};

const config = { screens };

/** The path of a link, with only those query parameters that the screen lets a link set. */
export function withAllowedQuery(path: string) {
  const [pathname = '', query = ''] = path.split(/\?(.*)/s);
  const screen = getStateFromPathMiddleware(pathname, config)?.routes.at(-1)?.name ?? '';
  const allowed = LINK_QUERIES.get(screen) ?? [];
  const kept = query
    .split('&')
    .filter((pair) => allowed.includes(pair.split('=')[0]?.replace('[]', '') ?? ''));
  return [pathname, ...(kept.length > 0 ? [kept.join('&')] : [])].join('?');
}

export const linking = {
  prefixes: [createURL('/')],
  getStateFromPath: getStateFromPathMiddleware,
  config,
} satisfies Linking;
