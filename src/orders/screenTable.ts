/*
 * Registers the order screens with the navigation and declares the parameters that two of their
 * routes take. The screens are imported inside functions, so their code is loaded on demand.
 */
import type { ModalType } from '@/cart/components/totals/orderDetailsConstants';
import { ROUTES, routes } from '@/core/navigation/routes';
import type { ScreenTable } from '@/core/navigation/screenTable';
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';

declare module '@/core/navigation/destination' {
  interface ParamsByRoute {
    /**
     * showToast may be a string because a link's query carries text; the page accepts both true
     * and 'true'.
     */
    [routes.orderConfirmation]: { orxOrderId: string; showToast?: boolean | string };
    [routes.ordersDetails]: { orxOrderId: string; modalType?: ModalType };
  }
}

export const orderScreens: ScreenTable = [
  {
    route: ROUTES.ORDER_CONFIRMATION,
    screen: lazyScreen(() => import('./screens/confirmation/OrderConfirmationScreen'), 'OrderConfirmation'),
    link: `${ROUTES.ORDER_CONFIRMATION}/:orxOrderId`,
    linkQuery: ['showToast'],
    needsSignIn: true,
  },
  {
    route: routes.orders,
    screen: lazyScreen(() => import('./screens/history/Orders'), 'Orders'),
    needsSignIn: false,
  },
  {
    route: routes.ordersDetails,
    screen: lazyScreen(() => import('./screens/details/OrderDetails'), 'OrderDetails'),
    needsSignIn: false,
  },
];
