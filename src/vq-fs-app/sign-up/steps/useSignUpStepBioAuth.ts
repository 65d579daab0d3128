/*
 * Runs the step that offers biometric sign-in. The toggle stores the choice under the user's
 * mvlId, after a biometric check if it is being switched on. The footer button works independently
 * of the toggle: it creates the profile and opens the Quebec question or the agreements, depending
 * on a flag.
 */
import { useCallback, useState } from 'react';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { logFsFailure } from '../../analytics/logFsFailure';
import { isBiometricSignInEnabled, storeBiometricPreference } from '../../biometrics/biometricPreference';
import { authenticate, enablePrompt } from '../../biometrics/biometrics';
import { useToast } from '../../components/controls/useToast';
import { useUser } from '../../contexts/userContext';
import { getCopy } from '../../copy/copy';
import { useSignUpStepQuebecScreenAccess } from '../../flags/flagHooks';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { useSignUp } from '../useSignUp';
import { createProfile } from './createProfile';

export function useSignUpStepBioAuth() {
  const navigation = useFsNavigation();
  const mvlId = useUser().vqCognitoUser?.mvlId ?? '';
  const toast = useToast();
  const { dropOff } = useSignUp();
  const { signUpStepQuebecScreenAccess } = useSignUpStepQuebecScreenAccess();
  const [isChecked, setIsChecked] = useState(false);

  // Without available biometrics the switch shows off, and the stored choice isn't even read.
  const fetchBioAuthState = useCallback(
    async (isAvailable: boolean) => setIsChecked(isAvailable && (await isBiometricSignInEnabled(mvlId))),
    [mvlId],
  );

  const choose = async (isEnabled: boolean) => {
    // A refused or cancelled prompt leaves both the switch and the stored choice as they were.
    // Switching off needs no prompt.
    if (isEnabled && !(await authenticate(enablePrompt())).success) return;
    // Stored before the switch moves, so that after a failure the switch still shows the old
    // choice.
    await storeBiometricPreference(mvlId, isEnabled);
    setIsChecked(isEnabled);
  };

  // An existing profile counts as created, so a guest who comes back to this step can press again
  // and go on.
  const [goOn, isLoading] = useBusyAction(() =>
    createProfile().then(
      () =>
        navigation.push(signUpStepQuebecScreenAccess ? 'SignUpStepQuebecResidency' : 'SignUpStepAgreements'),
      (error) => {
        logFsFailure('The profile was not created')(error);
        toast.caution({ message: getCopy().Global.Error.badConnection });
      },
    ),
  );

  return {
    isLoading,
    isChecked,
    fetchBioAuthState,
    onToggle: (isEnabled: boolean) =>
      choose(isEnabled).catch((error) => {
        logFsFailure('The biometric choice was not kept')(error);
        toast.caution({ message: getCopy().Global.Error.toast });
      }),
    onCTAPress: () => goOn(),
    onPressClose: () => dropOff(),
  };
}
