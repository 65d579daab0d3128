/*
 * Passes each call straight on to expo-local-authentication, so that callers know only the
 * `DeviceBiometrics` interface, which the browser's version fulfils too.
 */
import * as LocalAuthentication from 'expo-local-authentication';
import type { DeviceBiometrics } from './biometricsTypes';

export const deviceBiometrics: DeviceBiometrics = {
  hasHardware: () => LocalAuthentication.hasHardwareAsync(),
  isEnrolled: () => LocalAuthentication.isEnrolledAsync(),
  getKinds: () => LocalAuthentication.supportedAuthenticationTypesAsync(),
  prompt: (options) => LocalAuthentication.authenticateAsync(options),
};
