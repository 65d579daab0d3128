import { ROUTES, routes } from '@/core/navigation/routes';
import type { ScreenTable } from '@/core/navigation/screenTable';
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';

declare module '@/core/navigation/destination' {
  interface ParamsByRoute {
    /** 0 is the rewards code, 1 the KelmCard. */
    [ROUTES.SCAN]: { tab?: number | string };
  }
}

export const scanScreens: ScreenTable = [
  {
    route: routes.redeem,
    screen: lazyScreen(() => import('./screens/redeem/Redeem'), 'Redeem'),
    needsSignIn: true,
    alsoInScanTab: true,
    link: true,
  },
];
