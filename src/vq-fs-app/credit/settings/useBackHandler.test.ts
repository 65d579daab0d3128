/*
 * Checks the reordering of routes as a plain function, without a navigator.
 */
import { withRouteUnderLast } from './useBackHandler';

it('moves the account under its settings, and drops the first step of a replacement', () => {
  const account = { name: 'creditAccount', params: { initializeWithTab: 1 } };
  const [home, step, settings] = ['home', 'creditReissueCardStep1', 'creditAccountSettings'].map((name) => ({
    name,
  }));
  // The first account entry is the one kept, so its tab parameter survives.
  expect(
    withRouteUnderLast([account, home, { name: 'creditAccount' }, step, settings], 'creditAccount'),
  ).toEqual([home, account, settings]);
  // With no account in the stack, a bare one is added.
  expect(withRouteUnderLast([settings], 'creditAccount')).toEqual([{ name: 'creditAccount' }, settings]);
});
