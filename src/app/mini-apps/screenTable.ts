/*
 * Lists the two mini-app routes with their navigation flags; each screen's code is imported
 * lazily, and only the word challenge needs a sign-in and has `link` set.
 */
import { ROUTES } from '@/core/navigation/routes';
import type { ScreenTable } from '@/core/navigation/screenTable';
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';

export const miniAppScreens: ScreenTable = [
  {
    route: ROUTES.FS,
    screen: lazyScreen(() => import('./WalletWidget'), 'WalletWidget'),
    needsSignIn: false,
    hidesBottomBar: true,
  },
  {
    route: ROUTES.KELMS_WORD_CHALLENGE,
    screen: lazyScreen(() => import('./KelmsWordChallenge'), 'KelmsWordChallenge'),
    needsSignIn: true,
    hidesBottomBar: true,
    link: true,
  },
];
