/*
 * Starts the identity check if needed, then polls the application rather than the check. Refusals
 * and secured offers are dealt with in useApplicationStatus, so onDecision sees what is left: an
 * approval finishes this step, and any other decision looks at the identity check.
 */
import { getCopy } from '../../../copy/copy';
import { useFsParams } from '../../../navigation/useFsNavigation';
import { ApplicationDecision, KYCSteps } from '../../model/applicationEnums';
import { useStepFlow } from '../../steps/useStepFlow';
import { useIdentityCheck } from '../../verification/useIdentityCheck';
import { useApplicationStatus } from '../useApplicationStatus';
import { WaitingScreen } from './WaitingScreen';

/** The identity check of an application that has been sent in, and whose decision waits for it. */
export function AccountPendingVerificationPostWaterfallScreen() {
  const { accountType, subAccountType } = useFsParams('accountPendingVerificationPostWaterfall');
  const identity = useIdentityCheck({ accountType, subAccountType });
  const { finishSteps } = useStepFlow();

  // For a decision such as DOCUMENTS_REQUESTED, identity.check does the rest, including opening
  // the failure screen when the check was rejected.
  const onDecision = (decision: ApplicationDecision, decidedType = subAccountType) =>
    decision === ApplicationDecision.Approved
      ? finishSteps([KYCSteps.pendingVerificationPostWaterfall], { accountType, subAccountType: decidedType })
      : identity.check();

  useApplicationStatus(accountType, onDecision, { checksAtOnce: true, prepare: identity.start });
  return <WaitingScreen accountType={accountType} heading={getCopy().accountVerificationScreen.heading} />;
}
