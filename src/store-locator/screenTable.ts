/*
 * Maps the store locator's routes to their screens and declares the params of the store route.
 * Screens are given as dynamic imports with the name of the export to show, and each entry sets
 * its own options for sign-in, links and the bottom bar.
 */
import { ROUTES, routes } from '@/core/navigation/routes';
import type { ScreenTable } from '@/core/navigation/screenTable';
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';

declare module '@/core/navigation/destination' {
  interface ParamsByRoute {
    /** The store's id in the content system, or its number. */
    [routes.store]: { id?: string; storeNumber?: string };
  }
}

/**
 * Options hold for a whole entry, so routes that share a screen are split where an option differs:
 * the address routes have a `link`, the pickup routes do not.
 */
export const storeLocatorScreens: ScreenTable = [
  {
    route: [ROUTES.STORE_LOCATOR.ROOT, ROUTES.STORE_LOCATOR.SERVICE_MODE],
    screen: lazyScreen(() => import('./screens/StoreLocator'), 'StoreLocatorDeprecated'),
    needsSignIn: false,
    link: true,
  },
  {
    route: routes.serviceModeCatering,
    screen: lazyScreen(() => import('./screens/StoreLocator'), 'StoreLocatorDeprecated'),
    needsSignIn: false,
  },
  {
    route: [routes.pickupMode, routes.noDeliveryStores],
    screen: lazyScreen(() => import('./screens/StoreLocatorRoutes'), 'StoreLocatorRoutes'),
    needsSignIn: false,
    hidesBottomBar: true,
  },
  {
    route: [routes.address, '/store-locator/location-service'],
    screen: lazyScreen(() => import('./screens/StoreLocatorRoutes'), 'StoreLocatorRoutes'),
    needsSignIn: false,
    hidesBottomBar: true,
    link: true,
  },
  {
    route: ROUTES.STORE_LOCATOR.STORE_INFO,
    screen: lazyScreen(() => import('./screens/StoreInfo'), 'StoreInfo'),
    needsSignIn: false,
    link: `${ROUTES.STORE_LOCATOR.STORE_INFO}/:id`,
  },
];
