import { clearDownloads } from '@/platform/files/download';
import { deviceStore } from '@/platform/storage/deviceStore';
import { logFsFailure } from '../analytics/logFsFailure';
import { FSAPIClient } from '../api/FSAPIClient';
import { PAYMENT_IN_DOUBT } from '../api/paymentsInDoubt';
import type { VqUser } from '../contexts/userContext';
import { LaunchDarkly } from '../flags/launchDarkly';
import { dismissNotices } from '../push/dismissNotices';
import { SignupStorageKey } from '../sign-up/model/signUpConstants';
import { AsyncDataKeys } from '../storage/cache';
import { CLOSED_CREDIT_FLAG } from './forbidden';
import { runWipeTasks } from './wipe';

/** The beginnings of the names under which the mini-app writes to the device's store. */
const storedNames = [
  PAYMENT_IN_DOUBT,
  CLOSED_CREDIT_FLAG,
  ...Object.values(SignupStorageKey),
  ...Object.values(AsyncDataKeys),
];

let lastMvlId = '';

export function clearTokens() {
  FSAPIClient.setOrvoToken('');
  FSAPIClient.setFsToken('');
}

async function removeStoredEntries() {
  const names = await deviceStore.getAllKeys();
  await deviceStore.removeMany(names.filter((name) => storedNames.some((start) => name.startsWith(start))));
}

/** Removes all data of the guest. A logout keeps what the phone stores for their next visit. */
export async function forgetGuest() {
  lastMvlId = '';
  clearTokens();
  LaunchDarkly.isClientInit = false;
  await Promise.all([runWipeTasks(), removeStoredEntries(), clearDownloads(), dismissNotices()]);
}

/**
 * Sends requests as this guest from now on. If it is another one than before, the earlier guest's data is removed.
 */
export async function adoptHostUser({ mvlId, tokens }: VqUser) {
  const isAnother = lastMvlId !== '' && mvlId !== '' && mvlId !== lastMvlId;
  if (isAnother) await forgetGuest().catch(logFsFailure('The previous guest’s entries were not removed'));
  lastMvlId = mvlId || lastMvlId;
  FSAPIClient.setOrvoToken(tokens?.accessToken ?? '');
}
