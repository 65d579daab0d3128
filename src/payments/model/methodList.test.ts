import { filterPaymentMethods, getPaymentMethodsState, type PaymentMethodsInput } from './methodList';
import {
  applePayCardDetails,
  CASH_PAYMENT_METHOD as cash,
  getMethodId,
  googlePayCardDetails,
  shouldReVault,
} from './paymentMethod';
import { getReloadMethods } from './reloadMethods';

const kelmCard = { accountIdentifier: 'kelm', prepaid: { currentBalance: 500 } };
const visa = { accountIdentifier: 'visa', credit: { cardType: 'VISA' }, chaseProfileId: 'profile' };
const amex = { accountIdentifier: 'amex', credit: { cardType: 'AMEX' } };

const stateOf = (input: Partial<PaymentMethodsInput>) =>
  getPaymentMethodsState({
    accounts: [visa, cash, kelmCard, amex],
    paymentMethodId: '',
    prepaidPaymentMethodId: '',
    applePayCardDetails,
    googlePayCardDetails,
    ...input,
  });

const everything = stateOf({
  canUseApplePay: true,
  canUseGooglePay: true,
  enableCashPayment: true,
  enablePayPal: true,
});
const idsOf = (methods: typeof everything.availablePaymentMethodList) => methods.map(getMethodId).join(' ');

it('lists the methods in checkout order', () => {
  expect(idsOf(everything.availablePaymentMethodList)).toBe(
    'kelm GOOGLE_PAY APPLE_PAY visa amex CASH PAYPAL',
  );
});

it('lists only wallets that this phone has, whatever the server says', () => {
  expect(idsOf(stateOf({ accounts: [applePayCardDetails, visa] }).availablePaymentMethodList)).toBe('visa');
});

it('neither lists nor chooses an account of a kind that this version doesn’t know', () => {
  const accounts = [{ accountIdentifier: 'new' }, visa];
  const state = stateOf({ accounts, paymentMethodId: 'new' });
  expect([idsOf(state.availablePaymentMethodList), state.validCheckoutPaymentMethodId]).toEqual(['visa', '']);
});

it.each<[string, Partial<PaymentMethodsInput>, string[]]>([
  [
    'saved cards',
    { paymentMethodId: 'amex', prepaidPaymentMethodId: 'amex' },
    ['amex', 'amex', 'amex', 'amex'],
  ],
  [
    'cards that are gone',
    { paymentMethodId: 'x', prepaidPaymentMethodId: 'x' },
    ['', 'kelm', 'visa', 'visa'],
  ],
  [
    'a wallet that can pay',
    { paymentMethodId: 'APPLE_PAY', canUseApplePay: true },
    ['APPLE_PAY', 'APPLE_PAY', 'visa', 'visa'],
  ],
  ['a wallet that can’t', { paymentMethodId: 'APPLE_PAY' }, ['', 'kelm', 'visa', 'visa']],
  [
    'a KelmCard that would fund itself',
    { prepaidPaymentMethodId: 'kelm', canUseGooglePay: true },
    ['', 'kelm', 'GOOGLE_PAY', 'visa'],
  ],
  ['nothing but PayPal', { accounts: [], enablePayPal: true }, ['', 'PAYPAL', '', '']],
])('chooses checkout, default, reload and default reload for %s', (_, input, expected) => {
  const state = stateOf(input);
  expect([
    state.validCheckoutPaymentMethodId,
    state.validDefaultPaymentMethodId,
    state.validReloadPaymentMethodId,
    state.validDefaultReloadPaymentMethodId,
  ]).toEqual(expected);
});

it('shows the account the KelmCard only with direct pay, and then wallets by their flags', () => {
  const paymentMethods = [kelmCard, googlePayCardDetails, applePayCardDetails, visa];
  expect(idsOf(filterPaymentMethods({ paymentMethods }))).toBe('GOOGLE_PAY APPLE_PAY visa');
  const directPay = { enableDirectPay: true, enableVqDirectPayGooglePay: true };
  expect(idsOf(filterPaymentMethods({ paymentMethods, ...directPay }))).toBe('kelm GOOGLE_PAY visa');
});

it.each([
  [{ EXISTING_METHOD: true, CREDIT: true, APPLE_PAY: true }, 'APPLE_PAY visa amex', true],
  [{ EXISTING_METHOD: true, GOOGLE_PAY: true, CASH: true }, 'GOOGLE_PAY CASH', true],
  [{ CREDIT: true, GOOGLE_PAY: true }, '', false],
])('lets the flag %j decide what funds a reload', (variation, expected, canChoose) => {
  const methods = getReloadMethods(variation, {
    paymentMethods: everything.availablePaymentMethodList,
    prepaidReloadPaymentMethodId: 'visa',
    canUseApplePay: true,
    canUseGooglePay: true,
  });
  expect(idsOf(methods.reloadPaymentMethods)).toBe(expected);
  expect(methods.allowReloadPaymentMethodSelection).toBe(canChoose);
});

it('has a card stored again unless it is in both vaults', () => {
  const needsIt = (accountIdentifier: string) =>
    shouldReVault({ accountIdentifier, methods: [kelmCard, visa, amex] });
  expect(['kelm', 'visa', 'amex', 'APPLE_PAY', 'unknown'].filter(needsIt)).toEqual(['amex', 'unknown']);
});
