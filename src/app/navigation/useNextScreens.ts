import { useEffect } from 'react';
import type { Route } from '@/core/navigation/destination';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROUTES, routes } from '@/core/navigation/routes';
import noop from '@/core/utils/noop';
import { useAuthGetter } from '@/identity/authContext';
import { LazyScreens } from './lazyScreens';
import { screensByRoute } from './screens';

const AFTER_START_MS = 2000;
/** Time for a screen to slide in and to show what it has asked for. */
const AFTER_OPENING_MS = 1000;

/** Where each screen of an order can lead. The main menu preloads the pages of its tiles itself. */
const NEXT: Record<string, readonly Route[] | undefined> = {
  [ROUTES.MENU.MAIN]: [ROUTES.CART.ROOT],
  [ROUTES.MENU.MENU_CONTENT]: [ROUTES.PRODUCT_DETAIL, ROUTES.CART.ROOT],
  [ROUTES.PRODUCT_DETAIL]: [ROUTES.CART.ROOT],
  [ROUTES.STORE_LOCATOR.ROOT]: [routes.pickupMode, ROUTES.MENU.MAIN],
};

// Opening a screen tries again, and says so when it fails.
const preload = (route: Route) => screensByRoute.get(route)?.screen.preload?.().catch(noop);

/** Loads the screens to which the open one leads, so that the next press needn't wait for them. */
export function useNextScreens() {
  const getAuth = useAuthGetter();
  useEffect(() => {
    const timer = setTimeout(() => {
      LazyScreens.Scan.preload().catch(noop);
      preload(getAuth().isAuthenticated ? ROUTES.MENU.MAIN : ROUTES.SIGNUP);
    }, AFTER_START_MS);
    return () => clearTimeout(timer);
  }, [getAuth]);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const stop = navigationRef.addListener('state', () => {
      const next = NEXT[navigationRef.getCurrentRoute()?.name ?? ''];
      clearTimeout(timer);
      if (next) timer = setTimeout(() => next.forEach(preload), AFTER_OPENING_MS);
    });
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, []);
}
