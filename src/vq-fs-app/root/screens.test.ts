/*
 * Collects the shared route names that have no screen, leaving out the splash route, and expects
 * none.
 */
import { sharedRouteNames } from '../navigation/routeNames';
import { SPLASH } from '../navigation/routes';
import { screens } from './screens';

it('has a screen for every route that flows, links and notices lead to', () => {
  expect(sharedRouteNames.filter((name) => name !== SPLASH && !screens[name])).toEqual([]);
});
