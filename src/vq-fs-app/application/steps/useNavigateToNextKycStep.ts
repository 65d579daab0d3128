/*
 * Finds the first step that is not yet completed and pushes its screen. The completed steps come
 * from the back end, either just read or just recorded, and are extended by the answers that the
 * app holds itself. Most entry points pass their list to `moveOn`, which shows an error if
 * anything on the way fails. The machine is rebuilt when the stored answers change.
 */
import { StackActions } from '@react-navigation/native';
import { useMemo } from 'react';
import noop from '@/core/utils/noop';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { accepted } from '../../api/answers';
import type { AccountType, SubAccountType } from '../../api/table/banking/accounts';
import { getCopy } from '../../copy/copy';
import { type FsNavigation, navigateTo, useFsNavigation } from '../../navigation/useFsNavigation';
import type { KycStep } from '../model/applicationEnums';
import { patchCompletedSteps, recordSteps } from '../model/completedSteps';
import { getKYCApplication, getKYCStatus } from '../model/kycApi';
import { getKYCSteps } from '../model/stepLists';
import { getKycLastStepNavigationParamsAsync, REFRESHED_HOME } from '../model/stepTargets';
import { useKycApplication } from '../store/kycApplicationContext';
import { handleQuebecFinQuestions, type LocalAnswers, withLocalSteps } from './nextStep';
import { useFailureToast } from './useFailureToast';

/**
 * The params are awaited first, so focus is checked at the last moment. `push` opens a new screen
 * even if the same route is on the stack, since one route can serve again.
 */
export async function navigateToKycStepScreen(
  navigation: FsNavigation,
  step: KycStep,
  accountType: AccountType,
  subAccountType?: SubAccountType,
) {
  const { route, params } = await getKycLastStepNavigationParamsAsync(step, accountType, subAccountType);
  // If the applicant has left the screen, they stay where they are.
  if (navigation.isFocused()) navigation.dispatch(StackActions.push(route, params));
}

/**
 * `justSaved` has answers that were put into the store in the same event handler, and which `stored` doesn't contain
 * yet.
 */
type Where = [accountType: AccountType, subAccountType?: SubAccountType, justSaved?: LocalAnswers];

/**
 * `stored` is fixed when the machine is created. A machine held across a later store update still
 * sees the old answers, which is why callers can pass `justSaved`.
 */
function createStepMachine(
  navigation: FsNavigation,
  stored: LocalAnswers,
  onFailure: (error: unknown) => void,
) {
  // Resolves to the step that was chosen, or to `undefined` when none was left. Called directly,
  // it rejects on failure.
  async function navigateToNextKycStep(
    progress: readonly KycStep[] | undefined,
    accountType: AccountType,
    justSaved?: LocalAnswers,
    subAccountType?: SubAccountType,
  ) {
    // Each answer is looked up on its own: passing only an address still leaves the stored
    // personal details in use.
    const residentialAddress = justSaved?.residentialAddress ?? stored.residentialAddress;
    const tellUsAboutYourSelf = justSaved?.tellUsAboutYourSelf ?? stored.tellUsAboutYourSelf;
    const completed = withLocalSteps(progress ?? [], { residentialAddress, tellUsAboutYourSelf });
    // The order of the list decides. With A, B and C in the list and A and C completed, B is
    // opened.
    const open = (await getKYCSteps(accountType, subAccountType)).find((step) => !completed.includes(step));
    if (!open) {
      navigateTo(navigation, REFRESHED_HOME);
      return undefined;
    }
    // A function, so the record is requested only if the address is needed and none is held
    // locally.
    const getAddress = async () => residentialAddress?.currentAddress ?? accepted(getKYCApplication());
    // May put another step in front of the open one, such as the financial questions for an
    // unsecured card in Quebec.
    const step = await handleQuebecFinQuestions(open, completed, subAccountType, getAddress);
    await navigateToKycStepScreen(navigation, step, accountType, subAccountType);
    return step;
  }

  /** If the list can't be loaded, an error is shown. An empty list would lead back to the first step. */
  const moveOn = (list: Promise<KycStep[] | undefined>, ...[accountType, subAccountType, justSaved]: Where) =>
    list
      .then((progress) => navigateToNextKycStep(progress, accountType, justSaved, subAccountType))
      .then(noop, onFailure);

  const readProgress = async () => (await accepted(getKYCStatus())).progress;

  return {
    navigateToNextKycStep,
    // Records nothing. It suits a return to the application or answers that were saved elsewhere.
    fetchProgressAndNavigateNextKycStep: (...where: Where) => moveOn(readProgress(), ...where),
    patchCompletedKycStepsAndNavigateNext: (steps: KycStep[], ...where: Where) =>
      moveOn(recordSteps(steps), ...where),
    patchCompletedKycStepAndNavigateNext: (step: KycStep, ...where: Where) =>
      moveOn(recordSteps([step]), ...where),
    // Stays on the screen, and unlike the calls through `moveOn` leaves a failure to the caller.
    patchCompletedKycSteps: (steps: KycStep[]) => patchCompletedSteps(steps).then(noop),
  };
}

/** The step machine that goes by the back end's list of completed steps. */
export function useNavigateToNextKycStep() {
  const navigation = useFsNavigation();
  const { residentialAddress, tellUsAboutYourSelf } = useKycApplication().store;
  // The toast handler is new on each render. The stable wrapper keeps it from rebuilding the
  // machine every time.
  const onFailure = useStableCallback(useFailureToast(getCopy().applicationSteps.progressFailed));
  return useMemo(
    () => createStepMachine(navigation, { residentialAddress, tellUsAboutYourSelf }, onFailure),
    [navigation, residentialAddress, tellUsAboutYourSelf, onFailure],
  );
}
