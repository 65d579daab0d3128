import { getCopy } from '../../copy/copy';

export const CreditPaymentAmountKind = {
  StatementBalance: 'sb',
  CurrentBalance: 'cb',
  MinAmount: 'ma',
  CustomAmount: 'ca',
} as const;
export type CreditPaymentAmountKind = (typeof CreditPaymentAmountKind)[keyof typeof CreditPaymentAmountKind];

/** The cents of each kind; absent while they aren't known. */
export type PaymentAmounts = Partial<Record<CreditPaymentAmountKind, number>>;

interface Payment {
  paymentCents?: number;
  owingCents: number;
  /** Of the account that pays; absent without one. */
  availableCents?: number;
}

/** Why a payment can't be reviewed, as its button says it. */
export function getDisabledMessage({ paymentCents = 0, owingCents, availableCents }: Payment) {
  const copy = getCopy().creditPayment;
  if (owingCents <= 0) return copy.nothingToPay;
  if (availableCents === undefined) return copy.selectMethod;
  if (paymentCents > owingCents) return copy.overBalance;
  if (paymentCents > availableCents) return copy.notEnough;
  return undefined;
}
