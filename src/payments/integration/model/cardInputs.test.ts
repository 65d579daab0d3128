/*
 * Pins the shapes in which cards, reloads and orders are sent. The encrypted values are single
 * letters, such as C for the card number and V for its code, so a swapped pair shows at once. The
 * payment method strings are compared as text, which makes the order of their keys count too.
 */
import { defaultPaymentFieldVariation } from '@/core/flags/flagVariations';
import type { GooglePayDetails } from '../../model/wallets/walletDetails';
import { testCreditCardFormValues } from './cardForm';
import { buildEncryptedPayload, buildMutationInput, transformPaymentMethodValues } from './cardInputs';
import { buildCommitOrderPayload } from './commitPayload';
import { buildGooglePayReloadInput, buildReloadPrepaidInput, buildVaultedReloadInput } from './reload';

describe('what goes over the wire', () => {
  const card = testCreditCardFormValues();
  // phase is a number here, while both Orbital payloads must carry it as the text '2'.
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
    // An empty expiry has to come out as null, not as a date with empty parts.
    const paymentMethodValues = { ...card, expiry: '' };
    // The empty object switches every address field off; leaving the argument out would bring in
    // the default variation instead. The postal code becomes an empty string where the others
    // become null.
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
    // 'USA' turns into the region code US and the currency USD, and the whole street line goes
    // under streetNumber. Moving a property in buildMutationInput breaks this comparison, even
    // though the JSON would mean the same.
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
    // The key is spelled pieKeyID here and pieKeyId above. The third argument goes through
    // unchanged as pieFormat.
    expect(buildEncryptedPayload(card, encrypted, '64')).toMatchObject({
      pieKeyID: 'K',
      piePhaseId: '2',
      pieFormat: '64',
    });
  });

  it('names the platform in every reload but that with a typed card', () => {
    const request = {
      billingCountry: 'CAN',
      reloadInformation: { reloadAmount: 500, destinationPaymentMethodId: 'a' },
    };
    // The cast lets the test give just the wallet fields it looks at.
    const wallet = {
      paymentData: 'W',
      billingAddress: { postalCode: '94016', region: 'CA' },
    } as GooglePayDetails;
    // toEqual allows no further property with a value, so a platform would fail here. The CA is a
    // country code that comes from 'CAN'.
    expect(buildReloadPrepaidInput(request, { token: 'T', accessToken: 'A' })).toEqual({
      amount: 500,
      currency: 'CAD',
      destinationPaymentMethodId: 'a',
      billingAddress: { regionCode: 'CA' },
      paymentMethod: '{"type":"scheme","subtype":"onetime","token":"T","accessToken":"A"}',
      riskData: '{"cookie":"","mobileId":""}',
    });
    expect(buildVaultedReloadInput(request, 'visa').platform).toBe('app');
    // This CA is the region from the wallet's address, so it belongs under administrativeArea and
    // not under regionCode.
    expect(buildGooglePayReloadInput(request, wallet)).toMatchObject({
      platform: 'app',
      paymentMethod: '{"type":"googlepay","token":"W"}',
      billingAddress: { postalCode: '94016', administrativeArea: 'CA' },
    });
  });

  // The flag is tested on drive-thru orders: without it their 300 seconds become 0, while a
  // takeout order keeps its delay with the flag off.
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
      // MC must arrive as MASTERCARD, and neither the service mode nor the flag may be sent along.
      expect(input).toEqual({ orxOrderId: 'o', creditType: 'MASTERCARD', fireOrderIn, payment: {} });
    },
  );
});
