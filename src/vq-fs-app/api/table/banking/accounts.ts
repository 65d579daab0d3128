/*
 * Models deposit and credit accounts as one `Account` shape and describes the requests that read
 * them, either all together or one by id. Amounts are counted in cents.
 */
import { get } from '../endpoint.ts';
import type { CreditAccountStatus, DepositAccountStatus } from './accountStatus.ts';

export const AccountType = { deposit: 'deposit', credit: 'credit' } as const;
export type AccountType = (typeof AccountType)[keyof typeof AccountType];

export const SubAccountType = { Secured: 'SECURED', Unsecured: 'UNSECURED' } as const;
export type SubAccountType = (typeof SubAccountType)[keyof typeof SubAccountType];

export interface MonetaryValue {
  currencyCode: string;
  valueCents: number;
}

/**
 * Takes cents, not dollars: `cad(1250)` is 12.50 Canadian dollars.
 */
export const cad = (valueCents: number): MonetaryValue => ({ currencyCode: 'CAD', valueCents });

/** Money that another bank has yet to send. */
export interface ExpectedDeposit {
  amount: MonetaryValue;
  expectedAt: string;
}

/**
 * One interface serves both kinds of account, so comparing `type` doesn't narrow the optional
 * fields. Code must still check them for undefined.
 */
export interface Account {
  id: string;
  type: AccountType;
  status: CreditAccountStatus | DepositAccountStatus;
  /** What the everyday account holds, or what is owed on the card. */
  balance: MonetaryValue;
  /**
   * `owing` may be missing, so a reader needs a fallback for it.
   */
  balances: { available: MonetaryValue; pending: MonetaryValue; owing?: MonetaryValue };

  // The everyday account's.
  expectedDeposits?: ExpectedDeposit[];
  accountNumber?: string;
  transitNumber?: string;
  institutionNumber?: string;

  // The credit account's. Rates are in percent.
  subAccountType?: SubAccountType;
  /**
   * A bare number of cents, with no currency code beside it. Wrap it in a `MonetaryValue` before
   * handing it to code that expects one.
   */
  creditLimitCents?: number;
  annualInterestRate?: number;
  annualCashAdvanceInterestRate?: number;
  last4?: string;
}

export const accountTable = {
  getAccountsNoFilter: get('/accounts').answers<Account[]>(),
  getDepositAccount: get('/accounts/deposit/:accountId').answers<Account>(),
  getCreditAccount: get('/accounts/credit/:accountId').answers<Account>(),
};
