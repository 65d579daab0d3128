/*
 * Checks that the catering flag picks the right one of two minimums.
 */
import { determineMinimum } from './limits';

test('catering has a minimum of its own', () => {
  const limits = { minLimit: 500, minCateringLimit: 5000 };
  expect([false, true].map((isCatering) => determineMinimum({ ...limits, isCatering }))).toEqual([500, 5000]);
});
