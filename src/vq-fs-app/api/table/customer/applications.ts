/*
 * Describes the applications for a credit or a deposit account: each kind has its own requests to
 * read and create one, while submitting shares a path that names the account type. Creating and
 * submitting declare no answer type, so the state is read with the `get` requests.
 */
import type {
  ApplicationDecision,
  ApplicationStatus,
  HardCheckStatus,
  SecuredFundingAttemptStatus,
} from '../../../application/model/applicationEnums.ts';
import type { SubAccountType } from '../banking/accounts.ts';
import { get, post } from '../endpoint.ts';

/**
 * Only `status` is certain to be there. A missing flag such as `isHardCheckCompleted` counts as
 * false in a plain test, but isn't equal to `false`.
 */
export interface Application {
  applicationId?: string;
  status: ApplicationStatus;
  decision?: ApplicationDecision;
  /** No decision is made until the application is submitted. */
  isSubmitted?: boolean;
  subAccountType?: SubAccountType;
  latestSecuredFundingAttempt?: { status: SecuredFundingAttemptStatus };
  isHardCheckCompleted?: boolean;
  hardCheckStatus?: HardCheckStatus;
  creditLimitCents?: number;
  annualInterestRate?: number;
  annualCashAdvanceInterestRate?: number;
}

/** If there is no application, the answer has no data. */
export const applicationTable = {
  getCreditApplication: get('/applications/credit').answers<Application | undefined>(),
  getDepositApplication: get('/applications/deposit').answers<Application | undefined>(),
  createCreditAccountApplication: post('/applications/credit').takes<{ subAccountType: SubAccountType }>(),
  createDepositAccountApplication: post('/applications/deposit'),
  /** May be repeated. */
  submitApplication: post('/applications/:accountType/submit'),
};
