import { ROUTES } from '@/core/navigation/routes';
import type { ScreenTable } from '@/core/navigation/screenTable';
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';

interface RewardsParams {
  /** The tab that is shown first. */
  tab?: 'details' | 'redeem' | 'history';
}

declare module '@/core/navigation/destination' {
  interface ParamsByRoute {
    [ROUTES.KELMS_REWARDS.ROOT]: RewardsParams;
    [ROUTES.KELMS_REWARDS.TAB]: RewardsParams;
  }
}

const Rewards = lazyScreen(() => import('./screens/rewards/Rewards'), 'Rewards');

export const loyaltyScreens: ScreenTable = [
  { route: ROUTES.OFFERS, screen: lazyScreen(() => import('./screens/Offers'), 'Offers'), link: true },
  { route: ROUTES.KELMS_REWARDS.ROOT, screen: Rewards, link: true },
  { route: ROUTES.KELMS_REWARDS.TAB, screen: Rewards, link: true },
  {
    route: ROUTES.KELMS_REWARDS.SELECTION,
    screen: lazyScreen(() => import('./screens/tiers/RewardSelection'), 'RewardSelection'),
    alsoInScanTab: true,
  },
];
