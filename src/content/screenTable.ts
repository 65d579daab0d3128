/*
 * Lists the routes that open content screens. Most entries share the static page screen, which
 * finds its page by the `staticPagePath` parameter or, without one, by the name of its route. No
 * entry needs sign-in: that screen applies the sign-in rule to each page once it is loaded.
 */
import { ROUTES, routes } from '@/core/navigation/routes';
import type { ScreenTable } from '@/core/navigation/screenTable';
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';

/**
 * Made once and shared by three entries, so that they all use the same lazily loaded component.
 */
const StaticPage = lazyScreen(() => import('./screens/StaticPage'), 'StaticPage');

export const contentScreens: ScreenTable = [
  {
    route: ROUTES.STATIC,
    screen: StaticPage,
    needsSignIn: false,
    link: true,
    linkQuery: ['staticPagePath'],
    onePer: 'staticPagePath',
  },
  {
    route: routes.notFound404,
    screen: lazyScreen(() => import('./components/NotFound'), 'NotFound'),
    needsSignIn: false,
  },
  {
    route: ROUTES.ACCEPT_GIFT,
    screen: StaticPage,
    needsSignIn: false,
    link: true,
    linkQuery: ['token', 'fromName', 'offerName'],
  },
  // One screen for several routes: it shows the page whose path is the route.
  {
    route: [
      ROUTES.COMMUNITY,
      ROUTES.KELMCARDFAQ,
      ROUTES.KELMCARDTAC,
      ROUTES.KELMCARDTAC_US,
      ROUTES.KELMSITFORWARDFAQ,
      ROUTES.KELMSITFORWARDTAC,
      ROUTES.KELMS_ZKP_HOCKEY_CHALLENGE,
      routes.accountRequestInfo,
      routes.nutritionExplorer,
    ],
    screen: StaticPage,
    needsSignIn: false,
    link: true,
  },
];
