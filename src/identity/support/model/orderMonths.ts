/*
 * Sorts dated orders into months and writes their dates in the guest's language. The groups from
 * `groupOrdersByYearAndMonth` feed `getDropdownOptions`, whose values are the group keys, so a
 * chosen option leads straight back to its orders.
 */
import { format } from 'date-fns/format';
import { enUS } from 'date-fns/locale/en-US';
import { parseISO } from 'date-fns/parseISO';
import { LOCALE_DATA } from '@/core/locale/localeData';
import { LOCALES } from '@/core/locale/localeTables';

interface Dated {
  createdAt: string;
}

export const localeStringToDateFnsLocale = (locale: string) => LOCALE_DATA[locale]?.dateFormat ?? enUS;

const formatCreation = ({ createdAt }: Dated, pattern: string, locale = '') =>
  format(parseISO(createdAt), pattern, { locale: localeStringToDateFnsLocale(locale) });

/** By "yyyy-MM" in the device's time zone, in the order of the list. */
export function groupOrdersByYearAndMonth<Order extends Dated>(orders: readonly Order[]) {
  // Keys such as "2026-03" aren't integer-like, so the object keeps them in order of insertion,
  // and the months follow the list.
  const months: Record<string, [Order, ...Order[]]> = {};
  for (const order of orders) {
    const month = formatCreation(order, 'yyyy-MM');
    if (months[month]) months[month].push(order);
    else months[month] = [order];
  }
  return months;
}

/**
 * Any order of a group would give the same label, and the tuple type guarantees a first one.
 */
export const getDropdownOptions = (months: Record<string, [Dated, ...Dated[]]>, locale: string) =>
  Object.entries(months).map(([value, [first]]) => ({
    value,
    label: formatCreation(first, 'MMMM yyyy', locale),
  }));

export const formatOrderDay = (order: Dated, locale: string) =>
  formatCreation(order, locale === LOCALES.fr_ca ? 'd MMMM' : 'MMMM d', locale);
