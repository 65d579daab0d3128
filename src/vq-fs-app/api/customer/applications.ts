/*
 * Reads, creates and submits credit and deposit applications through rows of `applicationTable`.
 * The account type picks the function when reading, but fills the path when submitting.
 */
import { call } from '../call';
import { AccountType, type SubAccountType } from '../table/banking/accounts';
import { applicationTable } from '../table/customer/applications';

export const getCreditApplication = () => call(applicationTable.getCreditApplication);

export const getDepositApplication = () => call(applicationTable.getDepositApplication);

export const createCreditAccountApplication = (subAccountType: SubAccountType) =>
  call(applicationTable.createCreditAccountApplication, { body: { subAccountType } });

export const createDepositAccountApplication = () => call(applicationTable.createDepositAccountApplication);

/**
 * Any type other than credit, undefined included, reads the deposit application.
 */
export const getApplication = (accountType?: AccountType) =>
  accountType === AccountType.credit ? getCreditApplication() : getDepositApplication();

export const submitApplication = (accountType: AccountType) =>
  call(applicationTable.submitApplication, { params: { accountType } });
