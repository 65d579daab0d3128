import { ROUTES, routes } from '@/core/navigation/routes';
import type { ScreenTable } from '@/core/navigation/screenTable';
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';

declare module '@/core/navigation/destination' {
  interface ParamsByRoute {
    /** 0 is the rewards code, 1 the KelmCard. */
    [ROUTES.SCAN]: { tab?: number | string };
    /** With both, the tab shows its first page again, whatever the guest has left open there. */
    [ROUTES.SCAN_TAB]: { screen?: typeof ROUTES.SCAN; pop?: boolean };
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
