/*
 * Joins the features' screen tables into one map from route to entry and declares the result to
 * the navigation core. The root stack and the scan tab both draw their screens from this map. It
 * all runs once, when the module is first loaded.
 */
import { campaignScreens } from '@/campaigns/screenTable';
import { cartScreens } from '@/cart/screenTable';
import { contentScreens } from '@/content/screenTable';
import type { Route } from '@/core/navigation/destination';
import { ROUTES } from '@/core/navigation/routes';
import { declareScreens, routesOf, type ScreenEntry, type ScreenTable } from '@/core/navigation/screenTable';
import { homeScreens } from '@/home/screenTable';
import { withAuthRequired } from '@/identity/guards/AuthRequired';
import { identityScreens } from '@/identity/screenTable';
import { supportScreens } from '@/identity/support/screenTable';
import { loyaltyScreens } from '@/loyalty/screenTable';
import { menuScreens } from '@/menu/screenTable';
import { orderScreens } from '@/orders/screenTable';
import { paymentScreens } from '@/payments/screenTable';
import { restaurantScreens } from '@/restaurants/screenTable';
import { scanScreens } from '@/scan/screenTable';
import { storeLocatorScreens } from '@/store-locator/screenTable';
import { miniAppScreens } from '../mini-apps/screenTable';
import { onboardingScreens } from '../onboarding/screenTable';

/**
 * If two tables hold the same route, the entry of the later table wins, because a `Map` keeps the
 * last value for a key.
 */
const tables: readonly ScreenTable[] = [
  // One line for each feature.
  identityScreens,
  onboardingScreens,
  supportScreens,
  homeScreens,
  contentScreens,
  campaignScreens,
  miniAppScreens,
  paymentScreens,
  menuScreens,
  cartScreens,
  orderScreens,
  loyaltyScreens,
  scanScreens,
  restaurantScreens,
  storeLocatorScreens,
];

/**
 * Only the exact value `true` adds the guard. `preload` is put on the guarded component by hand,
 * so that it can still be loaded ahead like the others.
 */
const withGuard = (entry: ScreenEntry): ScreenEntry =>
  entry.needsSignIn === true
    ? { ...entry, screen: Object.assign(withAuthRequired(entry.screen), { preload: entry.screen.preload }) }
    : entry;

/** The screens that lie over the tabs. */
export const screensByRoute: ReadonlyMap<Route, ScreenEntry> = new Map(
  tables
    .flat()
    .map(withGuard)
    .flatMap((entry) => routesOf(entry).map((route) => [route, entry] as const)),
);

// The scan tab and its page are declared by hand. For the rest `route` comes after the spread, so
// an entry with two routes is declared twice, each time with a single one.
declareScreens([
  { route: [ROUTES.SCAN_TAB, ROUTES.SCAN], needsSignIn: true, linkQuery: ['tab'] },
  ...[...screensByRoute].map(([route, entry]) => ({ ...entry, route })),
]);
