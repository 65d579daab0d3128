/*
 * Watches a submitted application and turns each answer into a move to another screen, a callback
 * or more waiting. routeStatus makes the choice, and the hook carries it out: it sends the events,
 * opens the review or refusal screen, or prepares the secured offer. Other decisions go to the
 * caller's onDecision, which finishes the steps its own screen stands for.
 */
import { useLogger } from '../../analytics/useLogger';
import { accepted, type FsResponse } from '../../api/answers';
import { getApplication } from '../../api/customer/applications';
import { type AccountType, SubAccountType } from '../../api/table/banking/accounts';
import type { Application } from '../../api/table/customer/applications';
import { type FsNavigation, useFsNavigation } from '../../navigation/useFsNavigation';
import {
  type ApplicationDecision,
  KYCSteps,
  KYCStepsCredit,
  KYCStepsCreditSecured,
} from '../model/applicationEnums';
import { getKYCStatus } from '../model/kycApi';
import { useNavigateToNextKycStep } from '../steps/useNavigateToNextKycStep';
import { type PollOptions, usePoll } from '../steps/usePoll';
import { routeStatus } from './statusRouting';

/** The steps between the credit check and a decision. */
export const SUBMITTED_STEPS = [
  KYCStepsCredit.applicationSubmit,
  KYCSteps.onfidoLegalAgreement,
  KYCSteps.onfido,
  KYCSteps.pendingVerificationPostWaterfall,
];

/** Offers the secured card, or goes on with it if the applicant has seen the offer. */
export async function patchCurrentKycListContainPromo(navigation: FsNavigation) {
  // Asks the server for the progress, because whether the promo step is in it decides between the
  // offer and the disclosure. Without any progress the applicant stays on the current screen.
  const { progress } = await accepted(getKYCStatus());
  if (!progress) return;
  if (!progress.includes(KYCStepsCreditSecured.promo)) navigation.navigate('CreditCheckFailed');
  else navigation.navigate('setYourCreditLimitDisclosureScreen', { subAccountType: SubAccountType.Secured });
}

/**
 * The sub-account type is passed on as the application has it. If it is undefined, a default
 * parameter in the caller's function can take over.
 */
type OnDecision = (decision: ApplicationDecision, subAccountType?: SubAccountType) => Promise<unknown>;

/** Polls the application and leaves for a review or a refusal. Every other decision is the caller's. */
export function useApplicationStatus(
  accountType: AccountType,
  onDecision: OnDecision,
  options?: PollOptions,
) {
  const navigation = useFsNavigation();
  const { loggerEvent } = useLogger();
  const { patchCompletedKycSteps } = useNavigateToNextKycStep();

  // A caller that already holds an answer can pass it in and save a request. Without one, the
  // application is fetched, and a failed request throws.
  async function fetchApplicationStatus(response?: FsResponse<Application | undefined>) {
    const application = response ? response.data : await accepted(getApplication(accountType));
    // The focus is checked after the request, since the applicant may have left the screen while
    // it was running. Without this check a late refusal would pull them away from wherever they
    // are.
    if (!application || !navigation.isFocused()) return undefined;
    const { decision, subAccountType } = application;
    const { action, tags } = routeStatus(application, accountType);
    for (const legacyEventTagName of tags) loggerEvent('account_status', { legacyEventTagName });

    if (action === 'review') navigation.navigate('CreditApplicationInReview');
    if (action === 'refuse') navigation.navigate('CreditDenied');
    // The action "decided" implies a decision already. The second test narrows the type for the
    // call.
    if (action === 'decided' && decision) await onDecision(decision, subAccountType);
    if (action === 'offerSecured') {
      // The submitted steps are marked as completed before the progress is read again, and both
      // calls are awaited in this order.
      await patchCompletedKycSteps([...SUBMITTED_STEPS, KYCSteps.pendingVerification]);
      await patchCurrentKycListContainPromo(navigation);
    }
    return decision;
  }

  // The arrow function calls without an argument, so each turn of the poll fetches a fresh answer.
  usePoll(() => fetchApplicationStatus(), options);
  return { fetchApplicationStatus };
}
