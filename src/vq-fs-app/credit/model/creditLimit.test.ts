/*
 * Checks the order in which the limit rules apply and how stepping treats amounts that aren't
 * multiples of 50.
 */
import { getCopy } from '../../copy/copy';
import { stepLimit, validateInput } from './creditLimit';

it.each([
  [0, undefined, 'multipleOf50'],
  [75, undefined, 'multipleOf50'],
  [10_001, undefined, 'moreThan10k'],
  [500, 1000, 'lowerThanCurrentLimit'],
  [1000, 1000, undefined],
  [10_000, undefined, undefined],
  [undefined, 1000, undefined],
] as const)('a limit of %s over one of %s: %s', (amount, current, problem) => {
  expect(validateInput(amount, current)).toBe(
    problem ? getCopy().CreditLimitFunding.errorMessages[problem] : '',
  );
});

it('steps from a typed limit to the nearest allowed one', () => {
  // 575 is 11.5 steps, so up gives 12 steps (600) and down gives 11 (550). The last two land on
  // 500 and 99,950 and are clamped.
  expect([
    stepLimit(575, 1, 50),
    stepLimit(575, -1, 50),
    stepLimit(550, -1, 550),
    stepLimit(99_999, -1, 50),
  ]).toEqual([600, 550, 550, 10_000]);
});
