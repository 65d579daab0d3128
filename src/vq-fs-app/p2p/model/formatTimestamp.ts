/*
 * Writes points in time and days as text in the current language, with a separate pattern for
 * French.
 */
import { format } from 'date-fns/format';
import { getLanguage, Language } from '../../copy/copy';
import { formatDate, setDateFnsLocale } from '../../format/dates';

/**
 * The quoted h is literal text, not an hour field: five past three in the afternoon gives "15 h
 * 05" in French and "03:05 PM" in English.
 */
export const formatTimestamp = (value: string | number | Date) =>
  getLanguage() === Language.Fr
    ? format(new Date(value), "d MMM yyyy, H\u00a0'h'\u00a0mm z", { locale: setDateFnsLocale(Language.Fr) })
    : format(new Date(value), 'MMM dd, yyyy, hh:mm a z');

/** "March 3rd, 2024" or "3 mars 2024". */
export const formatDay = (value: string) =>
  getLanguage() === Language.Fr ? formatDate(value, Language.Fr) : format(new Date(value), 'MMMM do, yyyy');
