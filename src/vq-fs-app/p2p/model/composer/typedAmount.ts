import { getLanguage, Language } from '../../../copy/copy';
import { balanceConversion, convertCentsToDollars, convertDollarsToCents } from '../../../format/money';

const MAX_DOLLARS = 3000;
export const DELETE_KEY = '-';

const isSeparator = (key: string) => key === '.' || key === ',';

/** With a point, whichever separator was typed. */
export const withPoint = (amount: string) => amount.replace(',', '.');

/** A typed amount in cents. One without digits is none. */
export const typedCents = (amount: string) => convertDollarsToCents(Number(withPoint(amount)) || 0);

export const dollarsText = (dollars: number) => balanceConversion(dollars, getLanguage());
export const centsText = (cents: number) => dollarsText(convertCentsToDollars(cents));

/** The amount after a digit or separator key; the same amount when the key is refused. */
export function amountValidate(amount: string, key: string) {
  const candidate = amount + key;
  if (isSeparator(key) && amount.includes(key)) return amount;
  if (Number(withPoint(candidate)) > MAX_DOLLARS || candidate === '00') return amount;
  return isSeparator(key) ? candidate.replace(/^0+/, '') : candidate;
}

const decimalsOf = (amount: string) => withPoint(amount).split('.').at(1);

export function pressKey(amount: string, key: string) {
  if (key === DELETE_KEY) return amount.slice(0, -1);
  return (decimalsOf(amount)?.length ?? 0) >= 2 ? amount : amountValidate(amount, key);
}

export const formatAmountInput = (amount: string, language: string) =>
  amount.replace(/\B(?=(\d{3})+(?!\d))/g, language === Language.Fr ? ' ' : ',');

/** The zeros that are drawn faintly after what has been typed. */
export function missingDigits(amount: string) {
  const decimals = decimalsOf(amount);
  if (decimals === undefined) return amount ? '' : '0';
  return '00'.slice(decimals.length);
}

export function isSendableAmount(amount: string) {
  const cents = typedCents(amount);
  return cents >= 1 && cents <= MAX_DOLLARS * 100;
}
