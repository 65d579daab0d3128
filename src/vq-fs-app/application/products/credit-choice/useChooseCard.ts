/*
 * Gives a screen a function that applies for a card, plus a flag that is true while it runs.
 * Creation comes first and the step flow second.
 */
import { useBusyAction } from '@/core/utils/useBusyAction';
import { accepted } from '../../../api/answers';
import { createCreditAccountApplication } from '../../../api/customer/applications';
import { AccountType, type SubAccountType } from '../../../api/table/banking/accounts';
import { getCopy } from '../../../copy/copy';
import type { KycStep } from '../../model/applicationEnums';
import { useFailureToast } from '../../steps/useFailureToast';
import { useStepFlow } from '../../steps/useStepFlow';

/** Creates the card's application and opens its first unfinished step. */
export function useChooseCard(doneSteps: KycStep[] = []) {
  const { finishSteps } = useStepFlow();
  const onFailure = useFailureToast(getCopy().Global.Error.toast);
  // The `catch` ends the whole chain, so a failed creation and a failed step both show the toast,
  // and the returned promise doesn't reject for either.
  return useBusyAction((subAccountType: SubAccountType) =>
    accepted(createCreditAccountApplication(subAccountType))
      .then(() => finishSteps(doneSteps, { accountType: AccountType.credit, subAccountType }))
      .catch(onFailure),
  );
}
