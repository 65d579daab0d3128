/*
 * Hands rows of `bankLinkTable` to `call`; for the fund token, the account type fills the path.
 */
import { call } from './call';
import type { AccountType } from './table/accounts';
import { bankLinkTable } from './table/bankLink';

export const getFundToken = (accountType: AccountType) =>
  call(bankLinkTable.getFundToken, { params: { accountType } });

export const getSecuredFundingTransactions = () => call(bankLinkTable.getSecuredFundingTransactions);
