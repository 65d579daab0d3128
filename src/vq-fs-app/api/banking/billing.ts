/*
 * Reads billing data and statements through rows of `billingTable`, with the ids encoded into the
 * path.
 */
import { call } from '../call';
import type { AccountType } from '../table/banking/accounts';
import { billingTable } from '../table/banking/billing';

export const getCreditAccountBillingLatest = (accountId: string) =>
  call(billingTable.getCreditAccountBillingLatest, { params: { accountId } });

export const getStatements = (accountType: AccountType, accountId: string) =>
  call(billingTable.getStatements, { params: { accountType, accountId } });

/**
 * Takes the id of a statement, where `getStatements` takes that of an account.
 */
export const getStatementPdf = (accountType: AccountType, statementId: string) =>
  call(billingTable.getStatementPdf, { params: { accountType, statementId } });
