// Amounts of transactions, in the guest's language.
import { getLanguage } from '../copy/copy';
import { convertDollarsToCents, formatMonetaryValue, formatBalance as formatValue } from './money';

/** 1234.5 gives "1,234.50". */
export const formatToLocaleString = (number: number) =>
  formatMonetaryValue({ valueCents: convertDollarsToCents(number) }, getLanguage(), { showCents: 'always' });

export const formatBalance = (valueCents: number) => formatValue({ valueCents }, getLanguage());

export const formatRunningBalance = (cents: number) => formatBalance(cents);

/** Money that comes in is marked with a plus; money that goes out has no sign. */
export const formatAmount = (cents: number, { writeSign = true } = {}) =>
  `${writeSign && cents >= 0 ? '+' : ''}${formatBalance(Math.abs(cents))}`;
