import { sanitizeNumber } from '@/core/forms/fieldChecks';

/** The national digits. Only a phone number gives exactly ten of them: a handle or an address gives none. */
export function normalizePhoneNumber(text: string) {
  if (/[a-z@]/i.test(text)) return '';
  return sanitizeNumber(text).replace(/^1(?=\d{10}$)/, '');
}

/** "(416) 555-0123". What is no phone number comes back as it is. */
export function formatPhoneNumber(text: string) {
  const digits = normalizePhoneNumber(text);
  return digits.length === 10 ? `(${digits.slice(0, 3)}) ${digits.slice(3, 6)}-${digits.slice(6)}` : text;
}

export const formatHiddenPhone = (digits: string) => `(•••) •••-${digits.slice(-4)}`;

/** Shows neither the name nor its length. */
export function formatHiddenEmail(address: string) {
  const at = address.lastIndexOf('@');
  return `${address.slice(0, 1)}••••${at > 0 ? address.slice(at) : ''}`;
}

const initialOf = (word: string) => [...word][0]?.toUpperCase() ?? '';

/** Of the first and the last word. */
export function createInitials(name: string) {
  const [first = '', ...others] = name.trim().replace(/^@/, '').split(/\s+/);
  return initialOf(first) + initialOf(others.at(-1) ?? '');
}

/** Of the first three words. */
export const getUserNameInitials = (userName: string) =>
  userName.replace(/^@/, '').split(' ').slice(0, 3).map(initialOf).join('');
