import { centsToDollars, dollarsToCents } from '@/core/money/money';

export const TipAmounts = {
  PERCENT_AMOUNTS: [15, 18, 20],
  DOLLAR_AMOUNTS: [2, 3, 4],
  PERCENT_DEFAULT: 18,
  DOLLAR_DEFAULT: 3,
  /** These two are cents. */
  STYLE_THRESHOLD: 1500,
  MAX_AMOUNT: 5000,
} as const;

export interface TipSelection {
  percentAmount: number;
  /** Both in dollars. */
  dollarAmount: number;
  otherAmount: number;
  isOtherSelected: boolean;
}

export const DEFAULT_TIP_SELECTION: TipSelection = {
  percentAmount: TipAmounts.PERCENT_DEFAULT,
  dollarAmount: TipAmounts.DOLLAR_DEFAULT,
  otherAmount: 0,
  isOtherSelected: false,
};

export interface TipUpdate {
  subTotalCents: number;
  otherDiscountAmount: number;
  newTipOption?: 'dollar' | 'percent';
  /** In dollars or percent, depending on `newTipOption`. */
  newTipAmount?: number;
}

/** `amount` is the base in cents if there is a `percent`, else the tip in dollars. */
export const computeTipAmountCents = (amount: number, percent?: number) =>
  percent ? Math.round((percent * amount) / 100) : dollarsToCents(amount);

export const offersTipPercentages = (baseCents: number, thresholdCents: number) =>
  thresholdCents <= 0 || baseCents > thresholdCents || centsToDollars(baseCents) < TipAmounts.DOLLAR_DEFAULT;

export function computeTip(update: TipUpdate, selection: TipSelection, thresholdCents: number) {
  const { newTipOption, newTipAmount } = update;
  const base = update.subTotalCents + update.otherDiscountAmount;
  if (newTipOption === 'dollar' && Number.isFinite(newTipAmount)) return computeTipAmountCents(newTipAmount!);
  if (newTipOption === 'percent' && newTipAmount) return computeTipAmountCents(base, newTipAmount);
  if (selection.isOtherSelected) return computeTipAmountCents(selection.otherAmount);
  if (!offersTipPercentages(base, thresholdCents)) return computeTipAmountCents(selection.dollarAmount);
  // Without a percent the base would be read as dollars.
  return selection.percentAmount ? computeTipAmountCents(base, selection.percentAmount) : 0;
}
