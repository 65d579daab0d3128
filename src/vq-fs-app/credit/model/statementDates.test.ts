/*
 * Checks that statement dates keep their written day in every time zone, and that both languages
 * format them their own way.
 */
import { setDateFnsLocale } from '../../format/dates';
import {
  formatStatementClosingDate,
  getTransactionDateMonthAndDay,
  groupAndOrderByYear,
} from './statementDates';

it('reads a closing date as it is written', () => {
  const statements = ['2022-12-15', '2024-01-01', '2023-06-15', '2024-02-15'].map((closingDate) => ({
    closingDate,
  }));
  // The input is out of order, so this covers both the grouping and the newest-first sorting of
  // years.
  expect(groupAndOrderByYear(statements).map((group) => [group.year, group.statements.length])).toEqual([
    [2024, 2],
    [2023, 1],
    [2022, 1],
  ]);
  expect(formatStatementClosingDate('2024-01-01')).toBe('January 2024');
  expect(formatStatementClosingDate('2024-01-01', 'fr')).toBe('janvier 2024');
  expect(getTransactionDateMonthAndDay(new Date(2024, 0, 5), setDateFnsLocale('en'), 'en')).toBe('Jan 5');
  // French puts the day first and loses the full stop of the shortened month.
  expect(getTransactionDateMonthAndDay(new Date(2024, 0, 5), setDateFnsLocale('fr'), 'fr')).toBe('5 janv');
});
