/*
 * Reads a credit account's transactions, as pages or one by one, and pays into the account from
 * another.
 */
import { call } from '../call';
import type { MonetaryValue } from '../table/banking/accounts';
import {
  type RequestCreditTransactionStatus,
  creditTransactionsTable as table,
} from '../table/banking/creditTransactions';

export type CreditTransactionsConfig = {
  transactionStatus?: RequestCreditTransactionStatus;
  /** The id of the transaction after which the page begins. */
  lastProcessedKey?: string;
};

/**
 * Members of `config` that are undefined are left out, so `{}` sends no query at all.
 */
export const getCreditTransactions = ({
  accountId,
  config,
}: {
  accountId: string;
  config: CreditTransactionsConfig;
}) => call(table.getCreditTransactions, { params: { accountId }, query: config });

export const getCreditTransaction = (accountId: string, transactionId: string) =>
  call(table.getCreditTransaction, { params: { accountId, transactionId } });

/**
 * Both ids are strings, so the compiler won't notice a swap: the paying account goes into the
 * body, the credit account into the path.
 */
export const postDepositToCredit = (
  fromAccountId: string,
  accountId: string,
  amount: MonetaryValue,
  requestId: string,
) => call(table.postDepositToCredit, { params: { accountId }, body: { fromAccountId, amount }, requestId });
