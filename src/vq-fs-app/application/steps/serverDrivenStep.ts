/*
 * Picks the applicant's next screen from a snapshot of their records, without fetching or changing
 * anything. chooseNextScreen settles refusals, reviews and finished applications first, then the
 * open questions of an unsent application, then the decision on a sent one. The helpers each
 * handle one such phase and return a target, or undefined when none can be chosen. The first match
 * returns, so the order of the checks is part of the rules.
 */
import { type Account, AccountType, SubAccountType } from '../../api/table/banking/accounts';
import type { Application } from '../../api/table/customer/applications';
import type { Consents as GrantedConsents } from '../../api/table/customer/consent';
import type { KycApplication } from '../../api/table/customer/kyc';
import type { NavigationTarget } from '../../navigation/routes';
import {
  ApplicationDecision,
  ApplicationStatus,
  Consents,
  EmploymentStatus,
  HardCheckStatus,
  isEmployed,
  KYCSteps,
  KYCStepsCredit,
  KYCStepsDeposit,
  type KycStep,
  SecuredFundingAttemptStatus,
} from '../model/applicationEnums';
import { isInQuebec } from '../model/kycAddress';
import type { Product } from '../model/stepLists';
import { REFRESHED_HOME, targetOfStep, typedNavigationParams as to } from '../model/stepTargets';
import type { KycApplicationStore } from '../store/applicationStore';

/** Everything that the server knows of an applicant. Records that couldn't be read are undefined. */
export interface ApplicantState {
  accountType: AccountType;
  /**
   * Without one, a credit applicant goes to the card choice and a deposit applicant to the
   * questions.
   */
  application?: Application;
  /**
   * Customers skip the personal details, address, tax and confirmation steps.
   */
  isCustomer: boolean;
  record?: KycApplication;
  /**
   * Undefined is not the same as empty: securedApproved gives no answer without them.
   */
  consents?: GrantedConsents;
  accounts?: Account[];
  /**
   * Answers held here count as given, although the record may lack them.
   */
  store: KycApplicationStore;
  isDisclosureBeforeFunding: boolean;
}

const productOf = ({ accountType, application }: ApplicantState): Product => ({
  accountType,
  subAccountType: application?.subAccountType,
});

/**
 * The presence of the name is enough, whatever its value. Unread consents count as not held.
 */
const holds = ({ consents }: ApplicantState, name: Consents) => consents !== undefined && name in consents;

export function unsecuredSoftApproved(state: ApplicantState) {
  return holds(state, Consents.CREDIT_DISCLOSURE_AGREEMENT)
    ? to('accountPendingHardCheck', productOf(state))
    : to('SignupCreditDisclosure', { accountType: state.accountType });
}

/**
 * Documents already sent take precedence over the consent. A missing record counts as not sent.
 */
export function customerKycDocumentRequested(state: ApplicantState) {
  if (state.record?.areDocumentsSent) return to('accountPendingVerificationPostWaterfall', productOf(state));
  return holds(state, Consents.ZUB_FINANCIAL_PRIVACY_POLICY)
    ? to('photoVerificationMethods', productOf(state))
    : to('photoVerificationLegalAgreement', { accountType: state.accountType });
}

/** Where several checks hold, the last one wins. */
export function securedApproved(state: ApplicantState) {
  // Unread consents would look like refused ones and could send the applicant back to agree again.
  if (!state.consents) return undefined;
  const { accountType, subAccountType } = productOf(state);
  const funding = state.application?.latestSecuredFundingAttempt?.status;
  const hasDisclosure = holds(state, Consents.CREDIT_DISCLOSURE_AGREEMENT);
  const hasDebit = holds(state, Consents.PRE_AUTHORIZED_DEBIT_AGREEMENT);

  // The start of the secured path, whichever order of disclosure and funding applies.
  if (!funding && !hasDisclosure) return to('setYourCreditLimitDisclosureScreen', { subAccountType });
  // Once the money has arrived, only the disclosure can still be open.
  if (funding === SecuredFundingAttemptStatus.Completed && hasDebit) {
    return hasDisclosure
      ? to('CreditApproved', { subAccountType })
      : to('SignupCreditDisclosure', { accountType });
  }
  // In this order the hard check sits between the disclosure and the debit agreement. Other
  // combinations fall through to the funding checks.
  if (state.isDisclosureBeforeFunding) {
    const isChecked = state.application?.isHardCheckCompleted;
    if (!isChecked && hasDisclosure) return to('accountPendingHardCheckSecured', { accountType });
    if (isChecked && !hasDebit) return to('creditLimitFunding', { subAccountType });
  }
  // A completed attempt with the debit agreement has returned above, so this status is a different
  // one.
  if (funding && hasDebit) return to('creditFundsPending', { creditApplicationFundingStatus: funding });
  // The applicant has agreed to the deposit but not sent it.
  return funding ? undefined : to('creditLimitFunding', { subAccountType });
}

/**
 * Workers and students must also give an occupation: RETIRED passes alone, EMPLOYED doesn't.
 */
const hasDescribedWork = ({ employmentStatus, occupationType }: KycApplication) =>
  isEmployed(employmentStatus) || employmentStatus === EmploymentStatus.STUDENT
    ? Boolean(occupationType)
    : Boolean(employmentStatus);

/**
 * Returns the first gap, so the order of the checks is the order in which questions are asked.
 */
function firstOpenQuestion(state: ApplicantState, record: KycApplication) {
  const { store, isCustomer } = state;
  const product = productOf(state);
  const isDeposit = product.accountType === AccountType.deposit;
  const isUnsecured = !isDeposit && product.subAccountType !== SubAccountType.Secured;
  // An address just entered wins over the saved one when deciding on the Quebec questions.
  const address = store.residentialAddress?.currentAddress ?? record;
  const step = (name: KycStep) => targetOfStep(name, product);

  if (isDeposit && !record.accountPurpose) return step(KYCStepsDeposit.accountPurpose);
  if (!isCustomer && !store.tellUsAboutYourSelf) return step(KYCSteps.about);
  if (!isCustomer && !store.residentialAddress) return step(KYCSteps.address);
  if (!hasDescribedWork(record)) return step(KYCSteps.employmentStatus);
  if (isDeposit && !isCustomer && !store.taxInformation) return to('SignupDebitTaxInformation');
  if (isUnsecured && !record.yearlyIncome) return step(KYCStepsCredit.financial);
  if (isUnsecured && isInQuebec(address) && !record.sourceOfIncome)
    return step(KYCStepsCredit.quebecFinancial);
  // The credit confirmation step serves deposit applicants too.
  if (!isCustomer) return step(KYCStepsCredit.confirmation);
  return step(isDeposit ? KYCStepsDeposit.applicationSubmit : KYCStepsCredit.creditCheck);
}

/** The refusals and the review, which the product tiles open too. */
export function outcomeTarget(application?: Application) {
  if (application?.status === ApplicationStatus.InReview) return to('CreditApplicationInReview');
  if (application?.decision === ApplicationDecision.Declined) return to('CreditDenied');
  if (application?.decision === ApplicationDecision.DeclinedRouteToSecured) return to('CreditCheckFailed');
  return undefined;
}

/**
 * A pending hard check counts even without an approval. A missing sub-account type counts as
 * unsecured.
 */
export const isUnsecuredSoftApproved = ({ accountType, application }: ApplicantState) =>
  accountType === AccountType.credit &&
  application?.subAccountType !== SubAccountType.Secured &&
  application?.status === ApplicationStatus.InProgress &&
  !application.isHardCheckCompleted &&
  (application.decision === ApplicationDecision.Approved ||
    application.hardCheckStatus === HardCheckStatus.Pending);

/** The next screen for an applicant in this state. Undefined if too many records are missing to tell. */
export function chooseNextScreen(state: ApplicantState): NavigationTarget | undefined {
  const { accountType, application, record, accounts } = state;
  const product = productOf(state);
  const isCredit = accountType === AccountType.credit;
  const waiting = to('accountApplicationSubmit', product);

  // Must come before outcomeTarget, which would show a deposit applicant the credit review screen.
  if (!isCredit && application?.status === ApplicationStatus.InReview) return waiting;
  // Must come before the home check: a declined application can be COMPLETED and would otherwise
  // lead home.
  const outcome = outcomeTarget(application);
  if (outcome) return outcome;
  // Unread accounts count as no open card.
  const hasOpenCard =
    isCredit && accounts?.some(({ type, status }) => type === accountType && status === 'OPEN');
  if (hasOpenCard || (application && application.status !== ApplicationStatus.InProgress))
    return REFRESHED_HOME;
  if (isCredit && !application) return to('creditSelectionScreen');
  // Without a record the questions can't be judged, so the result is undefined.
  if (!application?.isSubmitted) return record && firstOpenQuestion(state, record);

  if (application.decision === ApplicationDecision.DocumentsRequested)
    return customerKycDocumentRequested(state);
  // Must come before the approval check, which would leave a pending hard check without an
  // approval on the waiting screen.
  if (isUnsecuredSoftApproved(state)) return unsecuredSoftApproved(state);
  if (application.decision !== ApplicationDecision.Approved) return waiting;
  if (application.subAccountType === SubAccountType.Secured) return securedApproved(state);
  // An unsecured card gets here only with its hard check completed.
  return targetOfStep(isCredit ? KYCStepsCredit.approved : KYCStepsDeposit.shippingAddress, product);
}
