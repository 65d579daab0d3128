import { SubAccountType } from '../../api/table/banking/accounts';
import { LaunchDarkly } from '../../flags/launchDarkly';
import { LaunchDarklyBool } from '../../flags/launchDarklyBool';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import type { KycStep } from '../model/applicationEnums';
import { getKYCSteps, type Product } from '../model/stepLists';
import type { LocalAnswers } from './nextStep';
import { useNavigateToNextApplicationStep } from './useNavigateToNextApplicationStep';
import { navigateToKycStepScreen, useNavigateToNextKycStep } from './useNavigateToNextKycStep';

export const isServerDriven = () => LaunchDarkly.fetchBoolFlag(LaunchDarklyBool.OnboardingRefactorflag);

/**
 * Navigation between the steps. A flag chooses which of the two machines does it. These functions never reject, since
 * the machines show their own errors.
 */
export function useStepFlow() {
  const navigation = useFsNavigation();
  const machine = useNavigateToNextKycStep();
  const { navigateToNextStep } = useNavigateToNextApplicationStep(navigation);

  async function finishSteps(steps: KycStep[], { accountType, subAccountType }: Product) {
    if (await isServerDriven()) return navigateToNextStep(accountType);
    return machine.patchCompletedKycStepsAndNavigateNext(
      steps,
      accountType,
      subAccountType ?? SubAccountType.Unsecured,
    );
  }

  /** Opens the first incomplete step without marking any as completed. */
  async function resume({ accountType, subAccountType }: Product, justSaved?: LocalAnswers) {
    if (await isServerDriven()) return navigateToNextStep(accountType);
    return machine.fetchProgressAndNavigateNextKycStep(
      accountType,
      subAccountType ?? SubAccountType.Unsecured,
      justSaved,
    );
  }

  /**
   * For a step without answers. The server can't tell that it has been passed, so the next one is taken from the step
   * list.
   */
  async function passStep(step: KycStep, product: Product) {
    if (!(await isServerDriven())) return finishSteps([step], product);
    const steps = await getKYCSteps(product.accountType, product.subAccountType);
    const next = steps[steps.indexOf(step) + 1];
    return navigateToKycStepScreen(navigation, next, product.accountType, product.subAccountType);
  }

  const returnToConfirmation = ({ accountType, subAccountType }: Product) =>
    navigation.navigate('confirmYourInformation', { accountType, subAccountType });

  return { finishSteps, resume, passStep, returnToConfirmation };
}
