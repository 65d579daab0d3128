/*
 * Checks the medium date format in both languages.
 */
import { Language } from '../copy/copy';
import { setDateFnsLocale, setTransactionDate } from './dates';

const { En, Fr } = Language;

test('a day without a time stays that day, and a broken date draws nothing', () => {
  // `new Date` would read this as midnight UTC, still February 28 in Canada.
  expect(setTransactionDate('2026-03-01', setDateFnsLocale(En))).toBe('Mar 1, 2026');
  expect(setTransactionDate('2026-03-01', setDateFnsLocale(Fr))).toBe('1 mars 2026');
  expect(setTransactionDate('soon', setDateFnsLocale(En))).toBe('');
});
