import { get, post } from '../endpoint.ts';

export const FundsTokenStatus = {
  Created: 'CREATED',
  Pending: 'PENDING',
  Linked: 'LINKED',
  Failed: 'FAILED',
} as const;
export type FundsTokenStatus = (typeof FundsTokenStatus)[keyof typeof FundsTokenStatus];

export interface FundToken {
  token: string;
  status: FundsTokenStatus;
}

/** An account at another bank. */
export interface ExternalAccount {
  externalAccountId: string;
  institutionName: string;
  nickname: string;
}

export const bankLinkTable = {
  getFundToken: get('/fund-token/:accountType').answers<FundToken>(),
  postLinkExternalBankingPartner: post('/customer/link-external-banking-partner').takes<{
    id: string;
    token: string;
  }>(),
  getExternalAccounts: get('/customer/external-accounts').answers<ExternalAccount[]>(),
};

export interface SecurityDeposit {
  externalAccountId: string;
  /** The new limit. The deposit is the difference to the present one. */
  creditLimitCents: number;
  /** The account whose limit is raised. Missing for an applicant, who has no account yet. */
  accountId?: string;
}

export const securedFundingTable = {
  getSecuredFundingTransactions: get('/secured-funding/transactions').answers<{
    latestSecuredFundingAttempt?: { status: 'HELD' | 'SETTLED' };
  }>(),
  postSecurityDeposit: post('/secured-funding/transactions').takes<SecurityDeposit>(),
};
