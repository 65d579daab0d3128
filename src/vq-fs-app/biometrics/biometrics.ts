import type { BiometricPrompt } from '@/platform/biometrics/biometricsTypes';
import { deviceBiometrics } from '@/platform/biometrics/deviceBiometrics';
import { logFsFailure } from '../analytics/logFsFailure';
import { getCopy } from '../copy/copy';

export const BiometricAuthErrorType = {
  userCancel: 'user_cancel',
  appCancel: 'app_cancel',
  systemCancel: 'system_cancel',
  lockout: 'lockout',
} as const;
export type BiometricAuthErrorType = (typeof BiometricAuthErrorType)[keyof typeof BiometricAuthErrorType];

export const signInPrompt = (): BiometricPrompt => ({
  promptMessage: getCopy().biometricPrompt.signIn,
  cancelLabel: getCopy().biometricPrompt.cancel,
  fallbackLabel: getCopy().biometricPrompt.usePassword,
  disableDeviceFallback: true,
  requireConfirmation: true,
});

/** Asked before biometric sign-in is switched on. */
export const enablePrompt = (): BiometricPrompt => ({
  // Without one the phone says "Authenticate", whatever the guest's language.
  promptMessage: getCopy().biometricPrompt.signIn,
  cancelLabel: getCopy().biometricPrompt.cancel,
  fallbackLabel: '',
  disableDeviceFallback: true,
});

export const checkBiometricAvailability = () => deviceBiometrics.hasHardware();

export const checkAnyBiometricEnrolled = () => deviceBiometrics.isEnrolled();

export const authenticate = (options?: BiometricPrompt) => deviceBiometrics.prompt(options);

/** Whether biometric sign-in can be switched on: there is a sensor, and it knows someone. */
export async function canOfferBiometrics() {
  try {
    return (await checkBiometricAvailability()) && (await checkAnyBiometricEnrolled());
  } catch (error) {
    logFsFailure('The phone did not tell of its biometrics', 'warn')(error);
    return false;
  }
}

/** Whether the prompt is worth a try for a guest who has switched it on. */
export const canTryBiometrics = async () =>
  (await checkBiometricAvailability()) || checkAnyBiometricEnrolled();
