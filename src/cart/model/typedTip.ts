import { dollarsToCents } from '@/core/money/money';
import { readTypedDollars } from '@/core/money/typedDollars';
import { TipAmounts } from './tips';

export const DEFAULT_TIP_AMOUNT = '0';
/** With the currency sign. */
export const MAX_TIP_LENGTH = 6;

/** Both are cents. */
export const checkIfValidTip = ({ amount, subTotalCents }: { amount: number; subTotalCents: number }) =>
  amount <= subTotalCents && amount <= TipAmounts.MAX_AMOUNT;

/** What the tip field keeps of a text, and the tip in dollars: 0 when it is refused. */
export function readTypedTip(typed: string, subTotalCents: number) {
  const text = readTypedDollars(typed, '.');
  if (!text) return { text, dollars: 0, error: 'tipAmountError' as const };
  const dollars = Number(text);
  return checkIfValidTip({ amount: dollarsToCents(dollars), subTotalCents })
    ? { text, dollars }
    : { text, dollars: 0, error: 'tipAmountMaxError' as const };
}
