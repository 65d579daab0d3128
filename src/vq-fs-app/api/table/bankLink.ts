/*
 * Describes the requests that link an outside bank and look up secured funding, each with its path
 * and the types of its body or answer.
 */
import { get, post } from './endpoint.ts';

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

export const bankLinkTable = {
  getFundToken: get('/fund-token/:accountType').answers<FundToken>(),
  postLinkExternalBankingPartner: post('/customer/link-external-banking-partner').takes<{
    id: string;
    token: string;
  }>(),
  getSecuredFundingTransactions: get('/secured-funding/transactions').answers<{
    /**
     * Optional, so callers must handle an answer without an attempt.
     */
    latestSecuredFundingAttempt?: { status: string };
  }>(),
};
