/*
 * Takes an applicant through the identity capture: it gets a token, runs the camera flow and then
 * moves on, either by plain navigation or by recording the finished step. startKYC wraps the whole
 * run, so a failure at any point ends in the same place.
 */
import { useState } from 'react';
import { getServiceAddress } from '@/core/config/settings';
import { CameraLeft } from '@/platform/identity-check/cameraLeft';
import {
  type CaptureConfig,
  type DocumentType,
  startIdentityCapture,
} from '@/platform/identity-check/identityCheck';
import { accepted } from '../../api/answers';
import { type AccountType, SubAccountType } from '../../api/table/banking/accounts';
import { getCopy } from '../../copy/copy';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { KYCSteps } from '../model/applicationEnums';
import { getKYCToken } from '../model/kycApi';
import { useFailureToast } from '../steps/useFailureToast';
import { useNavigateToNextKycStep } from '../steps/useNavigateToNextKycStep';
import { isServerDriven } from '../steps/useStepFlow';

const flowSteps = (docType: DocumentType): CaptureConfig['flowSteps'] => ({
  captureDocument: { docType, countryCode: 'CAN' },
  captureFace: { type: 'PHOTO' },
});

export function useKYC(accountType: AccountType, subAccountType?: SubAccountType) {
  const navigation = useFsNavigation();
  const { patchCompletedKycStepAndNavigateNext } = useNavigateToNextKycStep();
  const onFailure = useFailureToast(getCopy().Global.Error.badConnection);
  const [token, setToken] = useState('');

  // The token is returned as well as stored, because the `token` seen by a running call stays ''
  // until the next render.
  async function requestToken() {
    const answer = await accepted(getKYCToken());
    setToken(answer.token);
    return answer.token;
  }

  async function capture(document: DocumentType) {
    // The empty string counts as no token. One already held is used again, but only while this
    // hook stays mounted; a new loading screen asks for its own.
    const sdkToken = token || (await requestToken());
    await startIdentityCapture(getServiceAddress('identityCheck'), {
      sdkToken,
      flowSteps: flowSteps(document),
    });
    // The server-driven flow only navigates and records no step here. The other flow saves the
    // step, with a missing sub-account type counted as unsecured.
    if (await isServerDriven()) {
      navigation.navigate('accountPendingVerificationPostWaterfall', { accountType, subAccountType });
    } else {
      await patchCompletedKycStepAndNavigateNext(
        KYCSteps.onfido,
        accountType,
        subAccountType ?? SubAccountType.Unsecured,
      );
    }
  }

  /** Whatever keeps the applicant from moving on, they are back at the choice of documents. */
  async function startKYC(document: DocumentType) {
    await capture(document).catch((error: unknown) => {
      // Leaving the camera is the applicant's own choice, so it brings up no error message.
      if (!(error instanceof CameraLeft)) onFailure(error);
    });
    // After a success another screen has the focus and nothing happens. Without this check, going
    // back would undo the move to the next step.
    if (navigation.isFocused()) navigation.goBack();
  }

  return { token, requestToken, startKYC };
}
