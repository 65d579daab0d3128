/*
 * Holds applicants until the credit bureau's hard check is done, with one screen for each kind of
 * credit card. They poll through different hooks, because the first waits for the decision on the
 * application and the second for the status of the hard check.
 */
import { useFsParams } from '../../../navigation/useFsNavigation';
import { ApplicationDecision, KYCStepsCredit } from '../../model/applicationEnums';
import { useStepFlow } from '../../steps/useStepFlow';
import { verdictOfHardCheck } from '../statusRouting';
import { useApplicationStatus } from '../useApplicationStatus';
import { useCreditVerdict } from '../useCreditVerdict';
import { ApplicationProcessingContent } from './WaitingScreen';

export function AccountPendingHardCheckScreen() {
  const { accountType } = useFsParams('accountPendingHardCheck');
  const { finishSteps } = useStepFlow();
  useApplicationStatus(
    accountType,
    async (decision, subAccountType) => {
      // Any other decision that gets here keeps the applicant waiting, and the poll goes on.
      if (decision !== ApplicationDecision.Approved) return;
      await finishSteps([KYCStepsCredit.hardCreditCheckPending], { accountType, subAccountType });
    },
    { checksAtOnce: true },
  );
  return <ApplicationProcessingContent />;
}

export function AccountPendingHardCheckSecuredScreen() {
  const { accountType } = useFsParams('accountPendingHardCheckSecured');
  const { finishSteps } = useStepFlow();
  // No options are given, so the first read comes after one interval of the poll, 10 seconds, not
  // on opening.
  useCreditVerdict(verdictOfHardCheck, ({ subAccountType }) =>
    finishSteps([KYCStepsCredit.hardCreditCheckPendingSecured], { accountType, subAccountType }),
  );
  return <ApplicationProcessingContent />;
}
