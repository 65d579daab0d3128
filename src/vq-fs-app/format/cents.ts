// Amounts of transactions, written the same way in every language.
import { Language } from '../copy/copy';
import { convertDollarsToCents, formatMonetaryValue, formatBalance as formatValue } from './money';

/** 1234.5 gives "1,234.50". */
export const formatToLocaleString = (number: number) =>
  formatMonetaryValue({ valueCents: convertDollarsToCents(number) }, Language.En, { showCents: 'always' });

export const formatBalance = (valueCents: number) => formatValue({ valueCents }, Language.En);

export const formatRunningBalance = (cents: number) => formatBalance(cents);

/** Money that comes in is marked with a plus; money that goes out has no sign. */
export const formatAmount = (cents: number, { writeSign = true } = {}) =>
  `${writeSign && cents >= 0 ? '+' : ''}${formatBalance(Math.abs(cents))}`;
