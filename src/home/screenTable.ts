/*
 * Ties the home area's routes to screens that load on demand; none of them needs a sign-in, and
 * the three campaign screens also set link.
 */
import { ROUTES } from '@/core/navigation/routes';
import type { ScreenTable } from '@/core/navigation/screenTable';
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';

/**
 * Shared by the three campaign screens, which are exports of one module; the name given to
 * lazyScreen tells which.
 */
const loadCampaigns = () => import('./web-views/campaignScreens');

export const homeScreens: ScreenTable = [
  {
    route: ROUTES.ACCOUNT.WEATHER,
    screen: lazyScreen(() => import('./weather/screens/WeatherSettings'), 'WeatherSettings'),
    needsSignIn: false,
  },
  {
    route: ROUTES.KELMS_FOR_GOOD,
    screen: lazyScreen(loadCampaigns, 'KelmsForGood'),
    needsSignIn: false,
    link: true,
  },
  {
    route: ROUTES.HOCKEY_CHALLENGE,
    screen: lazyScreen(loadCampaigns, 'HockeyChallenge'),
    needsSignIn: false,
    link: true,
  },
  { route: ROUTES.KELM_SHOP, screen: lazyScreen(loadCampaigns, 'KelmShop'), needsSignIn: false, link: true },
];
