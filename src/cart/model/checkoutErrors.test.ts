/*
 * Checks the order of the listed errors and the rule for a vehicle description.
 */
import { isVehicleDescriptionValid, listCheckoutErrors } from './checkoutErrors';

it('lists errors in the table’s order, however they are given', () => {
  // The false condition must drop out, and `cartPriceTooLow` must appear under its message id,
  // `minimumPriceError`.
  const errors = listCheckoutErrors({
    storeIsClosing: true,
    invalidOfferError: false,
    cartPriceTooLow: true,
    curbsideOrderError: true,
  });
  expect(errors.map(({ messageId }) => messageId)).toEqual([
    'curbsideOrderError',
    'minimumPriceError',
    'storeIsClosingError',
  ]);
});

// Two spaces are within the limit but hold no text.
it.each([
  ['van', 3, true],
  ['vans', 3, false],
  ['  ', 3, false],
  ['a very long van', undefined, true],
])('judges the vehicle %j with a limit of %s', (text, max, isValid) => {
  expect(isVehicleDescriptionValid(text, max)).toBe(isValid);
});
