/*
 * Sends requests about external accounts and the security deposit through `call`, with rows taken
 * from two tables.
 */
import { call } from '../call';
import type { AccountType } from '../table/banking/accounts';
import { bankLinkTable, type SecurityDeposit, securedFundingTable } from '../table/banking/bankLink';

export const getFundToken = (accountType: AccountType) =>
  call(bankLinkTable.getFundToken, { params: { accountType } });

export const getSecuredFundingTransactions = () => call(securedFundingTable.getSecuredFundingTransactions);

export const getExternalAccounts = () => call(bankLinkTable.getExternalAccounts);

/**
 * A retry must carry the same `requestId`, since the server carries out an id only once.
 */
export const postSecurityDeposit = (body: SecurityDeposit, requestId: string) =>
  call(securedFundingTable.postSecurityDeposit, { body, requestId });
