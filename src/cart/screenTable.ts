/*
 * Maps the cart's routes to two lazily loaded screens that share one import. The root route gets
 * the cart itself, the deeper ones an entrance to it; neither needs a sign-in and both hide the
 * bottom bar.
 */
import { ROUTES } from '@/core/navigation/routes';
import type { ScreenTable } from '@/core/navigation/screenTable';
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';

const stack = () => import('./screens/Cart');

export const cartScreens: ScreenTable = [
  { route: ROUTES.CART.ROOT, screen: lazyScreen(stack, 'Cart'), needsSignIn: false, hidesBottomBar: true },
  {
    // While the cart is open, its own navigator handles these routes.
    route: [
      ROUTES.CART.MAIN,
      ROUTES.CART.ADD_EXTRAS,
      ROUTES.CART.PAYMENT.ROOT,
      ROUTES.CART.PAYMENT.STORE_CONFIRMATION,
    ],
    screen: lazyScreen(stack, 'CartEntrance'),
    needsSignIn: false,
    hidesBottomBar: true,
  },
];
