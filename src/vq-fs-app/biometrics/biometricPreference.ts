/*
 * Keeps one JSON entry for each mvlId in the device store. Reading and writing build the key with
 * the same `keyOf`, so they must change together.
 */
import { parseStringifiedJSON } from '@/core/utils/encoding';
import { deviceStore } from '@/platform/storage/deviceStore';
import { SignupStorageKey } from '../sign-up/model/signUpConstants';

const keyOf = (mvlId: string) => SignupStorageKey.BiometricAuth + mvlId;

/**
 * Only a stored `true` counts: a missing entry or broken JSON gives false.
 */
export async function isBiometricSignInEnabled(mvlId: string) {
  const [entry] = await deviceStore.getMany([keyOf(mvlId)]);
  return parseStringifiedJSON<{ isEnabled?: unknown } | null>({ value: entry?.[1] })?.isEnabled === true;
}

export const storeBiometricPreference = (mvlId: string, isEnabled: boolean) =>
  deviceStore.set(keyOf(mvlId), JSON.stringify({ isEnabled }));
