/*
 * Checks amounts in cents and in dollars. No language is passed, so the expected texts need the
 * current one to be English.
 */
import { formatAmount, formatBalance as formatCents, formatToLocaleString } from './cents';

test('writes the amounts of transactions', () => {
  expect([formatCents(-123456), formatCents(0)]).toEqual(['-$1,234.56', '$0.00']);
  // The outgoing -1234 shows neither a minus nor a plus.
  expect([formatAmount(1234), formatAmount(1234, { writeSign: false }), formatAmount(-1234)]).toEqual([
    '+$12.34',
    '$12.34',
    '$12.34',
  ]);
});

test('a number of dollars is grouped, and keeps its cents', () => {
  expect([1234.5, 7, 19.99].map(formatToLocaleString)).toEqual(['1,234.50', '7.00', '19.99']);
});
