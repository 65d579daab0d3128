/*
 * Declares the campaign's two screens for the app's navigation. Both are loaded through a dynamic
 * import, and both are marked as linkable, open without sign-in and without the bottom bar. The
 * module augmentation gives the shared rolls route its typed `token` parameter.
 */
import { ROUTES } from '@/core/navigation/routes';
import type { ScreenTable } from '@/core/navigation/screenTable';
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';

declare module '@/core/navigation/destination' {
  interface ParamsByRoute {
    [ROUTES.LLTW_SHARED_ROLLS]: { token: string | number | (string | number)[] };
  }
}

export const campaignScreens: ScreenTable = [
  {
    route: [ROUTES.LLTW, ROUTES.LLTW_FR],
    screen: lazyScreen(() => import('./screens/LiftLidToWin'), 'LiftLidToWin'),
    needsSignIn: false,
    hidesBottomBar: true,
    link: true,
  },
  {
    route: ROUTES.LLTW_SHARED_ROLLS,
    screen: lazyScreen(() => import('./screens/SharedRollsPage'), 'LiftLidToWinSharedRolls'),
    needsSignIn: false,
    hidesBottomBar: true,
    link: true,
    linkQuery: ['token'],
  },
];
