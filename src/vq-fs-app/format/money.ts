/*
 * Turns cents into text and typed text back into cents, for English and French. On the way in,
 * text loses its grouping, is checked as a plain decimal and is then converted. On the way out,
 * the cents are split into dollars and a remainder, grouped, and given a sign and a symbol.
 * Nothing here looks up the guest's language, so a caller that wants the current one has to pass
 * it.
 */
import { centsToDollars, dollarsToCents } from '@/core/money/money';
import { readTypedDollars } from '@/core/money/typedDollars';
import { Language } from '../copy/copy';

export interface MonetaryValue {
  /**
   * Written out by `formatTransactionCurrency`; `formatMonetaryValue` and `formatBalance` look
   * only at the cents.
   */
  currencyCode: string;
  valueCents: number;
}

/** "auto" writes only a minus. */
export type ShowSign = 'auto' | 'always' | 'never';

export interface MonetaryValueFormatOptions {
  /** "auto" leaves the cents out of a whole amount. */
  showCents?: 'auto' | 'always' | 'never';
  showSign?: ShowSign;
  showCurrencySymbol?: boolean;
}

export const DefaultMonetaryValueFormatOptions: Required<MonetaryValueFormatOptions> = {
  showCents: 'auto',
  showSign: 'auto',
  showCurrencySymbol: false,
};

/**
 * Keeps an amount on one line. A plain space would let it wrap in the middle.
 */
const NO_BREAK_SPACE = '\u00a0';

export const numberSigns = ['-', '+'];
export const decimalSeparator: Record<Language, string> = { [Language.En]: '.', [Language.Fr]: ',' };
export const groupSeparator: Record<Language, string> = { [Language.En]: ',', [Language.Fr]: NO_BREAK_SPACE };

export const convertCentsToDollars = centsToDollars;

/**
 * `Number('1,234')` is NaN and `Number('')` is 0, so text as a guest writes it should go through
 * `monetaryValueFromFormattedString` instead.
 */
export const convertDollarsToCents = (dollars: number | string) => dollarsToCents(Number(dollars));

export const monetaryValueFromNumber = (valueCents: number): MonetaryValue => ({
  currencyCode: 'CAD',
  valueCents,
});

/** From a plain decimal number such as "12.5". */
export const monetaryValueFromString = (dollars: string) =>
  monetaryValueFromNumber(convertDollarsToCents(dollars));

/** From a number as the language writes it; nothing when the text is no amount. */
export function monetaryValueFromFormattedString(text: string, language: Language) {
  // In French, "1 234,5 $" becomes "1234,5" and then "1234.5". Only the first decimal separator is
  // swapped, so a second comma stays and fails the check.
  const plain = text
    .replace(/[\s$]/g, '')
    .replaceAll(groupSeparator[language], '')
    .replace(decimalSeparator[language], '.');
  // A digit is needed on at least one side of the point: "12." and ".5" pass, "." doesn't.
  return /^[-+]?(\d+\.?\d*|\.\d+)$/.test(plain) ? monetaryValueFromString(plain) : undefined;
}

/** What a field keeps of a typed amount, with the language's decimal separator. */
export function validCurrencyWhileTyping(text: string, language: Language = Language.En) {
  const separator = decimalSeparator[language];
  // The result's first point becomes the language's separator, so "12.5" turns into "12,5" in
  // French.
  return readTypedDollars(text, separator).replace('.', separator);
}

/** Groups the digits of a whole number in thousands. */
export const handleSeperatorFormatting = (digits: string, language: Language) =>
  digits.replace(/\B(?=(\d{3})+$)/g, groupSeparator[language]);

/**
 * Zero gets no sign, even with "always".
 */
function signOf(cents: number, showSign: ShowSign) {
  if (showSign === 'never') return '';
  if (cents < 0) return '-';
  return showSign === 'always' && cents > 0 ? '+' : '';
}

export function formatMonetaryValue(
  { valueCents }: Pick<MonetaryValue, 'valueCents'>,
  language: Language,
  {
    showCents = DefaultMonetaryValueFormatOptions.showCents,
    showSign = DefaultMonetaryValueFormatOptions.showSign,
    showCurrencySymbol = DefaultMonetaryValueFormatOptions.showCurrencySymbol,
  }: MonetaryValueFormatOptions = {},
) {
  // Without the sign, the remainder and the division work on a positive number: -123405 gives 1234
  // dollars and 5 cents.
  const magnitude = Math.round(Math.abs(valueCents));
  const cents = magnitude % 100;
  // With "never" the remainder is dropped, so 2599 gives 25.
  const hasCents = showCents === 'always' || (showCents === 'auto' && cents !== 0);
  const dollars = handleSeperatorFormatting(String(Math.trunc(magnitude / 100)), language);
  // The padding makes 5 cents ".05"; without it the amount would read as 50 cents.
  const number = hasCents
    ? `${dollars}${decimalSeparator[language]}${String(cents).padStart(2, '0')}`
    : dollars;
  // Read from `valueCents`, because `magnitude` has already lost its sign.
  const sign = signOf(valueCents, showSign);
  if (!showCurrencySymbol) return `${sign}${number}`;
  return language === Language.Fr ? `${sign}${number}${NO_BREAK_SPACE}$` : `${sign}$${number}`;
}

/** "$1,234.50" or "1 234,50 $". */
export const formatBalance = (
  value: Pick<MonetaryValue, 'valueCents'>,
  language: Language,
  { showCents = true, showSign }: { showCents?: boolean; showSign?: ShowSign } = {},
) =>
  formatMonetaryValue(value, language, {
    showCents: showCents ? 'always' : 'never',
    showSign,
    showCurrencySymbol: true,
  });

/** As `formatBalance`, from dollars. */
export const balanceConversion = (dollars: number | string, language: Language) =>
  formatBalance({ valueCents: convertDollarsToCents(dollars) }, language);

/** An amount in a foreign currency: "12.50 USD". */
export const formatTransactionCurrency = (value: MonetaryValue, language: Language = Language.En) =>
  `${formatMonetaryValue(value, language, { showCents: 'always', showSign: 'never' })}${NO_BREAK_SPACE}${value.currencyCode}`;

/** "20.99%" or "20,99 %". */
export function formatPercent(percent: number, language: Language) {
  // Rounding to three decimals removes floating-point noise, and `Number` then drops the trailing
  // zeros: "20.990" gives 20.99.
  const number = String(Number(percent.toFixed(3))).replace('.', decimalSeparator[language]);
  return language === Language.Fr ? `${number}${NO_BREAK_SPACE}%` : `${number}%`;
}

/** In groups of four, which are easier to read out. */
export const formatAccountNumber = (accountNumber: string) =>
  accountNumber.replace(/\s/g, '').replace(/.{4}(?=.)/g, '$& ');
