/*
 * Reads the credit and deposit applications and creates a credit one, by handing rows of
 * `applicationTable` to `call`, which sends them.
 */
import { call } from './call';
import type { SubAccountType } from './table/accounts';
import { applicationTable } from './table/applications';

export const getCreditApplication = () => call(applicationTable.getCreditApplication);

export const getDepositApplication = () => call(applicationTable.getDepositApplication);

export const createCreditAccountApplication = (subAccountType: SubAccountType) =>
  call(applicationTable.createCreditAccountApplication, { body: { subAccountType } });
