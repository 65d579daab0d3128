/*
 * Checks the card form's rules from typing to sending: brand recognition, grouping, expiry, error
 * messages, single edits and the record handed to a processor. Most cases start from one valid
 * card and change a field or two, so an expected error can be traced to that change. Edits are
 * chained by feeding the state and errors of one into the next, as a form on screen would.
 */
import type { FormatMessage } from '@/core/locale/messageId';
import { applyMask } from '@/ui/inputs/mask';
import {
  type CardFormState,
  getCCFormErrors,
  getFraudPreventionValues,
  initialPaymentState,
  onCCFormChange,
  type PaymentValues,
  testCardPaymentState,
} from './cardForm';
import { transformPaymentValues } from './cardRecord';
import { formatExpirationDate, validateCreditCardNumber, validateExpiry } from './cardRules';
import { creditCardNumberMask } from './masks';

/**
 * Returns the message id itself, so expectations name ids and don't depend on a language.
 */
const format: FormatMessage = ({ id }) => id;
const good = testCardPaymentState();

/**
 * Takes the result of an earlier edit whole, so that errors carry over between steps.
 */
const edit = (
  { state, formErrors }: CardFormState,
  field: keyof PaymentValues,
  value = '',
  accepted?: string[],
) => onCCFormChange(field, value, state, formErrors, format, accepted);

// Only VISA is accepted here, so the other brands are recognised but not valid. 411111111111111
// has 15 digits, and a Visa number needs 13 or 16.
it.each([
  ['4111111111111111', 'VISA'],
  ['2223003122003222', 'MASTERCARD'],
  ['371449635398431', 'AMEX'],
  ['6011111111111117', 'DISCOVER'],
  ['3566002020360505', 'JCB'],
  ['30569309025904', 'DINERS_CLUB'],
  ['411111111111111', undefined],
  ['6006000000000013', undefined],
])('knows %s as %s', (digits, cardType) => {
  expect(validateCreditCardNumber(digits, ['VISA'])).toEqual({ cardType, isValid: cardType === 'VISA' });
});

// The mask joins groups with U+2000, not a plain space. The 17th digit of the second number is
// dropped.
it('groups a number by its brand', () => {
  const groupsOf = (digits: string) => applyMask(digits, creditCardNumberMask).split('\u2000');
  expect(groupsOf('371449635398431')).toEqual(['3714', '496353', '98431']);
  expect(groupsOf('41111111111111119')).toEqual(['4111', '1111', '1111', '1111']);
});

it('takes a card to the end of its month', () => {
  // Months count from 0 in Date, so these are the last minute of December 2030 and the first
  // moment after it. The card 12/30 passes at the one and has expired at the other.
  const [lastMoment, nextYear] = [new Date(2030, 11, 31, 23, 59), new Date(2031, 0, 1)];
  expect(
    ['12/30', '11/30', '13/31', '1/31', '12/3'].filter((text) => validateExpiry(text, lastMoment)),
  ).toEqual(['12/30']);
  const card = { expiryMonth: '12', expiryYear: '30' };
  expect(formatExpirationDate(card, format, lastMoment)).toBe('expire 12/30');
  expect(formatExpirationDate(card, format, nextYear)).toBe('expired 12/30');
});

// Where two rules hit the same field, the "required" message wins: three spaces as cvv are too
// short and also blank, and cvvIsRequired is what remains.
it.each<[Partial<PaymentValues>, object]>([
  [{}, {}],
  [{ isCardNumberValid: false }, { cardNumber: 'ccNumberIsNotValid' }],
  [{ isCardNumberValid: false, cardNumber: '' }, { cardNumber: 'cardNumberIsRequired' }],
  [{ cvv: '12' }, { cvv: 'cvvMustBeAtLeast3Digits' }],
  [{ cvv: '   ' }, { cvv: 'cvvIsRequired' }],
  [{ isExpiryValid: false }, { expiry: 'creditCardExpired' }],
  [{ isExpiryValid: false, expiry: '' }, { expiry: 'expirationDateIsRequired' }],
  [{ billingCity: null }, { billingCity: 'cityRequiredError' }],
  [{ billingZip: '' }, { billingZip: 'zipCodeRequiredError' }],
  [{ billingCountry: 'CAN' }, { billingZip: 'postalCodeInvalid' }],
  [
    { billingZip: '', billingCountry: undefined },
    { billingZip: 'postalCodeRequiredError', billingCountry: 'billingCountryIsARequiredField' },
  ],
])('refuses %j with %j', (changes, expected) => {
  expect(getCCFormErrors({ ...good, ...changes }, {}, format).formErrors).toEqual(expected);
});

// The card number must still be non-empty. 14201 passes with CAN as fallback because a form
// without a country field accepts any country's code.
it('leaves the card’s own checks to Adyen, and asks only for the fields that are shown', () => {
  const sparse = { ...initialPaymentState(), cardNumber: 'encrypted', billingZip: '14201' };
  expect(getCCFormErrors(sparse, {}, format, { zip: true }, 'CAN', true).hasErrors).toBe(false);
});

it('refuses a brand that isn’t accepted until the number is edited', () => {
  const refused = edit({ state: good, formErrors: {} }, 'cardNumber', '4111 1111 1111 1111', ['MASTERCARD']);
  expect(refused.state).toMatchObject({
    cardNumber: '4111111111111111',
    cardType: 'VISA',
    isCardNumberValid: false,
  });
  expect(refused.formErrors.cardType).toBe('unsupportedCardType');
  // A lone 4 matches no brand yet, so there is nothing to refuse and the message goes.
  expect(edit(refused, 'cardNumber', '4').formErrors.cardType).toBe('');
});

it('can be sent once the country has been corrected to fit the code', () => {
  const { state } = edit({ state: good, formErrors: {} }, 'billingZip', 'm5v 2m9');
  const { formErrors } = getCCFormErrors(state, {}, format);
  expect(formErrors).toEqual({ billingZip: 'zipCodeInvalid' });
  // Without the clearing done by this edit, the old zipCodeInvalid would be carried along and keep
  // the form refused.
  const corrected = edit({ state, formErrors }, 'billingCountry', 'CAN');
  expect(getCCFormErrors(corrected.state, corrected.formErrors, format).hasErrors).toBe(false);
});

it('takes the address from a delivery alone, and empties it when the guest says it differs', () => {
  const deliveryAddress = { city: 'Toronto' };
  expect(initialPaymentState({ deliveryAddress }).billingCity).toBe('');
  const state = initialPaymentState({ deliveryAddress, isDelivery: true });
  expect(state.billingCity).toBe('Toronto');
  expect(edit({ state, formErrors: {} }, 'billingAddressSameAsDelivery').state.billingCity).toBe('');
});

// Switched-off fields are missing from the address altogether, and an empty expiry becomes null.
it('hands a processor the fields that are switched on, and fraud checks no whole number', () => {
  const paymentValues = { ...good, billingCountry: 'GBR', billingZip: 'SW1A1AA', expiry: '' };
  expect(
    transformPaymentValues({ paymentValues, paymentFieldVariations: { zip: true, country: true } }),
  ).toEqual({
    billingAddress: { country: 'GB', postalCode: 'SW1A 1AA' },
    cardNumber: good.cardNumber,
    cardType: 'VISA',
    expiryDate: null,
    nameOnCard: good.nameOnCard,
    securityCode: '123',
  });
  expect(getFraudPreventionValues(good)).toMatchObject({ ccBin: '411111', ccLast4: '1111' });
});
