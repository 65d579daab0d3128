/*
 * Checks `computeTip` row by row: subtotal, threshold, update, selection and the expected tip in
 * cents.
 */
import { computeTip, DEFAULT_TIP_SELECTION } from './tips';

// 900 plus 350 makes a base of 1250, above 1000, so 18% gives 225. A percent of 0 falls back to
// the selection; 0 dollars stands.
it.each([
  [2000, 0, {}, {}, 360],
  [1000, 1000, {}, {}, 300],
  [900, 1000, { otherDiscountAmount: 350 }, {}, 225],
  [299, 1000, {}, {}, 54],
  [1001, 1000, { newTipOption: 'percent', newTipAmount: 15 }, {}, 150],
  [800, 1000, { newTipOption: 'percent', newTipAmount: 0 }, {}, 300],
  [800, 1000, { newTipOption: 'dollar', newTipAmount: 0 }, {}, 0],
  [2000, 0, {}, { isOtherSelected: true, otherAmount: 5 }, 500],
] as const)(
  'tips on %i cents with threshold %i, %j %j',
  (subTotalCents, threshold, update, selection, tip) => {
    const base = { subTotalCents, otherDiscountAmount: 0 };
    expect(computeTip({ ...base, ...update }, { ...DEFAULT_TIP_SELECTION, ...selection }, threshold)).toBe(
      tip,
    );
  },
);
