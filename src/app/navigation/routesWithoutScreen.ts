import type { Route } from '@/core/navigation/destination';
import { ROUTES, routes } from '@/core/navigation/routes';
import type { ScreenEntry } from '@/core/navigation/screenTable';

const plain: readonly Route[] = [
  routes.serviceModeCatering,
  routes.deliveryStoreOpen,

  routes.accountRequestInfo,

  routes.loyaltyOfferList,
  routes.rewardsOnboarding,
  routes.kelmsRewardsNew,
];

/** Routes that the app already goes to. Each opens the fallback until a feature's table has it. */
export const routesWithoutScreen: readonly Omit<ScreenEntry, 'screen'>[] = [
  { route: ROUTES.OFFER_ACTIVATION, needsSignIn: true, link: true },
  {
    link: true,
    route: [ROUTES.ACCEPT_GIFT],
  },
  { route: plain },
];
