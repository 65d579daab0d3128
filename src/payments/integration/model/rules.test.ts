/*
 * Checks the payment rules by their results: which methods are listed, how typed input becomes
 * form state, and what is sent to store a card, reload a gift card or commit an order. Expected
 * values are written out as literals, and the JSON strings are compared whole, so a change in the
 * order of their keys fails too. The tests of what is sent share one sample card and one sample
 * encryption result.
 */
import { defaultPaymentFieldVariation, defaultSupportedCardTypes } from '@/core/flags/flagVariations';
import type { GooglePayDetails } from '../../model/wallets/walletDetails';
import {
  excludeNumeric,
  getSupportedBrands,
  initialCreditCardFormValues,
  mapDeliveryAddressToCreditCardForm,
  onCreditCardFormChange,
  testCreditCardFormValues,
} from './cardForm';
import { buildEncryptedPayload, buildMutationInput, transformPaymentMethodValues } from './cardInputs';
import { buildCommitOrderPayload } from './commitPayload';
import { addCreditCardDetails, getDropdownOptions, getOfferedMethods, type PaymentMethod } from './methods';
import { buildGooglePayReloadInput, buildReloadPrepaidInput, buildVaultedReloadInput } from './reload';

const visa = { id: 'visa', type: 'SCHEME' };
const gift = (id: string) => ({ id, type: 'PREPAID' });
const ids = (methods: PaymentMethod[]) => methods.map(({ id }) => id).join(' ');

it('offers wallets, gift cards from the newest, cards and cash, and never PayPal', () => {
  // Gift card a is stored before b, so that the expected "b a" shows the reversal.
  const stored = [gift('a'), visa, { id: 'paypal', type: 'PAYPAL' }, gift('b')];
  const all = { applePay: true, googlePay: true, giftCards: true, cash: true };
  expect(ids(getOfferedMethods(stored, all))).toBe('APPLE_PAY GOOGLE_PAY b a visa CASH');
  expect(ids(getOfferedMethods(stored, {}))).toBe('visa');
});

// The second row selects an entry that adds a method, which must vanish like a stored one. In the
// third the selected gift card is hidden, but still keeps `addGiftCard` out.
it.each([
  [[visa], visa, 'addCreditCard addGiftCard'],
  [[visa], addCreditCardDetails, 'visa addGiftCard'],
  [[visa, gift('a')], gift('a'), 'visa addCreditCard'],
])('lists beneath the selection what is neither it nor there already (%#)', (methods, selected, options) => {
  expect(ids(getDropdownOptions(methods, selected, { creditCard: true, giftCard: true }))).toBe(options);
});

// The second row shows that a brand's name may be in lower case. The third supports other brands
// only.
it.each([
  [defaultSupportedCardTypes, true],
  [['mc'], true],
  [['visa', 'UNIONPAY'], false],
])('with the brands %j, a Mastercard is accepted: %s', (names, isCardNumberValid) => {
  // The state before the edit: an empty form, an error left on the number, and a formatter that
  // returns message ids in place of texts.
  const form = [
    initialCreditCardFormValues(),
    { cardNumber: 'wrong' },
    ({ id }: { id: string }) => id,
  ] as const;
  const edited = onCreditCardFormChange(
    'cardNumber',
    '5105 1051 0510 5100',
    ...form,
    getSupportedBrands(names),
  );
  // The spaces typed between the digits are gone from the state. The brand is recognized even
  // where it isn't supported; only the validity differs.
  expect(edited.state).toMatchObject({ cardBrand: 'MC', cardNumber: '5105105105105100', isCardNumberValid });
  // The old error goes away during typing in all three rows, including the one whose number stays
  // invalid.
  expect(edited.formErrors.cardNumber).toBe('');
});

it('takes a delivery address with gaps', () => {
  const address = mapDeliveryAddressToCreditCardForm({ addressLine1: '1 Main', addressLine2: null });
  // The null line and the parts that are missing altogether both become empty strings, five values
  // in all.
  expect(Object.values(address)).toEqual(['1 Main', '', '', '', '']);
});

describe('what goes over the wire', () => {
  const card = testCreditCardFormValues();
  const encrypted = {
    cryptCard: 'C',
    cryptCvv: 'V',
    integrityCheck: 'I',
    keyId: 'K',
    phase: 2,
    mode: 'FPE',
    subscriberId: 'S',
  };

  it('leaves out the fields that the form hides', () => {
    const paymentMethodValues = { ...card, expiry: '' };
    // With no field variations the postal code becomes an empty string, while the expiry and the
    // other parts of the address become null.
    expect(transformPaymentMethodValues({ paymentMethodValues, paymentFieldVariations: {} })).toMatchObject({
      expiryDate: null,
      billingAddress: {
        country: null,
        postalCode: '',
        unitNumber: null,
        locality: null,
        region: null,
        streetAddress: null,
      },
    });
  });

  it('names an Orbital card in one way to store it, and in another to pay once', () => {
    // The country USA turns into the currency USD and the region US. The numeric phase 2 is sent
    // as the string "2".
    expect(buildMutationInput(card, encrypted, defaultPaymentFieldVariation, 'USA')).toEqual({
      currency: 'USD',
      billingAddress: {
        regionCode: 'US',
        postalCode: '14201',
        locality: 'Buffalo',
        streetNumber: '1 Sample Street',
      },
      paymentMethods:
        '{"ORBITAL":{"type":"scheme","subtype":"vaulted","cardAccountNum":"C","cardVerifyNumber":"V","cardBrand":"visa","expiryMonth":"12","expiryYear":"25","cardholderName":"Terry Tester","bin":"411111","last4":"1111","pieSubscriberId":"S","pieIntegrityCheck":"I","pieKeyId":"K","piePhaseId":"2","pieMode":"FPE"}}',
    });
    // The key's id is spelled `pieKeyID` here, but `pieKeyId` in the stored form above.
    expect(buildEncryptedPayload(card, encrypted, '64')).toMatchObject({
      pieKeyID: 'K',
      piePhaseId: '2',
      pieFormat: '64',
    });
  });

  it('names the platform in every reload but that with a typed card', () => {
    // CAN gives the currency CAD and the region CA, for Canada. The CA in the wallet below is a
    // part of its address, and goes to `administrativeArea`.
    const request = {
      billingCountry: 'CAN',
      reloadInformation: { reloadAmount: 500, destinationPaymentMethodId: 'a' },
    };
    const wallet = {
      paymentData: 'W',
      billingAddress: { postalCode: '94016', region: 'CA' },
    } as GooglePayDetails;
    // `toEqual` would fail on a defined `platform`, so this also proves that a typed card sends
    // none.
    expect(buildReloadPrepaidInput(request, { token: 'T', accessToken: 'A' })).toEqual({
      amount: 500,
      currency: 'CAD',
      destinationPaymentMethodId: 'a',
      billingAddress: { regionCode: 'CA' },
      paymentMethod: '{"type":"scheme","subtype":"onetime","token":"T","accessToken":"A"}',
      riskData: '{"cookie":"","mobileId":""}',
    });
    expect(buildVaultedReloadInput(request, 'visa').platform).toBe('app');
    expect(buildGooglePayReloadInput(request, wallet)).toMatchObject({
      platform: 'app',
      paymentMethod: '{"type":"googlepay","token":"W"}',
      billingAddress: { postalCode: '94016', administrativeArea: 'CA' },
    });
  });

  // The flag matters for drive-thru alone: without it the 300 seconds become 0, with it they stay.
  // Other modes keep their delay.
  it.each([
    ['TAKEOUT', false, 300],
    ['DRIVE_THRU', false, 0],
    ['DRIVE_THRU', true, 300],
  ] as const)(
    'delays a %s order, with the drive-thru flag %s, by %i seconds',
    (serviceMode, flag, fireOrderIn) => {
      const orderInformation = { orxOrderId: 'o', serviceMode, fireOrderIn: 300 };
      const { input } = buildCommitOrderPayload({
        cardBrand: 'MC',
        orderInformation,
        payment: {},
        enableDriveThruOrderTimedFire: flag,
      });
      // `serviceMode` must not reach the input. `fullName` is undefined for an empty payment,
      // which `toEqual` ignores.
      expect(input).toEqual({ orxOrderId: 'o', creditType: 'MASTERCARD', fireOrderIn, payment: {} });
    },
  );
});

// Only digits go: the spaces around the 4 both stay, as do the accent and the curly apostrophe.
it('takes the digits out of a name', () => expect(excludeNumeric('Zoë 4 O’Neil2')).toBe('Zoë  O’Neil'));
