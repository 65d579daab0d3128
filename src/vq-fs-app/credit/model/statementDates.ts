/*
 * Reads, groups, sorts and formats dates for statements and transactions. Closing dates go through
 * toCalendarDate before their month or year is read, while transaction dates are moments and are
 * formatted in local time.
 */
import { format } from 'date-fns/format';
import type { Locale } from 'date-fns/locale';
import { Language } from '../../copy/copy';
import { setDateFnsLocale } from '../../format/dates';

interface Closed {
  closingDate: string;
}

export interface YearGroup<Statement> {
  year: number;
  statements: Statement[];
}

/** The date in the text as local midnight, so that the phone's time zone doesn't change the day. */
export function toCalendarDate(text: string) {
  // A text with only a date is parsed as UTC midnight, so its UTC parts are the digits as written.
  // The local getters would give the day before west of UTC.
  const written = new Date(text);
  return new Date(written.getUTCFullYear(), written.getUTCMonth(), written.getUTCDate());
}

export const formatStatementClosingDate = (closingDate: string, language: Language = Language.En) =>
  format(toCalendarDate(closingDate), 'MMMM yyyy', { locale: setDateFnsLocale(language) });

export function groupAndOrderByYear<Statement extends Closed>(statements: readonly Statement[]) {
  const years = new Map<number, YearGroup<Statement>>();
  for (const statement of statements) {
    const year = toCalendarDate(statement.closingDate).getFullYear();
    // Statements keep their given order within a year; only the years are sorted here.
    years.set(year, { year, statements: [...(years.get(year)?.statements ?? []), statement] });
  }
  return [...years.values()].sort((a, b) => b.year - a.year);
}

/** Sorts the given list in place. */
export const sortStatementsByMonthDesc = <Statement extends Closed>(statements: Statement[]) =>
  statements.sort((a, b) => Date.parse(b.closingDate) - Date.parse(a.closingDate));

export function getTransactionDateMonthAndDay(
  date: Date | string | number,
  locale: Locale,
  language: Language,
) {
  if (language !== Language.Fr) return format(new Date(date), 'MMM d', { locale });
  // The French locale shortens months with a full stop, as in "janv.", which is dropped at the end
  // of the text.
  return format(new Date(date), 'd MMM', { locale }).replace(/\.$/, '');
}
