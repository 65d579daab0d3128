/*
 * Checks that amounts are written and read correctly in both languages.
 */
import { Language } from '../copy/copy';
import {
  balanceConversion,
  convertDollarsToCents,
  formatBalance,
  formatPercent,
  monetaryValueFromFormattedString,
} from './money';

const { En, Fr } = Language;

test('writes amounts for each language', () => {
  expect(formatBalance({ valueCents: -123405 }, En)).toBe('-$1,234.05');
  expect(formatBalance({ valueCents: 123456789 }, Fr)).toBe('1\u00a0234\u00a0567,89\u00a0$');
  expect(formatBalance({ valueCents: 2599 }, En, { showCents: false })).toBe('$25');
  // "19.9" becomes 1990 cents first, which is how it gets its second decimal.
  expect(balanceConversion('19.9', En)).toBe('$19.90');
  expect(formatPercent(20.99, Fr)).toBe('20,99\u00a0%');
});

test('reads amounts to the exact cent, and nothing from what is none', () => {
  expect([19.99, '1.15', 8.2].map(convertDollarsToCents)).toEqual([1999, 115, 820]);
  expect(monetaryValueFromFormattedString('1,234.5', En)?.valueCents).toBe(123450);
  // Spaces and the dollar sign are stripped, then the comma becomes a point: "1234.5".
  expect(monetaryValueFromFormattedString('1\u00a0234,5 $', Fr)?.valueCents).toBe(123450);
  // "." has no digit at all, and "1.2.3" has a point too many.
  for (const text of ['', '.', '1e3', '1.2.3'])
    expect(monetaryValueFromFormattedString(text, En)).toBeUndefined();
});
