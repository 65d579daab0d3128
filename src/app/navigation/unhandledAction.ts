/*
 * Turns a NAVIGATE action with an unknown screen name into one that the app can carry out. The
 * branches run from fixed names to path prefixes, then to the link configuration, and what is left
 * opens as a static page.
 */
import type { NavigationAction } from '@react-navigation/native';
import { isMenuTabRoute } from '@/core/navigation/activeRoute';
import { navigationRef } from '@/core/navigation/navigationRef';
import type { RouteParams } from '@/core/navigation/routeAndParams';
import { ROUTES } from '@/core/navigation/routes';
import { linking } from '../links/linking';

interface Request {
  name?: unknown;
  params?: RouteParams;
}

const GIFT_PATH = `${ROUTES.ACCEPT_GIFT}/`;

/** The screen behind a path such as "/order-confirmation/A7", which no screen has as its name. */
function findScreen(path: string) {
  // The last route of the parsed state is the one that would be on top.
  const route = path.startsWith('/') && linking.getStateFromPath(path, linking.config)?.routes.at(-1);
  // A static route, or one named like the path itself, tells nothing new and counts as not found.
  return route && route.name !== path && route.name !== ROUTES.STATIC ? route : undefined;
}

/** Answers a request to go to a screen that no navigator knows. */
export function handleUnhandledAction({ type, payload }: Readonly<NavigationAction>) {
  if (type !== 'NAVIGATE') return;
  const request: Request = payload ?? {};
  const target = String(request.name ?? '');

  if (target === ROUTES.MENU.ROOT) {
    navigationRef.navigate(ROUTES.MENU.MAIN, request, { pop: true });
  } else if (isMenuTabRoute(target)) {
    navigationRef.navigate(ROUTES.MENU.MAIN, { tab: target }, { pop: true });
  } else if (target === ROUTES.SUPPORT.CATEGORIES) {
    navigationRef.navigate(ROUTES.SUPPORT.ROOT, undefined, { pop: true });
  } else if (target.startsWith('#')) {
    return;
  } else if (target.startsWith(ROUTES.ACCEPT_GIFT)) {
    const { fromName, offerName } = request.params ?? {};
    // "/accept-gift/T7" splits into "" and "T7", so the token is "T7"; without an id it is
    // undefined.
    navigationRef.navigate(ROUTES.ACCEPT_GIFT, { token: target.split(GIFT_PATH)[1], fromName, offerName });
  } else {
    const screen = findScreen(target);
    // Params sent with the request win over those read from the path.
    const params = { ...screen?.params, ...request.params };
    if (!screen) return navigationRef.navigate(ROUTES.STATIC, { staticPagePath: target });
    // A dispatched action can carry the path along with the screen's name.
    navigationRef.dispatch({ type, payload: { name: screen.name, params, path: target, pop: true } });
  }
}
