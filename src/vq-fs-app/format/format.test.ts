/*
 * Runs the formatters for money, dates, contacts and transaction parties side by side. The money
 * and date helpers get their language or locale as an argument, while the ones from `cents.ts` and
 * `translateDescription` read the current language. One test switches that shared language and has
 * to switch it back for the tests after it.
 */
import { initializeCopy, Language } from '../copy/copy';
import { formatAmount, formatBalance as formatCents, formatToLocaleString } from './cents';
import {
  createInitials,
  formatHiddenEmail,
  formatPhoneNumber,
  getUserNameInitials,
  normalizePhoneNumber,
} from './contacts';
import { getUserNameAndType, translateDescription } from './counterpart';
import { setDateFnsLocale, setTransactionDate } from './dates';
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
  // The groups and the dollar sign are joined by no-break spaces, so plain spaces here would not
  // match.
  expect(formatBalance({ valueCents: 123456789 }, Fr)).toBe('1\u00a0234\u00a0567,89\u00a0$');
  // The cents are cut off, not rounded: 2599 gives $25, not $26.
  expect(formatBalance({ valueCents: 2599 }, En, { showCents: false })).toBe('$25');
  expect(balanceConversion('19.9', En)).toBe('$19.90');
  expect(formatPercent(20.99, Fr)).toBe('20,99\u00a0%');
});

test('writes the amounts of transactions', () => {
  expect([formatCents(-123456), formatCents(0)]).toEqual(['-$1,234.56', '$0.00']);
  expect([formatAmount(1234), formatAmount(1234, { writeSign: false }), formatAmount(-1234)]).toEqual([
    '+$12.34',
    '$12.34',
    '$12.34',
  ]);
});

test('reads amounts to the exact cent, and nothing from what is none', () => {
  // In floating point, 1.15 * 100 is 114.99999999999999, so cutting off the fraction would lose a
  // cent.
  expect([19.99, '1.15', 8.2].map(convertDollarsToCents)).toEqual([1999, 115, 820]);
  expect(monetaryValueFromFormattedString('1,234.5', En)?.valueCents).toBe(123450);
  expect(monetaryValueFromFormattedString('1\u00a0234,5 $', Fr)?.valueCents).toBe(123450);
  // `Number` would read "1e3" as 1000 and the empty text as 0, so both must be turned down before
  // the conversion.
  for (const text of ['', '.', '1e3', '1.2.3'])
    expect(monetaryValueFromFormattedString(text, En)).toBeUndefined();
});

test('a day without a time stays that day, and a broken date draws nothing', () => {
  expect(setTransactionDate('2026-03-01', setDateFnsLocale(En))).toBe('Mar 1, 2026');
  expect(setTransactionDate('2026-03-01', setDateFnsLocale(Fr))).toBe('1 mars 2026');
  // date-fns throws a RangeError when it formats an invalid date, so the check has to come before
  // the formatting.
  expect(setTransactionDate('soon', setDateFnsLocale(En))).toBe('');
});

test('normalises, masks and abbreviates contacts', () => {
  // The leading 1 goes only because exactly ten digits follow it.
  expect(['+1 (416) 555-0123', '416.555.0123'].map(normalizePhoneNumber)).toEqual([
    '4165550123',
    '4165550123',
  ]);
  expect(formatPhoneNumber('+14165550123')).toBe('(416) 555-0123');
  expect(formatPhoneNumber('4165550123@example.com')).toBe('4165550123@example.com');
  expect(formatHiddenEmail('robin@example.com')).toBe('r••••@example.com');
  expect([createInitials('émile van Roy'), createInitials(''), getUserNameInitials('@a b c d')]).toEqual([
    'ÉR',
    '',
    'ABC',
  ]);
});

// The third row has a negative amount and so takes the receiver; its +1 is dropped before the
// digits are grouped.
test.each([
  [{ type: 'spend', description: 'Bakery', sender: { alias: 'jo' } }, 'Bakery', 'userName'],
  [{ amount: { valueCents: 500 }, sender: { alias: 'jo', name: 'Jo' } }, '@jo', 'userName'],
  [{ amount: { valueCents: -500 }, receiver: { name: '+14165550123' } }, '(416) 555-0123', 'tel'],
  [{ senderId: 'jo@example.com' }, 'jo@example.com', 'email'],
  [{ sender: {} }, '@', 'userName'],
])('names the other party of %j', (row, userName, userNameType) => {
  expect(getUserNameAndType(row)).toEqual({ userName, userNameType });
});

it('writes amounts and the bank’s own descriptions in French for a French guest', () => {
  initializeCopy('fr');
  // The texts are collected while French is on and compared after the switch back, so a failed
  // comparison can't leave later tests in French.
  const texts = [formatAmount(123_450), ...['Debit card 4242', 'Corner Books'].map(translateDescription)];
  initializeCopy('en');
  // "Corner Books" is not among the bank's descriptions and stays as it is.
  expect(texts).toEqual(['+1\u00a0234,50\u00a0$', 'Carte de débit 4242', 'Corner Books']);
});

test('a number of dollars is grouped, and keeps its cents', () => {
  expect([1234.5, 7, 19.99].map(formatToLocaleString)).toEqual(['1,234.50', '7.00', '19.99']);
});
