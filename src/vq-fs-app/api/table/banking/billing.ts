import { get } from '../endpoint.ts';
import type { MonetaryValue } from './accounts.ts';

export interface BilledStatement {
  closingDate: string;
  dueDate: string;
  /** What was owed at the closing. */
  balance: MonetaryValue;
  /** Both less what has been paid since. */
  remainingBalance: MonetaryValue;
  minimumPayment: MonetaryValue;
}

export interface BillingCycle {
  /** Absent until the account's first cycle has closed. */
  statement?: BilledStatement;
}

export interface StatementDocument {
  closingDate: string;
  /** The document's address. */
  statementPdf: string;
}

export interface Statement {
  statementId: string;
  closingDate: string;
}

export const billingTable = {
  getCreditAccountBillingLatest: get('/accounts/credit/:accountId/billing/latest').answers<BillingCycle>(),
  getStatements: get('/accounts/:accountType/:accountId/statements').answers<{ list: Statement[] }>(),
  getStatementPdf: get('/statements/:accountType/:statementId').answers<StatementDocument>(),
};
