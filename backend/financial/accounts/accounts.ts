/*
 * Opens bank accounts, finds them by owner and turns them into the records that the app reads.
 * Accounts live in the shared `bank.accounts` list without any amount; balances are worked out
 * from the ledger on each read. The endpoints go through `accountsOf` or `ownAccount`, so a user
 * reaches only their own accounts.
 */
import { randomUUID } from 'node:crypto';
import {
  type Account,
  type AccountType,
  accountTable,
  cad,
} from '../../../src/vq-fs-app/api/table/banking/accounts.ts';
import type { Bank, BankAccount, User } from '../frame/bank.ts';
import { found } from '../frame/fields.ts';
import { serve } from '../frame/flow.ts';

const CREDIT_TERMS = {
  subAccountType: 'UNSECURED',
  creditLimitCents: 300_000,
  annualInterestRate: 20.99,
  annualCashAdvanceInterestRate: 22.99,
} as const;

/** An empty account, open and on the usual terms unless `terms` says otherwise. */
export function openAccount(
  bank: Bank,
  user: User,
  type: AccountType,
  terms: Partial<BankAccount> = {},
): BankAccount {
  // The number grows with the count of all accounts, credit ones included: the first gets
  // 100204817, and one opened after two others gets 100204817 + 2 × 1373 = 100207563. It stays
  // unique only while no account is taken off the list.
  const numbers = {
    accountNumber: String(100_204_817 + bank.accounts.length * 1373),
    transitNumber: '16001',
    institutionNumber: '621',
  };
  // A credit account gets terms but no account, transit or institution number.
  const usual = type === 'credit' ? CREDIT_TERMS : numbers;
  const account: BankAccount = {
    id: randomUUID(),
    userId: user.id,
    type,
    status: 'OPEN',
    ...usual,
    ...terms,
  };
  bank.accounts.push(account);
  return account;
}

export const accountsOf = (bank: Bank, user: User) =>
  bank.accounts.filter(({ userId }) => userId === user.id);

/**
 * Gives the first match in opening order, or `undefined` if the user has no open account of this
 * type.
 */
export const openAccountOf = (bank: Bank, user: User, type: AccountType) =>
  accountsOf(bank, user).find((account) => account.type === type && account.status === 'OPEN');

/** Another customer's account is refused like one that doesn't exist. */
export const ownAccount = (bank: Bank, user: User, accountId: unknown, type?: string) =>
  found(
    accountsOf(bank, user).find((account) => account.id === accountId && (!type || account.type === type)),
    'account',
  );

/** The account as the app reads it. */
function accountRecord(
  { ledger, cards, expectedDeposits }: Bank,
  { userId: _, ...account }: BankAccount,
): Account {
  // Money held by the customer is positive here, so a debt on a credit account is negative.
  const held = ledger.balanceOf(account.id);
  const balances = {
    available: cad(ledger.availableIn(account.id)),
    pending: cad(ledger.pendingIn(account.id)),
  };
  if (account.type === 'deposit') {
    // Passes on only the amount and the date, leaving out the bank's other fields.
    const expected = [...expectedDeposits]
      .filter(({ accountId }) => accountId === account.id)
      .map(({ amount, expectedAt }) => ({ amount, expectedAt }));
    return { ...account, balance: cad(held), balances, expectedDeposits: expected };
  }
  // Turns the sign round: a balance of -4500 becomes 4500 owed. Subtracting from 0 keeps an empty
  // account at 0, where a plain minus would give -0.
  const owing = cad(0 - held);
  // Takes the last card in the list that isn't deactivated, so a replacement wins over the card
  // before it. Without one, `last4` is `undefined`.
  const card = cards.findLast(
    ({ accountId, status }) => accountId === account.id && status !== 'DEACTIVATED',
  );
  return { ...account, balance: owing, balances: { ...balances, owing }, last4: card?.last4 };
}

export const accountEndpoints = serve(accountTable, {
  // Lists accounts of every type and status, closed ones too.
  getAccountsNoFilter: ({ bank, user }) =>
    accountsOf(bank, user).map((account) => accountRecord(bank, account)),
  // The type is part of the lookup: the id of one's own credit account is refused here as if it
  // didn't exist.
  getDepositAccount: ({ bank, user, params }) =>
    accountRecord(bank, ownAccount(bank, user, params.accountId, 'deposit')),
  getCreditAccount: ({ bank, user, params }) =>
    accountRecord(bank, ownAccount(bank, user, params.accountId, 'credit')),
});
