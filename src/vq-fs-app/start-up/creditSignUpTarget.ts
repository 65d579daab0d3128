/*
 * Finds the screen on which a credit card sign-up is resumed. It loads the application and the
 * progress together and takes the first case that fits: an outcome, the choice of card, a deposit
 * that is pending or failed, or the first step not yet done. If no step is left or something
 * fails, it leads to the default target. Looking up the target can also change data, as it may
 * create an application or mark the funding step as completed.
 */
import { logFsFailure } from '../analytics/logFsFailure';
import { accepted } from '../api/answers';
import { createCreditAccountApplication, getCreditApplication } from '../api/customer/applications';
import { AccountType, SubAccountType } from '../api/table/banking/accounts';
import {
  ApplicationDecision,
  ApplicationStatus,
  KYCStepsCreditSecured,
  SecuredFundingAttemptStatus,
} from '../application/model/applicationEnums';
import { patchCompletedStep } from '../application/model/completedSteps';
import { getKYCStatus } from '../application/model/kycApi';
import { getKYCSteps } from '../application/model/stepLists';
import { getKycLastStepNavigationParamsAsync } from '../application/model/stepTargets';
import { LaunchDarkly } from '../flags/launchDarkly';
import { LaunchDarklyBool } from '../flags/launchDarklyBool';
import { defaultNavigationTarget, type NavigationTarget } from '../navigation/routes';

async function findTarget(): Promise<NavigationTarget> {
  const [application, status] = await Promise.all([
    accepted(getCreditApplication()),
    accepted(getKYCStatus()),
  ]);
  if (application?.status === ApplicationStatus.InReview) return { route: 'CreditApplicationInReview' };
  if (application?.decision === ApplicationDecision.Declined) return { route: 'CreditDenied' };
  if (application?.decision === ApplicationDecision.DeclinedRouteToSecured)
    return { route: 'CreditCheckFailed' };

  if (!application) {
    // A flag that can't be read counts as off, and the guest goes on with an unsecured
    // application.
    const offersChoice = await LaunchDarkly.fetchBoolFlag(LaunchDarklyBool.CreditBuilder).catch(() => false);
    if (offersChoice) return { route: 'creditSelectionScreen' };
    // A failure is only logged, and the first open step is still looked up. `application` stays
    // undefined on this path, so the code below falls back to Unsecured, the same type as
    // requested here.
    await createCreditAccountApplication(SubAccountType.Unsecured).catch(
      logFsFailure('No credit application was created', 'warn'),
    );
  }

  // A copy, so that adding a step below doesn't alter the loaded status.
  const done: string[] = [...(status?.progress ?? [])];
  const funding = application?.latestSecuredFundingAttempt?.status;
  if (funding === SecuredFundingAttemptStatus.Failed || funding === SecuredFundingAttemptStatus.InProgress) {
    return { route: 'creditFundsPending', params: { creditApplicationFundingStatus: funding } };
  }
  if (funding === SecuredFundingAttemptStatus.Completed) {
    await patchCompletedStep(KYCStepsCreditSecured.creditLimitFunding);
    // The list of steps was loaded before the deposit was made, and would ask for it again.
    done.push(KYCStepsCreditSecured.creditLimitFunding);
  }

  const subAccountType = application?.subAccountType ?? SubAccountType.Unsecured;
  // The order of the list decides, not the order of completion. With the steps A, B and C and only
  // A and C done, the guest is led to B.
  const step = (await getKYCSteps(AccountType.credit, subAccountType)).find((name) => !done.includes(name));
  if (!step) return defaultNavigationTarget;
  return (
    (await getKycLastStepNavigationParamsAsync(step, AccountType.credit, subAccountType)) ??
    defaultNavigationTarget
  );
}

/** Where a link to the credit card's sign-up leads: the application's outcome, or its next step. Never fails. */
export const getCreditCardSignupNavigationTargetAsync = () =>
  findTarget().catch((error: unknown) => {
    logFsFailure('The credit application could not be resumed')(error);
    return defaultNavigationTarget;
  });
