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
  if (owingCents <= 0) return 'You have nothing to pay';
  if (availableCents === undefined) return 'Select a payment method';
  if (paymentCents > owingCents) return 'More than your current balance';
  if (paymentCents > availableCents) return 'Not enough funds in this account';
  return undefined;
}
