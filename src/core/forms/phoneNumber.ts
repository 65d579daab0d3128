import type { IntlShape } from 'react-intl';
import { ISOs, ISOsToRegions } from '../locale/countryCodes';
import { REGIONS, type Region } from '../locale/localeTables';
import type { MessageId } from '../locale/messageId';
import { ParseError, parsePhoneNumber } from './phoneNumberParser';

/** `TOO_LONG` and `TOO_SHORT` are the parser's names too; an error may also bear another of the parser's. */
export const PhoneNumberValidationError = {
  EMPTY: 'EMPTY',
  TOO_LONG: 'TOO_LONG',
  TOO_SHORT: 'TOO_SHORT',
  UNKNOWN: 'UNKNOWN',
} as const;

export interface PhoneNumberCheck {
  valid: boolean;
  error?: string;
}

interface PhoneNumberQuestion {
  phoneNumber: string;
  country?: Region;
  /** Takes any 5 to 15 digits instead of asking the parser. */
  simpleValidation?: boolean;
}

const SIMPLE_PHONE_NUMBER = /^\+?[0-9]{5,15}$/;

export async function isPhoneNumberValid({
  phoneNumber,
  country = REGIONS.US,
  simpleValidation = false,
}: PhoneNumberQuestion): Promise<PhoneNumberCheck> {
  try {
    if (!phoneNumber.trim()) return { valid: false, error: PhoneNumberValidationError.EMPTY };
    if (simpleValidation) return { valid: SIMPLE_PHONE_NUMBER.test(phoneNumber) };
    return { valid: (await parsePhoneNumber(phoneNumber, country)).isValid() };
  } catch (error) {
    const isParseError = error instanceof ParseError;
    return { valid: false, error: isParseError ? error.message : PhoneNumberValidationError.UNKNOWN };
  }
}

const messageIds: Record<string, MessageId | undefined> = {
  [PhoneNumberValidationError.EMPTY]: 'phoneNumberRequiredError',
  [PhoneNumberValidationError.TOO_LONG]: 'phoneNumberTooLongError',
  [PhoneNumberValidationError.TOO_SHORT]: 'phoneNumberTooShortError',
};

export const getPhoneNumberErrorMessage = (
  error: string | undefined,
  formatMessage: IntlShape['formatMessage'],
) => formatMessage({ id: messageIds[error ?? ''] ?? 'notValidPhoneNumberError' });

const keepDigitsAndLeadingPlus = (text: string) => text.replace(/[^\d+]/g, '').replace(/(?!^)\+/g, '');

/** The number in international form for storing and sending; what can't be read keeps its digits. */
export async function sanitizePhoneNumber(text = '', isoCountryCode: string = ISOs.US): Promise<string> {
  if (!text) return '';
  try {
    return (await parsePhoneNumber(text, ISOsToRegions[isoCountryCode])).number;
  } catch {
    return keepDigitsAndLeadingPlus(text);
  }
}

/** A North American number as people write it; any other as it is stored. */
export const writePhoneNumber = (stored: string) => stored.replace(/^\+1(\d{3})(\d{3})(\d{4})$/, '$1-$2-$3');
