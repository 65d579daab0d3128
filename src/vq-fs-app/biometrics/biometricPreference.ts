import { deviceStore } from '@/platform/storage/deviceStore';
import { SignupStorageKey } from '../sign-up/model/signUpConstants';

const keyOf = (mvlId: string) => SignupStorageKey.BiometricAuth + mvlId;

export async function isBiometricSignInEnabled(mvlId: string) {
  const [entry] = await deviceStore.getMany([keyOf(mvlId)]);
  return entry?.[1] ? JSON.parse(entry[1])?.isEnabled === true : false;
}

export const storeBiometricPreference = (mvlId: string, isEnabled: boolean) =>
  deviceStore.set(keyOf(mvlId), JSON.stringify({ isEnabled }));
