import { processRouteAndParams, type RouteParams } from './routeAndParams';
import { routes } from './routes';

export interface ActiveRoute {
  /** The route as a guest would know it: a path without query, never a navigator's name. */
  pathname: string;
  path?: string;
  params: RouteParams;
  key?: string;
}

interface StateRoute {
  name: string;
  key?: string;
  path?: string;
  params?: object;
  state?: RouteState;
}

/** What is read of the navigation library's state. */
export interface RouteState {
  index?: number;
  routes?: readonly StateRoute[];
}

/** Where a navigator that isn't built yet is to start. */
interface NestedTarget {
  screen: string;
  path?: string;
  params?: RouteParams;
}

export const defaultRoute: ActiveRoute = { pathname: routes.base, path: undefined, params: {} };

export const navigatorsNameSanitizationMap: ReadonlyMap<string, string> = new Map<string, string>([
  [routes.drawer, routes.base],
  [routes.tabs, routes.base],
  [routes.baseMain, routes.base],
  [routes.menuMain, routes.menu],
  [routes.menuEmpty, routes.menu],
  [routes.offersList, routes.loyaltyOfferList],
]);

function signUpRoute({ showOtpForm, activeRouteIsSignIn }: RouteParams) {
  if (showOtpForm) return routes.confirmOtp;
  return activeRouteIsSignIn ? routes.signIn : routes.signUp;
}

/** These two paths are tabs of the main menu, not screens. */
export const isMenuTabRoute = (path: unknown): path is typeof routes.menuRecent | typeof routes.favorites =>
  path === routes.menuRecent || path === routes.favorites;

export function sanitizeNavigatorsName(name = '', params: RouteParams = {}): string {
  if (name === routes.staticPage || name === routes.modalStaticPage) {
    const { staticPagePath } = (params.params ?? params) as RouteParams;
    return typeof staticPagePath === 'string' ? `/${staticPagePath.replace(/^\//, '')}` : name;
  }
  if (name === routes.signUp) return signUpRoute(params);
  if ((name === routes.menuMain || name === routes.menu) && isMenuTabRoute(params.tab)) return params.tab;
  return navigatorsNameSanitizationMap.get(name) ?? name.replace(/\?.*/s, '');
}

const isNestedTarget = (params: RouteParams | NestedTarget): params is NestedTarget =>
  Boolean(params.screen) && !('name' in params && params.name);

export function getActiveRoute({ index = 0, routes: stateRoutes = [] }: RouteState): ActiveRoute | null {
  const route = stateRoutes[index];
  if (!route) return null;
  if (route.state) return getActiveRoute(route.state);

  const params = (route.params ?? {}) as RouteParams;
  if (!isNestedTarget(params)) {
    // `route.path` is empty after a link to the app's root.
    const pathname = sanitizeNavigatorsName(route.path || route.name, params);
    return { pathname, path: route.path, params, key: route.key };
  }
  const target = processRouteAndParams(params.path ?? params.screen, params.params);
  return {
    pathname: sanitizeNavigatorsName(target.pathname, target.params),
    path: params.path,
    params: target.params,
    key: route.key,
  };
}
