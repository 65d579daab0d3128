/*
 * Sends the answers of one step to the back end and navigates only once they are accepted. With
 * `edit` set the step is not recorded as completed, since the applicant goes straight back to the
 * confirmation.
 */
import { accepted } from '../../api/answers';
import type { AccountType, SubAccountType } from '../../api/table/banking/accounts';
import type { KycAnswers } from '../../api/table/customer/kyc';
import type { KycStep } from '../model/applicationEnums';
import { patchKycApplication } from '../model/kycApi';
import { useOnError } from './useOnError';
import { useStepFlow } from './useStepFlow';

/** Saves a step's answers and moves on, or back to the confirmation that reopened it. */
export function usePatchKycWorkflow(step: KycStep) {
  const { finishSteps, returnToConfirmation } = useStepFlow();
  const onError = useOnError();

  const patchKycProcess = (
    edit: boolean | undefined,
    changes: KycAnswers,
    accountType: AccountType,
    subAccountType?: SubAccountType,
  ) => {
    const product = { accountType, subAccountType };
    // The handler comes last, so a refused save skips the navigation and the applicant can try
    // again.
    return accepted(patchKycApplication(changes))
      .then(() => (edit ? returnToConfirmation(product) : finishSteps([step], product)))
      .catch(onError);
  };
  return { patchKycProcess };
}
