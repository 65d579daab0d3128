/*
 * Converts the values of the card form into the record that is encrypted or sent on. The field
 * variations decide which address parts are included, and the Adyen switch decides whether number
 * and expiry are cleaned up or passed through untouched. It doesn't validate, so the form's checks
 * have to come first.
 */
import { defaultPaymentFieldVariation } from '@/core/flags/flagVariations';
import { sanitizeAlphanumeric, sanitizeNumber } from '@/core/forms/fieldChecks';
import { ISOs, ISOsToRegions } from '@/core/locale/countryCodes';
import type { PaymentFieldVariations, PaymentValues } from './cardForm';
import { parseUkPostCode, splitExpiry } from './cardRules';

/** A card as the vault and the processors take it. */
export interface CardRecord {
  billingAddress: Partial<
    Record<'country' | 'postalCode' | 'unitNumber' | 'locality' | 'region' | 'streetAddress', string | null>
  >;
  cardNumber: string;
  cardType: string;
  expiryDate: { month: string; year: string } | null;
  nameOnCard: string;
  securityCode: string | null;
}

export interface TypedCard {
  paymentValues: PaymentValues;
  paymentFieldVariations?: PaymentFieldVariations;
}

function toBillingAddress(values: PaymentValues, fields: PaymentFieldVariations) {
  const { billingCountry } = values;
  const zip = values.billingZip ?? '';
  // Spreading false adds nothing, so a switched-off field has no key at all, which differs from
  // null. A country that is empty or not in the table gives null; GBR becomes GB, and its code
  // SW1A1AA becomes "SW1A 1AA".
  return {
    ...(fields.country && { country: (billingCountry && ISOsToRegions[billingCountry]) || null }),
    ...(fields.zip && {
      postalCode: billingCountry === ISOs.GBR ? parseUkPostCode(zip) : sanitizeAlphanumeric(zip),
    }),
    ...(fields.addressLine2 && { unitNumber: values.billingApt }),
    ...(fields.city && { locality: values.billingCity }),
    ...(fields.state && { region: values.billingState }),
    ...(fields.addressLine1 && { streetAddress: values.billingStreetAddress }),
  };
}

/** With Adyen, number and expiry are encrypted texts already. */
export function transformPaymentValues(
  { paymentValues: values, paymentFieldVariations = defaultPaymentFieldVariation }: TypedCard,
  isAdyen = false,
): CardRecord {
  const { expiryMonth, expiryYear } = splitExpiry(values.expiry);
  // "05/30" gives month 05 and year 30, both still texts. An empty expiry gives null, which the
  // encryption step passes on.
  const typedExpiry = values.expiry ? { month: expiryMonth, year: expiryYear } : null;
  const encryptedExpiry = {
    month: values.encryptedExpiryMonth ?? '',
    year: values.encryptedExpiryYear ?? '',
  };
  // Cleaning an encrypted number down to its digits would destroy it, so Adyen's is copied as it
  // is.
  return {
    billingAddress: toBillingAddress(values, paymentFieldVariations),
    cardNumber: isAdyen ? values.cardNumber : sanitizeNumber(values.cardNumber),
    cardType: values.cardType,
    expiryDate: isAdyen ? encryptedExpiry : typedExpiry,
    nameOnCard: values.nameOnCard,
    securityCode: values.cvv,
  };
}
