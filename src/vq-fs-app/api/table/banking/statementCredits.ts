/*
 * Describes how reward points become a statement credit: the first request lists the coupons on
 * offer, the second redeems one and answers with the resulting credit transaction.
 */
import { post } from '../endpoint.ts';
import type { MonetaryValue } from './accounts.ts';
import type { CreditTransaction } from './creditTransactions.ts';

/** Why no points can be redeemed. */
export const DisabledValue = {
  BAD_STANDING: 'BAD_STANDING',
  NOT_ENOUGH_POINTS: 'NOT_ENOUGH_POINTS',
  NO_ELIGIBLE_TRANSACTIONS: 'NO_ELIGIBLE_TRANSACTIONS',
  BLACKOUT_PERIOD: 'BLACKOUT_PERIOD',
} as const;
/**
 * Built from the keys, which works because each key equals its value. Keep them equal when adding
 * a reason.
 */
export type DisabledValue = keyof typeof DisabledValue;

interface Coupon {
  value: MonetaryValue;
  rewardPointsToBeDeducted: number;
  enabled: boolean;
}

export interface StatementCreditEligibility {
  couponMap: Coupon[];
  disabledReason?: DisabledValue;
  /** When a blackout period ends. */
  availableAt?: string;
}

/**
 * A coupon without its `enabled` flag, so the sum and its price in points are sent together.
 */
export type Redemption = Pick<Coupon, 'value' | 'rewardPointsToBeDeducted'>;

export const statementCreditsTable = {
  GetStatementCredits: post('/rewards/:accountId/statement-credit-eligibility')
    .takes<{ currencyCode: string }>()
    .answers<StatementCreditEligibility>(),
  RedeemStatementCredits: post('/rewards/:accountId/statement-credit')
    .takes<Redemption>()
    .answers<CreditTransaction>(),
};
