import { get } from '../endpoint.ts';
import type { MonetaryValue } from './accounts.ts';

export interface BilledStatement {
  closingDate: string;
  dueDate: string;
  /** What was owed at the closing. */
  balance: MonetaryValue;
  /** `remainingBalance` and `minimumPayment` are what is left after payments. */
  remainingBalance: MonetaryValue;
  minimumPayment: MonetaryValue;
}

export interface BillingCycle {
  /** Missing until the first billing cycle has ended. */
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
