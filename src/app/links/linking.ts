import { getStateFromPath, type LinkingOptions, type ParamListBase } from '@react-navigation/native';
import { createURL } from 'expo-linking';
import { appendObjectToQueryString, convertQueryStringToObject } from '@/core/navigation/queryString';
import { processRouteAndParams, type RouteParams } from '@/core/navigation/routeAndParams';
import { ROUTES, routes } from '@/core/navigation/routes';

type Linking = LinkingOptions<ParamListBase>;

/** These answer to their own names. */
const byTheirNames = [
  ROUTES.KELMS_FOR_GOOD,
  ROUTES.HOCKEY_CHALLENGE,
  ROUTES.OFFER_ACTIVATION,
  ROUTES.OFFERS,
  ROUTES.KELMSITFORWARD,
  ROUTES.KELMS_REWARDS.TAB,
  ROUTES.STORE_LOCATOR.ROOT,
  ROUTES.STORE_LOCATOR.DELIVERY,
  ROUTES.STORE_LOCATOR.SERVICE_MODE,
  ROUTES.MENU.ROOT,
  ROUTES.MENU.MAIN,
  ROUTES.MENU.FAVORITES.EDIT,
  ROUTES.SCAN_TAB,
  ROUTES.DISCOVER_TAB,
  ROUTES.STATIC,
  ROUTES.CONFIRM_JWT,
  ROUTES.LLTW,
  ROUTES.LLTW_FR,
  ROUTES.LLTW_SHARED_ROLLS,
  ROUTES.SUPPORT.ROOT,
  ROUTES.SUPPORT.CATEGORY,
  ROUTES.SUPPORT.FORM,
  ROUTES.SUPPORT.ORDERS,
  ROUTES.ACCEPT_GIFT,
  ROUTES.COMM_PREFS,
  ROUTES.COMMUNITY,
  ROUTES.KELMS_WORD_CHALLENGE,
  ROUTES.KELM_SHOP,
  ROUTES.ACCOUNT.SUPPORT.ROOT,
  ROUTES.ACCOUNT.SUPPORT.CHATBOT,
];

const screens = {
  ...Object.fromEntries(byTheirNames.map((name) => [name, name])),
  [ROUTES.HOME]: ROUTES.HOME_TAB,
  [ROUTES.STORE_LOCATOR.STORE_INFO]: `${ROUTES.STORE_LOCATOR.STORE_INFO}/:id`,
  [ROUTES.ORDER_CONFIRMATION]: `${ROUTES.ORDER_CONFIRMATION}/:orxOrderId`,
  [ROUTES.MENU.MENU_CONTENT]: `${ROUTES.MENU.ROOT}/:id`,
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

const PRODUCT_PATHS = '/menu/';

function getProductState(path: string) {
  const [pathname = '', query] = path.split(/\?(.*)/s);
  const id = pathname.split(PRODUCT_PATHS)[1];
  const params = { ...(id && { id }), ...(query !== undefined && convertQueryStringToObject(query)) };
  return { routes: [{ name: ROUTES.PRODUCT_DETAIL, params, path }] };
}

/** Signing in has no screen of its own: it is the other half of signing up. */
const getAccountState = (params: RouteParams, activeRouteIsSignIn: boolean) => ({
  routes: [
    { name: ROUTES.SIGNUP, params: { ...params, ...(activeRouteIsSignIn && { activeRouteIsSignIn }) } },
  ],
});

const getStateFromPathMiddleware: NonNullable<Linking['getStateFromPath']> = (path, options) => {
  if (path.startsWith(PRODUCT_PATHS) && isItemPickerOrComboRoute(path)) return getProductState(path);
  const { pathname, params } = processRouteAndParams(path);
  if (pathname === routes.signIn || pathname === routes.signUp) {
    return getAccountState(params, pathname === routes.signIn);
  }
  return getStateFromPath(appendObjectToQueryString(pathname, params), options);
};

export const linking = {
  prefixes: [createURL('/')],
  getStateFromPath: getStateFromPathMiddleware,
  config: { screens },
} satisfies Linking;
