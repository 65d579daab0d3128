/*
 * Describes credit card transactions and the requests that list them, read one, or pay into the
 * credit account from another account. A payment answers with a `CreditTransaction` too, so it has
 * the same shape as a row of the list. The constants give the strings for status, categories and
 * decline reasons, and the types of the same names are unions of those strings.
 */
import type { ValueOf } from '@/core/utils/types';
import { get, post } from '../endpoint.ts';
import type { MonetaryValue } from './accounts.ts';

/** Without one, the completed transactions are meant. */
export const RequestCreditTransactionStatus = { pending: 'PENDING' } as const;
/**
 * The union has the single member 'PENDING'. Completed transactions are asked for by leaving the
 * status out, not by sending 'COMPLETED'.
 */
export type RequestCreditTransactionStatus = ValueOf<typeof RequestCreditTransactionStatus>;

/**
 * The keys are in small letters and the values in capitals, so compare an answer with
 * `CreditTransactionStatus.refund` or 'REFUND', not with 'refund'.
 */
export const CreditTransactionStatus = {
  pending: 'PENDING',
  completed: 'COMPLETED',
  refund: 'REFUND',
  declined: 'DECLINED',
} as const;
export type CreditTransactionStatus = ValueOf<typeof CreditTransactionStatus>;

export const RewardsMerchantCategory = {
  NO_REWARD: 'NO_REWARD',
  KELMS: 'KELMS',
  GAS: 'GAS',
  ELECTRIC_VEHICLE: 'ELECTRIC_VEHICLE',
  TRANSIT: 'TRANSIT',
  GROCERIES: 'GROCERIES',
  OTHER: 'OTHER',
} as const;
export type RewardsMerchantCategory = ValueOf<typeof RewardsMerchantCategory>;

export const BankingCategory = {
  MONEY_TRANSFER: 'MONEY_TRANSFER',
  FEES: 'FEES',
  INTEREST: 'INTEREST',
  ATM: 'ATM',
  GIVEAWAY_CREDIT: 'GIVEAWAY_CREDIT',
  FEE_ADJUSTMENT: 'FEE_ADJUSTMENT',
} as const;
export type BankingCategory = ValueOf<typeof BankingCategory>;

export const DeclineReason = {
  ACCOUNT_CANCELLED: 'ACCOUNT_CANCELLED',
  CASH_ADVANCE_DAILY_LIMIT_EXCEEDED: 'CASH_ADVANCE_DAILY_LIMIT_EXCEEDED',
  CASH_WITHDRAWAL_LIMIT_EXCEEDED: 'CASH_WITHDRAWAL_LIMIT_EXCEEDED',
  CARD_FROZEN: 'CARD_FROZEN',
  CARD_NOT_ACTIVE: 'CARD_NOT_ACTIVE',
  CARD_EXPIRED: 'CARD_EXPIRED',
  CARD_REPLACED_FRAUD: 'CARD_REPLACED_FRAUD',
  CARD_REPLACED_LOST: 'CARD_REPLACED_LOST',
  CARD_REPLACED_UPDATE: 'CARD_REPLACED_UPDATE',
  CREDIT_LIMIT_EXCEEDED: 'CREDIT_LIMIT_EXCEEDED',
  TAP_LIMIT_EXCEEDED: 'TAP_LIMIT_EXCEEDED',
  INSUFFICIENT_FUNDS: 'INSUFFICIENT_FUNDS',
  PURCHASE_LIMIT_EXCEEDED: 'PURCHASE_LIMIT_EXCEEDED',
  OTHER: 'OTHER',
} as const;
export type DeclineReason = ValueOf<typeof DeclineReason>;

/**
 * With an `amount.valueCents` of 1250 the guest was charged 12.50; with -1250 the same sum was
 * credited. The optional fields aren't tied to `status` by the type, so check them for undefined
 * even after testing the status.
 */
export interface CreditTransaction {
  transactionId: string;
  authorizedAt: string;
  status: CreditTransactionStatus;
  /** Above zero a charge, below zero a credit. */
  amount: MonetaryValue;
  merchantName: string;
  merchantCategory?: string;
  /**
   * Required, unlike `merchantCategory`: a purchase without rewards has the value 'NO_REWARD'
   * instead of lacking the field.
   */
  rewardsMerchantCategory: RewardsMerchantCategory;
  /** Set on what the bank books itself. */
  bankingCategory?: BankingCategory;
  /** Absent until the points are awarded. */
  loyaltyPoints?: number;
  /** Points per dollar. */
  loyaltyMultiplier?: number;
  foreignCurrencyTransaction?: boolean;
  originalAmount?: MonetaryValue;
  /**
   * May be missing even when `status` is 'DECLINED', so a message built from it needs a fallback.
   */
  declineReason?: DeclineReason;
}

export interface CreditTransactionsPage {
  /** Empty after the last page. */
  transactions: CreditTransaction[];
  /**
   * Optional like `pendingTotal`. Missing means that the answer didn't state it, which isn't the
   * same as zero.
   */
  pendingCount?: number;
  pendingTotal?: MonetaryValue;
}

export const creditTransactionsTable = {
  getCreditTransactions: get('/accounts/credit/:accountId/transactions').answers<CreditTransactionsPage>(),
  getCreditTransaction: get(
    '/accounts/credit/:accountId/transactions/:transactionId',
  ).answers<CreditTransaction>(),
  postDepositToCredit: post('/accounts/credit/:accountId/payments')
    .takes<{ fromAccountId: string; amount: MonetaryValue }>()
    .answers<CreditTransaction>(),
};
