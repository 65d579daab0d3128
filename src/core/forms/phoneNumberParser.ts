import type { CountryCode, NumberFormat, PhoneNumber } from 'libphonenumber-js';
import { defaultLogger } from '../logging/defaultLogger';

export type ParsedPhoneNumber = PhoneNumber;

/** A text that is no phone number; the message names the reason, such as "TOO_SHORT". */
export class ParseError extends Error {}

async function parse(text: string, country?: CountryCode): Promise<ParsedPhoneNumber> {
  // The parser brings the numbering plans of all countries, so it is loaded on first use.
  const parser = await import('libphonenumber-js');
  try {
    return parser.parsePhoneNumberWithError(text, country);
  } catch (error) {
    throw error instanceof parser.ParseError ? new ParseError(error.message) : error;
  }
}

function logAndPassOn(error: unknown): never {
  defaultLogger.error(error as Error);
  throw error;
}

export const parsePhoneNumber = (text: string, country?: CountryCode) =>
  parse(text, country).catch(logAndPassOn);

/** For a text that carries its country calling code. */
export const parsePhoneNumberFromString = (text: string) => parse(text).catch(logAndPassOn);

/** An international number in another form ("NATIONAL", "INTERNATIONAL" …), or nothing when it is none. */
export async function format(number: string, formatName: NumberFormat): Promise<string | undefined> {
  try {
    return (await parse(number)).format(formatName);
  } catch (error) {
    defaultLogger.error(error as Error);
    return undefined;
  }
}
