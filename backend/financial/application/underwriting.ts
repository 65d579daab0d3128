/*
 * Moves an application for a deposit or credit account from its submission to an opened account,
 * or to a refusal. No timer runs here: each read calls `advanceApplication`, which takes the step
 * that is due and changes the applicant's record in place. Switches choose the outcome at the
 * moment a step is taken. A credit application passes a decision, a hard check and, for a secured
 * card, a first deposit; a deposit account needs the decision alone.
 */
import type { AccountType } from '../../../src/vq-fs-app/api/table/banking/accounts.ts';
import type { Application } from '../../../src/vq-fs-app/api/table/customer/applications.ts';
import {
  ApplicationDecision,
  ApplicationStatus,
  Consents,
  HardCheckStatus,
  KYCState,
  SecuredFundingAttemptStatus,
} from '../../../src/vq-fs-app/application/model/applicationEnums.ts';
import { BadRequest } from '../../servers/httpServer.ts';
import type { World } from '../../world/world.ts';
import { accountsOf, openAccount } from '../accounts/accounts.ts';
import { bankOf, type User } from '../frame/bank.ts';
import { defineSwitch } from '../frame/switches.ts';
import { type Applicant, applicantOf, isDue } from './applicants.ts';
import { advanceIdentityCheck } from './identity.ts';

export const decisionOutcome = defineSwitch('decision', 'Decision on an application', [
  'Approved',
  'InReview',
  'Declined',
  'DeclinedRouteToSecured',
]);
/**
 * These names, like those of the funding switch below, are used as keys of the enums, so they must
 * match the members' names exactly.
 */
export const hardCheckOutcome = defineSwitch('hardCheck', 'Hard credit check', ['Completed', 'Failed']);
export const securedFundingOutcome = defineSwitch('securedFunding', 'First deposit for a secured card', [
  'Completed',
  'InProgress',
  'Failed',
]);

/**
 * `approve` copies a whole entry onto the application. 300_000 cents is a limit of $3,000.
 */
const CARD_TERMS = {
  UNSECURED: { creditLimitCents: 300_000, annualInterestRate: 20.99, annualCashAdvanceInterestRate: 22.99 },
  // Its limit is what the applicant deposits.
  SECURED: { annualInterestRate: 25.99, annualCashAdvanceInterestRate: 27.99 },
};

/**
 * What the steps below share. `application` is the applicant's own record for `type`, not a copy,
 * so what one step changes the next one sees.
 */
interface Case {
  world: World;
  user: User;
  applicant: Applicant;
  type: AccountType;
  application: Application;
}

const isSecured = ({ subAccountType }: Application) => subAccountType === 'SECURED';

/**
 * Runs twice for a credit card: at the decision and again when the hard check completes. The
 * second run must not lose the limit that `startSecuredFunding` may have set in between, which is
 * why the secured terms name none. Without a `subAccountType` the terms are undefined, and
 * `Object.assign` skips them.
 */
export function approve(application: Application): void {
  const terms = application.subAccountType && CARD_TERMS[application.subAccountType];
  Object.assign(application, terms, {
    status: ApplicationStatus.InProgress,
    decision: ApplicationDecision.Approved,
  });
}

/**
 * Final, because `advanceApplication` returns a completed application untouched.
 */
function decline(application: Application, decision: ApplicationDecision = ApplicationDecision.Declined) {
  Object.assign(application, { status: ApplicationStatus.Completed, decision });
}

/** Only a plain refusal is given before the applicant's identity is known. */
function decide({ world, applicant, application }: Case) {
  const outcome = decisionOutcome.read(world);
  if (outcome === 'Declined') decline(application);
  else if (applicant.kyc.status !== KYCState.cleared)
    application.decision = ApplicationDecision.DocumentsRequested;
  else if (outcome === 'InReview')
    Object.assign(application, { status: ApplicationStatus.InReview, decision: undefined });
  else if (outcome === 'DeclinedRouteToSecured' && application.subAccountType === 'UNSECURED') {
    // Only an unsecured card can be turned down in favour of a secured one. With the same switch
    // value, any other application falls through to approval.
    decline(application, ApplicationDecision.DeclinedRouteToSecured);
  } else approve(application);
}

/** Begins once the disclosure is accepted. While it runs, an unsecured card's approval is withheld. */
function advanceHardCheck({ world, user, applicant, application }: Case) {
  // The status is set once and never cleared, so the check can't begin a second time. A secured
  // card keeps its approval meanwhile, so its deposit can be sent while the check runs.
  if (!application.hardCheckStatus && user.consents[Consents.CREDIT_DISCLOSURE_AGREEMENT]) {
    application.hardCheckStatus = HardCheckStatus.Pending;
    if (!isSecured(application)) application.decision = undefined;
  }
  if (application.hardCheckStatus !== HardCheckStatus.Pending || !isDue(applicant, 'hardCheck')) return;
  application.hardCheckStatus = HardCheckStatus[hardCheckOutcome.read(world)];
  application.isHardCheckCompleted = application.hardCheckStatus === HardCheckStatus.Completed;
  if (application.isHardCheckCompleted) approve(application);
  else decline(application);
}

/**
 * The outcome "InProgress" leaves the attempt as it was, and the next read tries again.
 * Applications without an attempt pass through unchanged.
 */
function advanceFunding({ world, applicant, application: { latestSecuredFundingAttempt: attempt } }: Case) {
  if (attempt?.status === SecuredFundingAttemptStatus.InProgress && isDue(applicant, 'funding')) {
    attempt.status = SecuredFundingAttemptStatus[securedFundingOutcome.read(world)];
  }
}

/**
 * A deposit account needs the approval only, an unsecured card also a completed hard check, and a
 * secured card a completed deposit on top of both.
 */
function isReadyForAccount({ type, application }: Case) {
  if (application.decision !== ApplicationDecision.Approved) return false;
  if (type === 'deposit') return true;
  const isFunded = application.latestSecuredFundingAttempt?.status === SecuredFundingAttemptStatus.Completed;
  return application.isHardCheckCompleted && (isFunded || !isSecured(application));
}

/** A credit account waits for its card to be created. With that card the application ends. */
function openAccountAndFinish({ world, user, type, application }: Case) {
  const bank = bankOf(world);
  const { subAccountType, creditLimitCents, annualInterestRate, annualCashAdvanceInterestRate } = application;
  const terms = { subAccountType, creditLimitCents, annualInterestRate, annualCashAdvanceInterestRate };
  // Reads repeat until a card exists, so an account of this type that is already there is used
  // again. Without that lookup each read would open another.
  const account =
    accountsOf(bank, user).find((one) => one.type === type) ??
    openAccount(bank, user, type, type === 'credit' ? { ...terms, status: 'PENDING' } : {});
  if (bank.cards.some(({ accountId }) => accountId === account.id))
    application.status = ApplicationStatus.Completed;
}

/** Takes an application as far as it can go at this read. */
export function advanceApplication(world: World, user: User, type: AccountType): Application | undefined {
  const applicant = applicantOf(world, user);
  const application = applicant[type];
  if (!application?.isSubmitted || application.status === ApplicationStatus.Completed) return application;
  const matter: Case = { world, user, applicant, type, application };
  // Taken before any step runs, these values pick one branch for this read. An approval given
  // below thus leads to the hard check at the next read at the earliest.
  const { status, decision, hardCheckStatus } = application;

  advanceIdentityCheck(world, applicant);
  // Comes first because a review leaves the decision undefined, and the last branch could
  // otherwise decide the application anew.
  if (status === ApplicationStatus.InReview) {
    if (isDue(applicant, `${type} review`)) approve(application);
  } else if (decision === ApplicationDecision.Approved || hardCheckStatus) {
    // Reached through `hardCheckStatus` too, since a running check has cleared an unsecured card's
    // decision.
    if (type === 'credit') advanceHardCheck(matter);
    advanceFunding(matter);
  } else if (decision === ApplicationDecision.DocumentsRequested || isDue(applicant, `${type} decision`)) {
    decide(matter);
  }
  // Looks at the changed record, so a deposit account approved a moment ago is opened in the same
  // read.
  if (isReadyForAccount(matter)) openAccountAndFinish(matter);
  return application;
}

/** The first security deposit, which becomes the card's limit. */
export function startSecuredFunding(world: World, user: User, creditLimitCents: number): void {
  const application = applicantOf(world, user).credit;
  if (!application || !isSecured(application) || application.decision !== ApplicationDecision.Approved) {
    throw new BadRequest('No secured card has been approved.', 409);
  }
  // A first attempt or one after a failure may go ahead; one that is running or completed blocks
  // another.
  const status = application.latestSecuredFundingAttempt?.status;
  if (status && status !== SecuredFundingAttemptStatus.Failed)
    throw new BadRequest('A deposit has been sent.', 409);
  // Set before the deposit has arrived: 50_000 makes the limit $500. After a failure the next
  // attempt overwrites it.
  application.creditLimitCents = creditLimitCents;
  application.latestSecuredFundingAttempt = { status: SecuredFundingAttemptStatus.InProgress };
}
