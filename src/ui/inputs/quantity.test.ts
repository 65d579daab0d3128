/*
 * Checks the arithmetic of a quantity apart from the component: settling a typed number, and
 * stepping by a button.
 */
import { settleQuantity, stepQuantity } from './quantity';

const rules = { value: 3, min: 1, max: 10, step: 1 };

// Rounding comes before the last clamp: 5 with a step of 2 is 2.5 steps, rounded to 3, which makes
// 6, and a maximum of 5 brings it back to 5.
it.each([
  ['takes what is allowed', 7, {}, 7],
  ['stops at the highest', 15, {}, 10],
  ['stops at the lowest', 0, {}, 1],
  ['rounds half a step up', 5, { value: 2, step: 2 }, 6],
  ['never rounds past the highest', 5, { value: 4, step: 2, max: 5 }, 5],
  ['never rounds below the lowest', 1, { min: 1, step: 3 }, 1],
  ['keeps fractions of the step', 1.3, { step: 0.5 }, 1.5],
  ['goes no lower than it may', 2, { disableDecrement: true }, 3],
  ['goes no higher than it may', 4, { disableIncrement: true }, 3],
  ['does not round higher than it may', 3, { disableIncrement: true, step: 2 }, 3],
])('%s', (_, typed, change, settled) => {
  expect(settleQuantity(typed, { ...rules, ...change })).toBe(settled);
});

// The columns are the change, the value before and the value after.
it.each([
  [2, 3, 5],
  [-2, 3, 1],
  [2, 9, 10],
  [-2, 2, 1],
])('steps by %d from %d to %d', (by, value, next) => {
  expect(stepQuantity(by, { ...rules, value })).toBe(next);
});
