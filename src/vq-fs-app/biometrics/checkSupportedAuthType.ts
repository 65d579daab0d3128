import { Platform } from 'react-native';
import { BiometricKind } from '@/platform/biometrics/biometricsTypes';
import { deviceBiometrics } from '@/platform/biometrics/deviceBiometrics';
import { getCopy } from '../copy/copy';

function getTitle(kind: BiometricKind) {
  const { biometricKinds, ProfilePreferences } = getCopy();
  if (Platform.OS !== 'android') return ProfilePreferences.authOptions.biometricAuthentication;
  return kind === BiometricKind.Face ? biometricKinds.face : biometricKinds.fingerprint;
}

/** The kinds of check that the phone has, each with a name for guests; nothing when it has none. */
export async function checkSupportedAuthType() {
  const kinds = await deviceBiometrics.getKinds();
  return kinds.length > 0 ? kinds.map((authType) => ({ authType, title: getTitle(authType) })) : undefined;
}
