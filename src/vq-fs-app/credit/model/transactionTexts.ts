/*
 * Maps the names and codes of credit transactions to texts in the current copy. Each lookup has a
 * fallback: an unknown merchant name is shown as it is, and an unknown category or decline reason
 * gets the general text.
 */
import type { DeclineReason, RewardsMerchantCategory } from '../../api/table/banking/creditTransactions';
import { getCopy } from '../../copy/copy';

/**
 * A Map holds only its own entries, so a merchant called "constructor" finds nothing, unlike in a
 * plain object. Names must match exactly, case included.
 */
const BANKING_LABELS = new Map([
  ['Cash Advance', 'CashAdvanceTitle'],
  ['Fee Adjustment', 'FeeAdjustmentTitle'],
  ['Interest Charge', 'InterestCharge'],
  ['Balance Transfer Fee', 'BalanceTransferFeeText'],
  ['ATM Withdrawal Fee', 'ATMWithdrawalFeeTitle'],
  ['Payment', 'PaymentTitle'],
  ['Payment Received', 'PaymentRecievedTitle'],
  ['Loyalty Credit', 'StatementCreditTitle'],
] as const);

/** What the bank books itself comes under an English name. */
export function merchantLangConvert(merchantName: string) {
  // The cast only satisfies the key type; at run time this can be any name, and the result may be
  // undefined.
  const key = BANKING_LABELS.get(merchantName as 'Payment');
  return key ? getCopy().creditTransactionDetails.bankingTransactionScreen[key] : merchantName;
}

const CATEGORY_KEYS = {
  KELMS: 'kelms',
  GAS: 'gas',
  ELECTRIC_VEHICLE: 'evCharging',
  TRANSIT: 'transit',
  GROCERIES: 'grocery',
  OTHER: 'everywhereElse',
  NO_REWARD: 'everywhereElse',
} as const;

export const getCategoryText = ({ rewardCategory }: { rewardCategory: RewardsMerchantCategory }) =>
  getCopy().creditRewardsCategory[CATEGORY_KEYS[rewardCategory] ?? 'everywhereElse'];

/**
 * The values are keys into the copy and have to match its spelling exactly, odd ones included.
 */
const DECLINE_KEYS = {
  ACCOUNT_CANCELLED: 'accountCancelled',
  CASH_ADVANCE_DAILY_LIMIT_EXCEEDED: 'cashAdvaceDailLimitExceeded',
  CASH_WITHDRAWAL_LIMIT_EXCEEDED: 'cashWithdrawalLimitExceeded',
  CARD_FROZEN: 'cardFrozen',
  CARD_NOT_ACTIVE: 'cardNotActive',
  CARD_EXPIRED: 'cardExpired',
  CARD_REPLACED_FRAUD: 'cardReplacedFraud',
  CARD_REPLACED_LOST: 'cardReplacedLost',
  CARD_REPLACED_UPDATE: 'cardReplacedUpdate',
  CREDIT_LIMIT_EXCEEDED: 'creditLimitExceeded',
  TAP_LIMIT_EXCEEDED: 'tapLimitExceeded',
  INSUFFICIENT_FUNDS: 'insufficientFunds',
  PURCHASE_LIMIT_EXCEEDED: 'purchaseLimitExceeded',
  OTHER: 'other',
} as const;

/**
 * The default covers an absent reason, and the ?? covers a code that isn't in the table.
 */
export const transactionDeclineReasonText = (reason: DeclineReason = 'OTHER') =>
  getCopy().creditTransactionDeclinedReason[DECLINE_KEYS[reason] ?? 'other'];
