/*
 * Reads accounts through rows of `accountTable`; where a single account is wanted, its id becomes
 * an encoded part of the path.
 */
import { call } from '../call';
import { accountTable } from '../table/banking/accounts';

export const getAccountsNoFilter = () => call(accountTable.getAccountsNoFilter);

export const getDepositAccount = (accountId: string) =>
  call(accountTable.getDepositAccount, { params: { accountId } });

export const getCreditAccount = (accountId: string) =>
  call(accountTable.getCreditAccount, { params: { accountId } });
