import { call } from '../call';
import { type BankDeposit, type DebitDeposit, fundingTable } from '../table/banking/funding';

export const getPaymentMethods = () => call(fundingTable.getPaymentMethods);

/** The guest's saved debit cards. */
export const getCards = () => call(fundingTable.getDebitCards);

export const postSetupIntentRequest = () => call(fundingTable.postSetupIntentRequest);

/** Moves no money yet: that happens when the intent is confirmed. */
export const postPaymentIntentRequest = (accountId: string, body: DebitDeposit, requestId: string) =>
  call(fundingTable.postPaymentIntentRequest, { params: { accountId }, body, requestId });

export const postBankDeposit = (accountId: string, body: BankDeposit, requestId: string) =>
  call(fundingTable.postBankDeposit, { params: { accountId }, body, requestId });
