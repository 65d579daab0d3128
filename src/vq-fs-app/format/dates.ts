import type { Locale } from 'date-fns';
import { format } from 'date-fns/format';
import { enCA } from 'date-fns/locale/en-CA';
import { frCA } from 'date-fns/locale/fr-CA';
import { parseISO } from 'date-fns/parseISO';
import { Language } from '../copy/copy';

type DateInput = string | number | Date;

export const setDateFnsLocale = (language?: string): Locale => (language === Language.Fr ? frCA : enCA);

/** A day without a time is that day wherever the guest is. What is no date gives the empty text. */
function write(input: DateInput, pattern: string, locale: Locale) {
  const isDay = typeof input === 'string' && /^\d{4}-\d\d-\d\d$/.test(input);
  const date = isDay ? parseISO(input) : new Date(input);
  return Number.isNaN(date.getTime()) ? '' : format(date, pattern, { locale });
}

export const setTransactionDate = (date: DateInput, locale: Locale) => write(date, 'PP', locale);

export const setTransactionDateTime = (date: DateInput, locale: Locale) => write(date, 'PPp', locale);

/** "March 5, 2026" or "5 mars 2026". */
export const formatDate = (date: DateInput, language: Language = Language.En) =>
  write(date, language === Language.Fr ? 'd MMMM yyyy' : 'MMMM d, yyyy', setDateFnsLocale(language));

/** "Mar 5" or "5 mars". */
export const formatDateShort = (date: DateInput, language: Language = Language.En) =>
  write(date, language === Language.Fr ? 'd MMM' : 'MMM d', setDateFnsLocale(language));
