/*
 * Checks which message blocks a payment. The first row shows that paying the whole balance with
 * the whole account is allowed.
 */
import { getDisabledMessage } from './payment';

it.each([
  [{ paymentCents: 500, owingCents: 500, availableCents: 500 }, undefined],
  [{ paymentCents: 501, owingCents: 500, availableCents: 900 }, 'More than your current balance'],
  [{ paymentCents: 500, owingCents: 500, availableCents: 499 }, 'Not enough funds in this account'],
  [{ paymentCents: 500, owingCents: 500 }, 'Select a payment method'],
])('a payment of %o', (payment, message) => {
  expect(getDisabledMessage(payment)).toBe(message);
});
