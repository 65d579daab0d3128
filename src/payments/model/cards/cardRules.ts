import {
  ALL_COUNTRIES_ZIP_CODE_REGEX,
  COUNTRY_BASED_ZIP_CODE_REGEX,
  sanitizeAlphanumeric,
} from '@/core/forms/fieldChecks';
import { ISOs } from '@/core/locale/countryCodes';
import type { FormatMessage } from '@/core/locale/messageId';
import { now } from '@/core/time/clock';

/** Whole numbers, in the order in which they are tried. The check digit is left to the issuer. */
const BRAND_PATTERNS = {
  VISA: /^4(\d{12}|\d{15})$/,
  MASTERCARD: /^(5[1-5]\d{2}|222[1-9]|22[3-9]\d|2[3-6]\d{2}|27[01]\d|2720)\d{12}$/,
  AMEX: /^3[47]\d{13}$/,
  DISCOVER: /^6(011|4[4-9]\d|5\d{2})\d{12}$/,
  JCB: /^35(2[89]|[3-8]\d)\d{12}$/,
  DINERS_CLUB: /^3(0[0-5]|[689]\d)(\d{11}|\d{13})$/,
};
export type CardBrandName = keyof typeof BRAND_PATTERNS;

export function validateCreditCardNumber(digits: string, acceptedCardTypes: readonly string[]) {
  const brands = Object.keys(BRAND_PATTERNS) as CardBrandName[];
  const cardType = brands.find((brand) => BRAND_PATTERNS[brand].test(digits));
  return { cardType, isValid: cardType !== undefined && acceptedCardTypes.includes(cardType) };
}

/** Without a slash, all of the text is the month. */
export function splitExpiry(expiry: string) {
  const [expiryMonth, expiryYear = ''] = expiry.split('/');
  return { expiryMonth, expiryYear };
}

export interface Expiry {
  expiryMonth?: string | null;
  expiryYear?: string | null;
}

/** A card is good to the end of its month. */
const hasExpired = ({ expiryMonth, expiryYear }: Expiry, today = now()) =>
  today >= new Date(2000 + Number(expiryYear), Number(expiryMonth));

export const validateExpiry = (expiry: string, today = now()) =>
  /^(0[1-9]|1[0-2])\/\d{2}$/.test(expiry) && !hasExpired(splitExpiry(expiry), today);

/** As in "Expires 05/28"; nothing for a method without a date. */
export function formatExpirationDate(expiry: Expiry, formatMessage: FormatMessage, today = now()) {
  const { expiryMonth, expiryYear } = expiry;
  if (!expiryMonth || !expiryYear) return undefined;
  return `${formatMessage({ id: hasExpired(expiry, today) ? 'expired' : 'expire' })} ${expiryMonth}/${expiryYear}`;
}

/** A message when the code doesn't fit. Where the form doesn't ask for the country, any country's code does. */
export function validateCardZipCode(
  code: string,
  country: string,
  formatMessage: FormatMessage,
  isCountryShown: boolean,
) {
  const pattern = (isCountryShown && COUNTRY_BASED_ZIP_CODE_REGEX[country]) || ALL_COUNTRIES_ZIP_CODE_REGEX;
  // Keyboards add a space after what they fill in; the code is sent without.
  if (pattern.test(code.trim())) return undefined;
  return formatMessage({ id: country === ISOs.USA ? 'zipCodeInvalid' : 'postalCodeInvalid' });
}

/** With one space before the last three characters, as the processors want it. */
export const parseUkPostCode = (code: string) =>
  sanitizeAlphanumeric(code)
    .toUpperCase()
    .replace(/(.+)(.{3})$/, '$1 $2');

const GIFT_CARD_NUMBER_LENGTH = 16;

export const isGiftCardNumberValid = (digits: string) =>
  /^\d+$/.test(digits) && digits.length === GIFT_CARD_NUMBER_LENGTH;

/** As it is printed on a card: in groups of four. */
export const groupCardNumber = (digits: string) => digits.replace(/(\d{4})(?=\d)/g, '$1 ');
