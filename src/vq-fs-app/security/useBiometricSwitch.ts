/*
 * Keeps the state of the biometric sign-in switch and carries out its changes. The stored
 * preference sets the switch on mounting, a check after each render turns it off when nothing is
 * enrolled, and a press moves it at once while confirming and storing follow.
 */
import { useEffect, useState } from 'react';
import { confirmInAlert } from '@/platform/device/systemAlert';
import { openDeviceSettings } from '@/platform/permissions/appSettings';
import { logFsFailure } from '../analytics/logFsFailure';
import { isBiometricSignInEnabled, storeBiometricPreference } from '../biometrics/biometricPreference';
import {
  authenticate,
  BiometricAuthErrorType,
  checkAnyBiometricEnrolled,
  enablePrompt,
} from '../biometrics/biometrics';
import { useToast } from '../components/controls/useToast';
import { useUser } from '../contexts/userContext';
import { getCopy, interpolate } from '../copy/copy';

/** `title` names the phone's kind of check. */
export function useBiometricSwitch(title: string, isAvailable: boolean) {
  const { ProfilePreferences, biometricAlert: alert, Global } = getCopy();
  const toast = useToast();
  const mvlId = useUser().vqCognitoUser?.mvlId ?? '';
  const [isOn, setIsOn] = useState(false);

  useEffect(() => {
    if (!isAvailable) return;
    isBiometricSignInEnabled(mvlId).then(setIsOn, logFsFailure('The biometric preference was not read'));
  }, [isAvailable, mvlId]);

  // Without dependencies, because the guest may remove their fingerprints in the phone's settings at any time.
  useEffect(() => {
    // If the stored preference turns the switch on after this check, that change renders again, so
    // the check runs again and corrects it. Setting false when it is already false starts no
    // endless rendering.
    checkAnyBiometricEnrolled().then(
      (isEnrolled) => isEnrolled || setIsOn(false),
      logFsFailure('The enrolled biometrics are unknown'),
    );
  });

  async function confirm() {
    if (!(await checkAnyBiometricEnrolled())) {
      await openDeviceSettings();
      return false;
    }
    const named = (text: string) => interpolate(text, { title });
    if (!(await confirmInAlert(named(alert.title), named(alert.message), alert.notNow, alert.enable)))
      return false;
    const result = await authenticate(enablePrompt());
    // Only a lockout is explained; after another failure, such as a cancelled prompt, the switch
    // just goes back to off.
    if (!result.success && result.error === BiometricAuthErrorType.lockout) {
      toast.closeAll();
      toast.caution({ message: alert.lockout });
    }
    return result.success;
  }

  async function change(isWanted: boolean) {
    // Returns before storing, so a declined confirmation keeps the earlier stored value. Switching
    // off skips the confirmation.
    if (isWanted && !(await confirm())) return setIsOn(false);
    await storeBiometricPreference(mvlId, isWanted);
    const { activate, deactivate } = ProfilePreferences.authOptions;
    toast.success({ message: isWanted ? activate : deactivate });
  }

  const toggle = (isWanted: boolean) => {
    setIsOn(isWanted);
    toast.closeAll();
    change(isWanted).catch((error: unknown) => {
      logFsFailure('The biometric preference was not changed')(error);
      // The switch moved before the work was done, so a failure puts it back.
      setIsOn(!isWanted);
      toast.caution({ message: Global.Error.toast });
    });
  };

  return { isOn: isOn && isAvailable, toggle };
}
