import { get, post } from '../endpoint.ts';
import type { MonetaryValue } from './accounts.ts';

export const FundingTitleEnum = {
  debit: 'debit',
  interac: 'interac',
  cash: 'cash',
  eft: 'eft',
  directDeposit: 'directDeposit',
} as const;
export type FundingMethod = keyof typeof FundingTitleEnum;

export type FundingMethodsAnswer = Partial<Record<FundingMethod, { isUsedBefore: boolean }>>;

export interface SavedDebitCard {
  id: string;
  brand: string;
  expiryMonth: number;
  /** Two digits. */
  expiryYear: number;
  last4: string;
}

/** The card payment service takes its secret, and does the rest. */
export interface Intent {
  clientSecret: string;
}

export interface DebitDeposit {
  cardId: string;
  amount: MonetaryValue;
}

export interface BankDeposit {
  externalAccountId: string;
  amount: MonetaryValue;
}

export interface DepositOutcome {
  status: 'succeeded' | 'processing';
  /** When a deposit that is processing will arrive. */
  expectedAt?: string;
}

export const MIN_DEPOSIT_CENTS = 100;
export const MAX_DEBIT_DEPOSIT_CENTS = 100_000;
export const MAX_BANK_DEPOSIT_CENTS = 25_000;

/** The status with which a deposit is refused by the guest's own bank. */
export const DEPOSIT_DECLINED = 402;

export const fundingTable = {
  getPaymentMethods: get('/accounts/funding').answers<FundingMethodsAnswer>(),
  getDebitCards: get('/accounts/funding/debit/cards').answers<SavedDebitCard[]>(),
  postSetupIntentRequest: post('/accounts/funding/debit/cards').answers<Intent>(),
  postPaymentIntentRequest: post('/accounts/:accountId/debit').takes<DebitDeposit>().answers<Intent>(),
  postBankDeposit: post('/accounts/:accountId/eft').takes<BankDeposit>().answers<DepositOutcome>(),
};
