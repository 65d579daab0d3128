/*
 * Checks that French paths resolve to their routes with the query kept.
 */
import { processLocalizedRoute, processRouteAndParams } from './routeAndParams';
import { routes } from './routes';

// The query's `tab=1` gives way to `tab: 2`, while `from` passes through.
it('finds the route behind a French path and lets given parameters win', () => {
  expect(processRouteAndParams('/compte?tab=1&from=mail', { tab: 2 })).toEqual({
    pathname: routes.account,
    params: { tab: 2, from: 'mail' },
  });
  expect(processRouteAndParams('/numeriser/kelmfolio').pathname).toBe(routes.kelmsForGood);
  expect(processLocalizedRoute('/cadeau?id=7')).toBe('/gift?id=7');
});
