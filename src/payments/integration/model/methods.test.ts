/*
 * Checks which methods are offered and what the dropdown lists. Ids are joined with spaces, so a
 * wrong order fails just as a missing entry does.
 */
import { addCreditCardDetails, getDropdownOptions, getOfferedMethods, type PaymentMethod } from './methods';

const visa = { id: 'visa', type: 'SCHEME' };

const gift = (id: string) => ({ id, type: 'PREPAID' });

const ids = (methods: PaymentMethod[]) => methods.map(({ id }) => id).join(' ');

it('offers wallets, gift cards from the newest, cards and cash, and never PayPal', () => {
  const stored = [gift('a'), visa, { id: 'paypal', type: 'PAYPAL' }, gift('b')];
  const all = { applePay: true, googlePay: true, giftCards: true, cash: true };
  expect(ids(getOfferedMethods(stored, all))).toBe('APPLE_PAY GOOGLE_PAY b a visa CASH');
  // Without switches only the card is left, since stored cards need none.
  expect(ids(getOfferedMethods(stored, {}))).toBe('visa');
});

// In the last row the selected gift card is filtered out, yet its presence still keeps
// `addGiftCard` away.
it.each([
  [[visa], visa, 'addCreditCard addGiftCard'],
  [[visa], addCreditCardDetails, 'visa addGiftCard'],
  [[visa, gift('a')], gift('a'), 'visa addCreditCard'],
])('lists beneath the selection what is neither it nor there already (%#)', (methods, selected, options) => {
  expect(ids(getDropdownOptions(methods, selected, { creditCard: true, giftCard: true }))).toBe(options);
});
