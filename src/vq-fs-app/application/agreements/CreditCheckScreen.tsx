/*
 * Asks a credit applicant to agree to the credit check, then submits the application and finishes
 * the step. A button press and the automatic skip run the same action. The skip applies when the
 * flag is on and the sub-type is Secured, and a waiting screen replaces the form while it runs.
 */
import { useEffect, useEffectEvent } from 'react';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { AccountType, SubAccountType } from '../../api/table/banking/accounts';
import { getCopy } from '../../copy/copy';
import { useSkipSecuredCreditCheckScreenFlag } from '../../flags/flagHooks';
import { useFsParams } from '../../navigation/useFsNavigation';
import { StepScreen } from '../components/StepScreen';
import { submitOnce } from '../decisions/submitOnce';
import { WaitingScreen } from '../decisions/waiting/WaitingScreen';
import { KYCStepsCredit } from '../model/applicationEnums';
import { useFailureToast } from '../steps/useFailureToast';
import { useStepFlow } from '../steps/useStepFlow';
import { CreditCheckAgreement, useCreditCheckAgreement } from './CreditCheckAgreement';

/** Agreeing submits the application. Some applicants skip this screen and agree on the confirmation screen. */
export function CreditCheckScreen() {
  const { subAccountType } = useFsParams('SignupCreditCheck');
  const { creditCheckAgreement: copy, Global } = getCopy();
  const { heading, body } = useCreditCheckAgreement().getCopyBasedOnCreditSubType(subAccountType);
  const { finishSteps } = useStepFlow();
  const onFailure = useFailureToast(Global.Error.badConnection);
  const product = { accountType: AccountType.credit, subAccountType };
  // The step is finished only after the submission resolves, and one catch covers both, so a
  // failure in either shows the toast.
  const [agree, isBusy] = useBusyAction(() =>
    submitOnce(product)
      .then(() => finishSteps([KYCStepsCredit.creditCheck], product))
      .catch(onFailure),
  );

  const isSkipped = useSkipSecuredCreditCheckScreenFlag() && subAccountType === SubAccountType.Secured;
  // The effect event calls the latest action without being a dependency, so a re-render does not
  // submit again.
  const skip = useEffectEvent(agree);
  useEffect(() => {
    if (isSkipped) void skip();
  }, [isSkipped]);

  // When a skipped submission fails, isBusy drops and the ordinary screen appears, so the
  // applicant can retry with the button.
  if (isSkipped && isBusy) return <WaitingScreen accountType={AccountType.credit} />;
  return (
    <StepScreen
      accountType={AccountType.credit}
      title={heading}
      text={body}
      header={{ title: copy.headerTitle }}
      action={{ label: copy.agree, loading: isBusy, onPress: agree }}
    >
      <CreditCheckAgreement subAccountType={subAccountType} />
    </StepScreen>
  );
}
