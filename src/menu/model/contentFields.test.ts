/*
 * Pins down how content fields read when parts are missing, and when a mutation counts as done.
 */
import {
  maybeLinkAction,
  maybeLocaleRaw,
  maybeNumber,
  maybeOffersPageMarketingTiles,
  mutationDidSucceed,
} from './contentFields';

test('what an editor has left out reads as null, and zero stays', () => {
  expect([maybeLocaleRaw({}), maybeNumber(undefined), maybeNumber(0)]).toEqual([null, null, 0]);
  expect(maybeLinkAction({ actionText: { locale: 'Order' } })).toEqual({ actionText: 'Order', route: null });
  // A null tile isn't dropped but becomes a tile of nulls, so the others keep their places.
  expect(maybeOffersPageMarketingTiles([null, { customPosition: 0 }])).toMatchObject([
    { customPosition: null, marketingTileReference: null },
    { customPosition: 0 },
  ]);
});

test('a mutation has succeeded once it has ended with data and no error', () => {
  const done = { called: true, loading: false, data: {} };
  // Each entry overrides `done`; the empty one leaves it whole and is the only success.
  const results = [{}, { called: false }, { loading: true }, { error: 'refused' }, { data: null }];
  expect(results.map((result) => mutationDidSucceed({ ...done, ...result }))).toEqual([
    true,
    false,
    false,
    false,
    false,
  ]);
});
