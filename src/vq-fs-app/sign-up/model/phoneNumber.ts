/*
 * Turns typed digits into a number for display or with its country prefix.
 */
import { sanitizeNumber } from '@/core/forms/fieldChecks';

export const PHONE_DIGITS = 10;

/**
 * Expects bare digits: "4165550123" gives "+14165550123".
 */
export const getPhoneNumWithPrefix = (digits: string) => `+1${digits}`;

/** As far as it has been typed: "(416", "(416) 555", "(416) 555-0123". */
export function formatPhoneNumber(text: string) {
  const digits = sanitizeNumber(text);
  // No digits give an empty string, not a lone bracket.
  if (digits.length <= 3) return digits && `(${digits}`;
  const start = `(${digits.slice(0, 3)}) ${digits.slice(3, 6)}`;
  return digits.length <= 6 ? start : `${start}-${digits.slice(6, PHONE_DIGITS)}`;
}
