/*
 * Checks how a typed tip becomes dollars or an error.
 */
import { readTypedTip } from './typedTip';

// A tip may equal the subtotal or the $50 maximum; 1235 cents on 1234 is refused.
it.each([
  ['$12.34', 1234, 12.34, undefined],
  ['$12.35', 1234, 0, 'tipAmountMaxError'],
  ['$50', 9000, 50, undefined],
  ['$50.01', 9000, 0, 'tipAmountMaxError'],
  ['$1,5', 9000, 1.5, undefined],
  ['$1.2.3', 9000, 1.23, undefined],
  ['$.', 9000, 0, 'tipAmountMaxError'],
  ['$abc', 9000, 0, 'tipAmountError'],
])('reads "%s" on a subtotal of %i as %d', (typed, subTotalCents, dollars, error) => {
  expect(readTypedTip(typed, subTotalCents)).toEqual({ text: expect.any(String), dollars, error });
});
