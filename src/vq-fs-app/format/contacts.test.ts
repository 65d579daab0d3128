/*
 * Checks how phone numbers, e-mail addresses and names are shortened or masked.
 */
import {
  createInitials,
  formatHiddenEmail,
  formatPhoneNumber,
  getUserNameInitials,
  normalizePhoneNumber,
} from './contacts';

test('normalises, masks and abbreviates contacts', () => {
  expect(['+1 (416) 555-0123', '416.555.0123'].map(normalizePhoneNumber)).toEqual([
    '4165550123',
    '4165550123',
  ]);
  expect(formatPhoneNumber('+14165550123')).toBe('(416) 555-0123');
  // Its digits alone would pass for a phone number.
  expect(formatPhoneNumber('4165550123@example.com')).toBe('4165550123@example.com');
  expect(formatHiddenEmail('robin@example.com')).toBe('r••••@example.com');
  // "van" is skipped as a middle word; "d" is the fourth word and is dropped.
  expect([createInitials('émile van Roy'), createInitials(''), getUserNameInitials('@a b c d')]).toEqual([
    'ÉR',
    '',
    'ABC',
  ]);
});
