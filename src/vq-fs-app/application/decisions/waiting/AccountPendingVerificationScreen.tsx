/*
 * Polls the identity check itself, since no application has been submitted that could be read
 * instead. Once the check is cleared, the pending verification step is finished. Until then the
 * screen only switches between the normal and the late wording.
 */
import { useState } from 'react';
import { AccountType } from '../../../api/table/banking/accounts';
import { getCopy } from '../../../copy/copy';
import { useFsParams } from '../../../navigation/useFsNavigation';
import { KYCState, KYCSteps } from '../../model/applicationEnums';
import { isOverdue } from '../../model/stepTargets';
import { usePoll } from '../../steps/usePoll';
import { useStepFlow } from '../../steps/useStepFlow';
import { useIdentityCheck } from '../../verification/useIdentityCheck';
import { WaitingScreen } from './WaitingScreen';

/** The everyday account's identity check, which comes before its application is sent in. */
export function AccountPendingVerificationScreen() {
  const {
    accountType = AccountType.deposit,
    subAccountType,
    type,
  } = useFsParams('accountPendingVerification');
  const copy = getCopy().accountVerificationScreen;
  const product = { accountType, subAccountType };
  const identity = useIdentityCheck(product);
  const { finishSteps } = useStepFlow();
  // Arriving with type "expired" shows the late wording from the first render on. The first check
  // that isn't cleared then replaces this value with what isOverdue says.
  const [isLate, setIsLate] = useState(type === 'expired');

  async function check() {
    const { status, updatedAt } = await identity.check();
    if (status === KYCState.cleared) await finishSteps([KYCSteps.pendingVerification], product);
    else setIsLate(isOverdue(updatedAt));
  }
  // The start runs as preparation, ahead of the first check. Otherwise that check could still find
  // the result of an earlier attempt.
  usePoll(check, { checksAtOnce: true, prepare: identity.start });

  return (
    <WaitingScreen
      accountType={accountType}
      heading={isLate ? copy.expiredHeading : copy.heading}
      text={isLate ? copy.expiredSubHeading : copy.subHeading}
    />
  );
}
