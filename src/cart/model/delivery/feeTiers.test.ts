/*
 * Checks which fee tier a subtotal in cents gets, and from where small-cart fees end.
 */
import { findFeeTier } from './feeTiers';

const table = {
  1500: { app: { serviceFeePercent: 5 } },
  0: { app: { serviceFeePercent: 10, smallCartFee: 199 } },
};

// For the app, 1500 is the first threshold above 0 without a small-cart fee, so both 1000 and 1500
// cents report it.
it.each([
  [table, 1000, 10, 1500],
  [table, 1500, 5, 1500],
  [{ ...table, 2000: { web: { serviceFeePercent: 3 } } }, 2500, 0, 0],
  [{ many: null }, 1000, 0, 0],
  [undefined, 1000, 0, 0],
])('finds the tier of %j at %d cents', (tiers, subtotal, percent, threshold) => {
  expect(findFeeTier(tiers, 'app', subtotal)).toMatchObject({
    tier: { serviceFeePercent: percent },
    smallCartFeeThreshold: threshold,
  });
});
