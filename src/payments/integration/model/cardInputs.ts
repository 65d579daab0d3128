/*
 * Shapes a typed card for those who receive it. The card record carries the full number and code
 * for a vault or token service. The input for storing a card and the payload for paying once are
 * built from what the processor gave back, with a short description in the clear. Nothing here is
 * asynchronous, so callers must finish the encryption or tokenizing first.
 */
import type { AddPaymentMethodInput } from '@/api/gateway/generated/schema';
import { defaultPaymentFieldVariation } from '@/core/flags/flagVariations';
import { sanitizeAlphanumeric, sanitizeNumber } from '@/core/forms/fieldChecks';
import { getCountryAndCurrencyCodes } from '@/core/locale/countryCodes';
import type { PaymentFieldVariations } from '../../model/cards/cardForm';
import type { CardRecord } from '../../model/cards/cardRecord';
import { splitExpiry } from '../../model/cards/cardRules';
import type { OrbitalEncryptionResult } from '../../model/cards/safetech';
import type { CreditCardFormValues } from './cardForm';

// What the processors and the gateway are sent of a typed card.

const toAddress = (values: CreditCardFormValues, fields: PaymentFieldVariations) => ({
  country: null,
  postalCode: fields.zip ? sanitizeAlphanumeric(values.billingZip) : '',
  unitNumber: fields.addressLine2 ? values.billingApt : null,
  locality: fields.city ? values.billingCity : null,
  region: fields.state ? values.billingState : null,
  streetAddress: fields.addressLine1 ? values.billingStreetAddress : null,
});

/** The card as First Data's vault and WorldPay's token service take it. */
export function transformPaymentMethodValues({
  paymentMethodValues: values,
  paymentFieldVariations = defaultPaymentFieldVariation,
}: {
  paymentMethodValues: CreditCardFormValues;
  paymentFieldVariations?: PaymentFieldVariations;
}): CardRecord {
  // Split in any case, but used just when there is an expiry; an empty one gives a null
  // expiryDate.
  const { expiryMonth, expiryYear } = splitExpiry(values.expiry);
  // cardType gets the brand in the gateway's spelling, so a Mastercard is MC here and not
  // MASTERCARD.
  return {
    cardNumber: sanitizeNumber(values.cardNumber),
    cardType: values.cardBrand,
    expiryDate: values.expiry ? { month: expiryMonth, year: expiryYear } : null,
    nameOnCard: values.nameOnCard,
    securityCode: values.cvv,
    billingAddress: toAddress(values, paymentFieldVariations),
  };
}

/** What may be told of a card in the clear. */
export const describeCard = ({ cardBrand, expiry, nameOnCard, cardNumber }: CreditCardFormValues) => ({
  cardBrand: cardBrand.toLowerCase(),
  ...splitExpiry(expiry),
  cardholderName: nameOnCard,
  bin: cardNumber.slice(0, 6),
  last4: cardNumber.slice(-4),
});

/** The gateway's input for storing a card. `method` holds the processor's token or encrypted card. */
export function buildAddPaymentMethodInput(
  processor: 'FIRSTDATA' | 'ORBITAL' | 'WORLDPAY',
  method: object,
  values: CreditCardFormValues,
  fields: PaymentFieldVariations,
  billingCountry: string | undefined,
): AddPaymentMethodInput {
  // The currency follows the billing country and isn't a choice of its own: 'USA' gives US and
  // USD.
  const { countryCode, currencyCode } = getCountryAndCurrencyCodes(billingCountry);
  // The apartment and the state have no place in this input, so they are left out even when the
  // form shows them.
  const { postalCode, locality, streetAddress } = toAddress(values, fields);
  // paymentMethods is a JSON string with the processor's name as its single key. method is spread
  // last, so a type or subtype in it would replace the ones given here. streetNumber takes the
  // whole street line, such as "1 Sample Street".
  return {
    currency: currencyCode,
    paymentMethods: JSON.stringify({ [processor]: { type: 'scheme', subtype: 'vaulted', ...method } }),
    billingAddress: { regionCode: countryCode, postalCode, locality, streetNumber: streetAddress },
  };
}

export function buildMutationInput(
  values: CreditCardFormValues,
  encryptionResult: OrbitalEncryptionResult,
  paymentFieldVariations: PaymentFieldVariations,
  billingCountry: string | undefined,
) {
  // The keys reach the JSON in this order. The phase is made a string first, or the JSON would
  // hold 2 instead of "2".
  const method = {
    cardAccountNum: encryptionResult.cryptCard,
    cardVerifyNumber: encryptionResult.cryptCvv,
    ...describeCard(values),
    pieSubscriberId: encryptionResult.subscriberId,
    pieIntegrityCheck: encryptionResult.integrityCheck,
    pieKeyId: encryptionResult.keyId,
    piePhaseId: String(encryptionResult.phase),
    pieMode: encryptionResult.mode,
  };
  return buildAddPaymentMethodInput('ORBITAL', method, values, paymentFieldVariations, billingCountry);
}

/** An Orbital card that pays once. The main API spells these fields differently from the gateway. */
export function buildEncryptedPayload(
  values: CreditCardFormValues,
  encryptionData: OrbitalEncryptionResult,
  pieFormat: string,
) {
  // bin and last4 are cut by position, so cardNumber must hold bare digits: 4111111111111111 gives
  // 411111 and 1111. The last four digits and the cardholder's name aren't taken into this
  // payload.
  const { bin, cardBrand, expiryMonth, expiryYear } = describeCard(values);
  // pieFormat has no counterpart in the input for storing. What is cardAccountNum and
  // cardVerifyNumber there is encryptedCardNum and encryptedCvv here, so the two objects can't
  // stand in for each other.
  return {
    bin,
    cardBrand,
    encryptedCardNum: encryptionData.cryptCard,
    encryptedCvv: encryptionData.cryptCvv,
    expiryMonth,
    expiryYear,
    pieFormat,
    pieIntegrityCheck: encryptionData.integrityCheck,
    pieKeyID: encryptionData.keyId,
    pieMode: encryptionData.mode,
    piePhaseId: String(encryptionData.phase),
    pieSubscriberId: encryptionData.subscriberId,
  };
}
