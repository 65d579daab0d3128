/*
 * Posts an explicit grant of one consent and, once it is accepted, finishes the step that goes
 * with it. The caller gets the action and its busy flag as a pair.
 */
import { useBusyAction } from '@/core/utils/useBusyAction';
import { accepted } from '../../api/answers';
import { postConsent } from '../../api/customer/consent';
import { getCopy } from '../../copy/copy';
import type { Consents, KycStep } from '../model/applicationEnums';
import type { Product } from '../model/stepLists';
import { useFailureToast } from '../steps/useFailureToast';
import { useStepFlow } from '../steps/useStepFlow';

/** A step that is done once its consent is on record. */
export function useConsentStep(name: Consents, step: KycStep, product: Product) {
  const { finishSteps } = useStepFlow();
  const onFailure = useFailureToast(getCopy().Global.Error.agreementConsentError);
  // A refused consent skips finishSteps, so the step stays open and the toast appears.
  return useBusyAction(() =>
    accepted(postConsent({ consents: [{ name, type: 'EXPLICIT', action: 'GRANT' }] }))
      .then(() => finishSteps([step], product))
      .catch(onFailure),
  );
}
