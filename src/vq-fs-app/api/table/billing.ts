/*
 * Describes the requests for the latest billing cycle and for statements. The cycle may be
 * undefined, which callers must handle. A statement's document is fetched by the `statementId`
 * from the list.
 */
import type { MonetaryValue } from './accounts.ts';
import { get } from './endpoint.ts';

export interface BillingCycle {
  statementBalance: MonetaryValue;
  minimumPayment: MonetaryValue;
  dueDate: string;
}

export interface Statement {
  statementId: string;
  closingDate: string;
}

export const billingTable = {
  getCreditAccountBillingLatest: get('/accounts/credit/:accountId/billing/latest').answers<
    BillingCycle | undefined
  >(),
  getStatements: get('/accounts/:accountType/:accountId/statements').answers<{ list: Statement[] }>(),
  getStatementPdf: get('/statements/:accountType/:statementId').answers<{
    closingDate: string;
    statementPdf: string;
  }>(),
};
