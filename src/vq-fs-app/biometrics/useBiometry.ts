/*
 * Reduces the phone's biometric check to a yes or no for the current user. The prompt appears only
 * after both the phone and the stored preference allow it.
 */
import { logFsFailure } from '../analytics/logFsFailure';
import { useUser } from '../contexts/userContext';
import { isBiometricSignInEnabled } from './biometricPreference';
import { authenticate, canTryBiometrics, signInPrompt } from './biometrics';

async function confirm(mvlId: string) {
  try {
    if (!(await canTryBiometrics()) || !(await isBiometricSignInEnabled(mvlId))) return false;
    // Awaited inside the try, so a prompt that rejects is logged and gives false, just like a
    // cancelled one.
    return (await authenticate(signInPrompt())).success;
  } catch (error) {
    logFsFailure('The biometric check failed', 'warn')(error);
    return false;
  }
}

export function useBiometry() {
  const mvlId = useUser().vqCognitoUser?.mvlId ?? '';
  return {
    /** Whether the phone recognised a guest who has switched biometric sign-in on. Never rejects. */
    performBioAuth: () => confirm(mvlId),
  };
}
