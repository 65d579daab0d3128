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

/** How a screen moves on, with whichever machine the flag chooses. Nothing here fails: the machines say what went wrong. */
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

  /** Opens the first unfinished step, and records none. */
  async function resume({ accountType, subAccountType }: Product, justSaved?: LocalAnswers) {
    if (await isServerDriven()) return navigateToNextStep(accountType);
    return machine.fetchProgressAndNavigateNextKycStep(
      accountType,
      subAccountType ?? SubAccountType.Unsecured,
      justSaved,
    );
  }

  /** For a step that saves nothing, so that the server-driven machine can't tell that it has been passed. */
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
