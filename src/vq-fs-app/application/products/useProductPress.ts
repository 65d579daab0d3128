/*
 * Handles a press on a product tile: it picks the next screen from the loaded application and KYC
 * data and navigates there. Each press first asks whether the flow is server driven; if so, the
 * server-driven navigation takes over, otherwise the rules here and the KYC step machine decide.
 * Credit has the longer path, since an application may have to be created first and a deposit may
 * be pending. Both products share one busy flag and one failure toast.
 */
import { useRoute } from '@react-navigation/native';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { EventAnalyticsTagNames } from '../../analytics/eventAnalyticsTagNames';
import { logFsFailure } from '../../analytics/logFsFailure';
import { useLogger } from '../../analytics/useLogger';
import { accepted } from '../../api/answers';
import { createCreditAccountApplication } from '../../api/customer/applications';
import { AccountType, SubAccountType } from '../../api/table/banking/accounts';
import { useUser } from '../../contexts/userContext';
import { getCopy } from '../../copy/copy';
import { LaunchDarkly } from '../../flags/launchDarkly';
import { LaunchDarklyBool } from '../../flags/launchDarklyBool';
import { navigateTo, useFsNavigation } from '../../navigation/useFsNavigation';
import {
  ApplicationStatus,
  KYCStepsCreditSecured,
  SecuredFundingAttemptStatus,
} from '../model/applicationEnums';
import { useFailureToast } from '../steps/useFailureToast';
import { useNavigateToNextApplicationStep } from '../steps/useNavigateToNextApplicationStep';
import { useNavigateToNextKycStep } from '../steps/useNavigateToNextKycStep';
import { isServerDriven } from '../steps/useStepFlow';
import { blockedTarget } from './productRules';
import type { ProductSelectionData } from './useProductSelectionData';

const { credit, deposit } = AccountType;

/** A failure is only logged, because `submitOnce` creates a missing application. */
const createUnsecured = () =>
  accepted(createCreditAccountApplication(SubAccountType.Unsecured)).catch(
    logFsFailure('The credit application was not created'),
  );

/** Starts or resumes a product's application, going by the data of the last load. */
export function useProductPress({ creditApplication, depositApplication, kycStatus }: ProductSelectionData) {
  const navigation = useFsNavigation();
  const route = useRoute();
  const { loggerEvent } = useLogger();
  // A user without a profile counts as not from Quebec.
  const isQuebecUser = useUser().fsProfileUser?.isQuebecUserSelected === true;
  const machine = useNavigateToNextKycStep();
  const { navigateToNextStep } = useNavigateToNextApplicationStep(navigation);
  const onFailure = useFailureToast(getCopy().applicationSteps.progressFailed);

  async function resumeCredit() {
    // Blocks come first, so a declined or rejected applicant is neither offered a card nor given a
    // new application.
    const blocked = blockedTarget(credit, creditApplication, kycStatus);
    if (blocked) return navigateTo(navigation, blocked);
    if (!creditApplication) {
      // The secured card is offered only with the flag on and outside Quebec. Everyone else
      // without an application gets the unsecured card without being asked.
      const offersSecured =
        (await LaunchDarkly.fetchBoolFlag(LaunchDarklyBool.CreditBuilder)) && !isQuebecUser;
      if (offersSecured) return navigation.navigate('creditSelectionScreen');
      await createUnsecured();
    }
    // `creditApplication` is the value from the last load and stays undefined even after
    // `createUnsecured`. A new applicant therefore falls through to the last line with the
    // unsecured type.
    const funding = creditApplication?.latestSecuredFundingAttempt?.status;
    // A completed deposit has to be recorded as a finished step, so this case must be taken out
    // before the general one below.
    if (funding === SecuredFundingAttemptStatus.Completed) {
      const step = KYCStepsCreditSecured.creditLimitFunding;
      return machine.patchCompletedKycStepAndNavigateNext(step, credit, SubAccountType.Secured);
    }
    // Any other attempt, such as one in progress or failed, opens the pending screen, which
    // receives the status.
    if (funding)
      return navigation.navigate('creditFundsPending', { creditApplicationFundingStatus: funding });
    const subAccountType = creditApplication?.subAccountType ?? SubAccountType.Unsecured;
    // Credit goes by the progress of the last load, so data that is out of date can lead to an
    // earlier step.
    return machine.navigateToNextKycStep(kycStatus?.progress, credit, undefined, subAccountType);
  }

  async function pressCredit() {
    // Stands before the logging, so a press on a closed application leaves no event.
    if (creditApplication?.status === ApplicationStatus.Abandoned) return;
    if (route.name === 'productSelectionScreen') {
      loggerEvent('element_clicked', {
        legacyEventTagName: EventAnalyticsTagNames.FsProdSelectionCredit,
        element_name: 'fs_selection',
        element: 'tile',
        element_action: 'credit',
      });
    }
    if (!(await isServerDriven())) return resumeCredit();
    // Only Quebec applicants get their application created at this point; for the others the
    // server-driven flow starts without one.
    if (!creditApplication && isQuebecUser) await createUnsecured();
    return navigateToNextStep(credit);
  }

  async function pressDeposit() {
    if (depositApplication?.status === ApplicationStatus.Abandoned) return;
    // Asked before the local blocks, which therefore don't apply to a server-driven flow.
    if (await isServerDriven()) return navigateToNextStep(deposit);
    const blocked = blockedTarget(deposit, depositApplication, kycStatus);
    return blocked ? navigateTo(navigation, blocked) : machine.fetchProgressAndNavigateNextKycStep(deposit);
  }

  // The failure is caught inside the busy action, so a press that fails shows the toast and ends
  // like any other.
  return useBusyAction((accountType: AccountType) =>
    (accountType === credit ? pressCredit() : pressDeposit()).catch(onFailure),
  );
}
