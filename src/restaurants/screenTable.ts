/*
 * Registers two delivery screens with the navigation, each imported lazily, and declares the
 * parameters that the delivery outcome routes accept.
 */
import { ROUTES, routes } from '@/core/navigation/routes';
import type { ScreenTable } from '@/core/navigation/screenTable';
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';

interface DeliveryOutcomeParams {
  /** When the first store delivers again, as ISO text. */
  nextEarliestOpen?: string;
}

/**
 * Merges into the interface of the navigation module, so these parameters are type-checked there;
 * it adds nothing at run time.
 */
declare module '@/core/navigation/destination' {
  interface ParamsByRoute {
    [routes.deliveryStoresClosed]: DeliveryOutcomeParams;
    [routes.noDeliveryStores]: DeliveryOutcomeParams;
  }
}

export const restaurantScreens: ScreenTable = [
  {
    route: ROUTES.STORE_LOCATOR.DELIVERY,
    screen: lazyScreen(() => import('./delivery/screens/DeliveryAddress'), 'DeliveryAddress'),
    needsSignIn: false,
    hidesBottomBar: true,
    link: true,
  },
  {
    route: routes.deliveryStoresClosed,
    screen: lazyScreen(() => import('./delivery/screens/DeliveryStoresClosed'), 'DeliveryStoresClosed'),
    needsSignIn: false,
    hidesBottomBar: true,
  },
];
