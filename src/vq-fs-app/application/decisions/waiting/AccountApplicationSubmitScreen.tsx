import { AccountType } from '../../../api/table/banking/accounts';
import { useDynamicAirEnabled } from '../../../flags/flagHooks';
import { useFsNavigation, useFsParams } from '../../../navigation/useFsNavigation';
import {
  ApplicationDecision,
  KYCState,
  KYCStepsCredit,
  KYCStepsDeposit,
  type KycStep,
} from '../../model/applicationEnums';
import { isServerDriven, useStepFlow } from '../../steps/useStepFlow';
import { useIdentityCheck } from '../../verification/useIdentityCheck';
import { submitOnce } from '../submitOnce';
import { SUBMITTED_STEPS, useApplicationStatus } from '../useApplicationStatus';
import { ApplicationProcessingContent } from './WaitingScreen';

export function AccountApplicationSubmitScreen() {
  const { accountType, subAccountType } = useFsParams('accountApplicationSubmit');
  const product = { accountType, subAccountType };
  const navigation = useFsNavigation();
  const { finishSteps } = useStepFlow();
  const identity = useIdentityCheck(product);
  const hasHardCheckStep = useDynamicAirEnabled() !== false;

  function stepsDoneBy(decision: ApplicationDecision): KycStep[] {
    if (accountType !== AccountType.credit) return [KYCStepsDeposit.applicationSubmit];
    // An approved applicant has been identified, so the identity step counts as completed too.
    const steps =
      decision === ApplicationDecision.Approved ? SUBMITTED_STEPS : [KYCStepsCredit.applicationSubmit];
    // Marks the hard check as completed even while its flag is off. Otherwise turning the flag on would send
    // cardholders back to that step.
    return hasHardCheckStep ? steps : [...steps, KYCStepsCredit.hardCreditCheckPending];
  }

  async function onDecision(decision: ApplicationDecision, decidedType = subAccountType) {
    if (decision === ApplicationDecision.DocumentsRequested) {
      const { status } = await identity.check();
      if (status === KYCState.failed || status === KYCState.rejected) return;
      // Opened directly, because the next step in the list of the everyday account would be the card.
      if (accountType !== AccountType.credit && !(await isServerDriven())) {
        return navigation.navigate('accountPendingVerification', product);
      }
    }
    await finishSteps(stepsDoneBy(decision), { accountType, subAccountType: decidedType });
  }

  useApplicationStatus(accountType, onDecision, { checksAtOnce: true, prepare: () => submitOnce(product) });
  return <ApplicationProcessingContent />;
}
