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
    // An approval means that the applicant's identity is known already.
    const steps =
      decision === ApplicationDecision.Approved ? SUBMITTED_STEPS : [KYCStepsCredit.applicationSubmit];
    // Should the flag be turned on later, it must not bring a cardholder back into the application.
    return hasHardCheckStep ? steps : [...steps, KYCStepsCredit.hardCreditCheckPending];
  }

  async function onDecision(decision: ApplicationDecision, decidedType = subAccountType) {
    if (decision === ApplicationDecision.DocumentsRequested) {
      const { status } = await identity.check();
      if (status === KYCState.failed || status === KYCState.rejected) return;
      // The everyday account's list has its identity check behind it, and would go on to the card.
      if (accountType !== AccountType.credit && !(await isServerDriven())) {
        return navigation.navigate('accountPendingVerification', product);
      }
    }
    await finishSteps(stepsDoneBy(decision), { accountType, subAccountType: decidedType });
  }

  useApplicationStatus(accountType, onDecision, { checksAtOnce: true, prepare: () => submitOnce(product) });
  return <ApplicationProcessingContent />;
}
