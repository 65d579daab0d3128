/*
 * Lists the loyalty screens by route, each with its sign-in and link settings, for the navigation
 * to read. It also merges the parameters of the two rewards routes into the shared `ParamsByRoute`
 * type, so both accept the same optional tab. The screens come from dynamic imports.
 */
import { ROUTES, routes } from '@/core/navigation/routes';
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

/**
 * Declared outside the table because three routes show it; the reward selection has one route and
 * is declared in place.
 */
const Offers = lazyScreen(() => import('./screens/Offers'), 'Offers');
const Rewards = lazyScreen(() => import('./screens/rewards/Rewards'), 'Rewards');

export const loyaltyScreens: ScreenTable = [
  { route: ROUTES.OFFERS, screen: Offers, needsSignIn: false, link: true },
  { route: ROUTES.OFFER_ACTIVATION, screen: Offers, needsSignIn: 'ownGuard', link: true },
  {
    route: routes.loyaltyOfferList,
    screen: Offers,
    needsSignIn: false,
    link: `${routes.loyaltyOfferList}/:offerId`,
  },
  { route: ROUTES.KELMS_REWARDS.ROOT, screen: Rewards, needsSignIn: false, link: true, linkQuery: ['tab'] },
  { route: ROUTES.KELMS_REWARDS.TAB, screen: Rewards, needsSignIn: false, link: true, linkQuery: ['tab'] },
  {
    route: ROUTES.KELMS_REWARDS.SELECTION,
    screen: lazyScreen(() => import('./screens/tiers/RewardSelection'), 'RewardSelection'),
    needsSignIn: false,
    alsoInScanTab: true,
  },
];
