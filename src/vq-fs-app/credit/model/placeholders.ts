/*
 * Holds constant accounts and a transaction with plausible values for skeletons. The closed credit
 * account and the short account list are derived from the two open accounts, so a change to those
 * shows up in them too.
 */
import { CreditAccountStatus, DepositAccountStatus } from '../../api/table/banking/accountStatus';
import { type Account, AccountType } from '../../api/table/banking/accounts';
import {
  type CreditTransaction,
  CreditTransactionStatus,
  RewardsMerchantCategory,
} from '../../api/table/banking/creditTransactions';
import { monetaryValueFromNumber } from '../../format/money';

// Sample data for skeletons.

/** Also shown as the balance if there is no open account. */
export const dummyBalance = monetaryValueFromNumber(0);

/**
 * Amounts are in cents: the limit of 888800 is 8,888 dollars and the balance of 87654 is 876.54.
 */
export const creditAccountStubOpen: Account = {
  id: 'creditId2',
  type: AccountType.credit,
  annualInterestRate: 9.99,
  annualCashAdvanceInterestRate: 12.99,
  creditLimitCents: 888800,
  status: CreditAccountStatus.Open,
  balance: monetaryValueFromNumber(87654),
  last4: '2424',
  balances: {
    available: monetaryValueFromNumber(87654),
    pending: monetaryValueFromNumber(456),
    owing: monetaryValueFromNumber(87654),
  },
};

/**
 * The copy is shallow, so both credit stubs share the same balance objects and neither may be
 * changed in place.
 */
export const creditAccountStubClosed: Account = {
  ...creditAccountStubOpen,
  status: CreditAccountStatus.Closed,
};

export const depositAccountStubOpen: Account = {
  accountNumber: '1234',
  id: 'accountId1',
  type: AccountType.deposit,
  transitNumber: '',
  institutionNumber: '',
  status: DepositAccountStatus.Open,
  balance: monetaryValueFromNumber(123456),
  balances: { available: monetaryValueFromNumber(123456), pending: monetaryValueFromNumber(234567) },
};

/**
 * Keeps only the id, type and balance, with the deposit account first.
 */
export const getAccountsStub = [depositAccountStubOpen, creditAccountStubOpen].map(
  ({ id, type, balance }) => ({
    id,
    type,
    balance,
  }),
);

/**
 * Noon UTC keeps the date at 15 January on clocks from UTC-12 to UTC+11.
 */
export const creditTransactionStub: CreditTransaction = {
  transactionId: 'placeholder',
  authorizedAt: '2024-01-15T12:00:00Z',
  status: CreditTransactionStatus.completed,
  amount: monetaryValueFromNumber(1234),
  merchantName: 'Corner grocery store',
  rewardsMerchantCategory: RewardsMerchantCategory.OTHER,
  loyaltyPoints: 12,
};
