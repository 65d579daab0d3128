/*
 * Turns a product's application, the KYC status and the guest's accounts into what the product
 * tiles show and where they lead. The functions change nothing and keep no state; copy and
 * navigation targets are looked up on each call. One function reduces the server's fields to a
 * single display status, from which the text and colours follow. Others decide whether a tile is
 * shown at all and which screen replaces the normal flow when an application can't go on.
 */
import { type Account, AccountType } from '../../api/table/banking/accounts';
import type { Application } from '../../api/table/customer/applications';
import type { KycStatus } from '../../api/table/customer/kyc';
import { getCopy, Language } from '../../copy/copy';
import { formatPercent } from '../../format/money';
import { KYCMethodFailure } from '../../sign-up/model/signUpConstants';
import {
  ApplicationDecision,
  ApplicationStatus,
  KYCState,
  SecuredFundingAttemptStatus,
} from '../model/applicationEnums';
import { typedNavigationParams } from '../model/stepTargets';
import { outcomeTarget } from '../steps/serverDrivenStep';

export const ProductSelectionStatus = {
  Default: 'Default',
  InProgress: 'InProgress',
  InReview: 'InReview',
  Approved: 'Approved',
  AwaitingDeposit: 'AwaitingDeposit',
  Declined: 'Declined',
  SecuredOffer: 'SecuredOffer',
  Closed: 'Closed',
} as const;
export type ProductSelectionStatus = (typeof ProductSelectionStatus)[keyof typeof ProductSelectionStatus];

/**
 * The first match wins, so the order of the tests is the rule. An application in review that
 * already has the decision Declined yields 'InReview', because the status is tested before the
 * decision.
 */
export function statusOfApplication(
  application?: Application,
  kycStatus?: KycStatus,
): ProductSelectionStatus {
  if (!application) return 'Default';
  const { status, decision } = application;
  if (status === ApplicationStatus.Abandoned) return 'Closed';
  if (status === ApplicationStatus.InReview) return 'InReview';
  if (decision === ApplicationDecision.Declined) return 'Declined';
  if (decision === ApplicationDecision.DeclinedRouteToSecured) return 'SecuredOffer';
  // Stands after the two refusals, so a completed application that was declined still reads
  // 'Declined'. With another decision it goes back to 'Default', which has no status text.
  if (status === ApplicationStatus.Completed) return 'Default';
  // A rejected identity check outranks both a deposit under way and an approval: decision Approved
  // with KYC rejected gives 'Declined'.
  if (kycStatus?.status === KYCState.rejected) return 'Declined';
  // Only a running deposit counts here. After a failed or completed attempt, the decision below
  // settles the status.
  if (application.latestSecuredFundingAttempt?.status === SecuredFundingAttemptStatus.InProgress)
    return 'AwaitingDeposit';
  return decision === ApplicationDecision.Approved ? 'Approved' : 'InProgress';
}

const waiting = { ground: 'interface.warmYellow.24', ink: 'secondary' };
const good = { ground: 'interface.justGreen.8', ink: 'interface.justGreen.900' };
const over = { ground: 'interface.coffeeBrown.8', ink: 'secondary' };
const TONES = {
  Default: over,
  InProgress: waiting,
  InReview: waiting,
  AwaitingDeposit: waiting,
  Approved: good,
  SecuredOffer: good,
  Declined: over,
  Closed: over,
};

/**
 * 'Default' is handled apart and gives an empty text; the other statuses are looked up in the copy
 * by their own name.
 */
export const getStatusText = (status: ProductSelectionStatus) =>
  status === 'Default' ? '' : getCopy().productSelectionScreen.status[status];
export const getStatusColor = (status: ProductSelectionStatus) => TONES[status].ground;
export const getStatusTextColor = (status: ProductSelectionStatus) => TONES[status].ink;

/**
 * True while the product can be applied for or its application continued. An everyday account exists before its card
 * does, so its tile stays until the card is made.
 */
export const isOffered = (type: AccountType, accounts: Account[] | undefined, application?: Application) =>
  application?.status === ApplicationStatus.InProgress ||
  !accounts?.some((account) => account.type === type && account.status !== 'PENDING');

/** The screen that a tile opens if its application can't be continued. */
export function blockedTarget(accountType: AccountType, application?: Application, kycStatus?: KycStatus) {
  // Only the credit card has a review screen.
  const isWaiting = accountType === AccountType.deposit && application?.status === ApplicationStatus.InReview;
  // A deposit application in review skips the outcome lookup, so only a rejected KYC can still
  // block it.
  const outcome = isWaiting ? undefined : outcomeTarget(application);
  // An outcome of the application takes precedence over a KYC rejection. When neither applies the
  // result is undefined, which callers take as leave to continue.
  if (outcome || kycStatus?.status !== KYCState.rejected) return outcome;
  return typedNavigationParams('KYCFailureScreen', { flow: KYCMethodFailure.OnfidoStatus, accountType });
}

export function interestRanges(isQuebecUser: boolean, language: Language) {
  // Joins the formatted ends with the separator of the language: `range(20.99, 24.99)` in French
  // gives "20,99 % à 24,99 %".
  const range = (...ends: number[]) =>
    ends.map((end) => formatPercent(end, language)).join(language === Language.Fr ? ' à ' : ' - ');
  // The ranges start at the same rates everywhere; in Quebec only the upper ends are lower, 24.99
  // instead of 25.99 for purchases and 25.99 instead of 27.99 for cash advances.
  if (!isQuebecUser) return { purchases: range(20.99, 25.99), cashAdvances: range(22.99, 27.99) };
  return { purchases: range(20.99, 24.99), cashAdvances: range(22.99, 25.99) };
}
