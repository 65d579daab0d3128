import { isTimeout } from '@/platform/services/http';
import {
  isRefusal,
  NETWORK_ERROR,
  type PoolSession,
  UserPool,
  UserPoolError,
} from '@/platform/services/userPool';
import { identityStore } from '@/platform/storage/identityStore';
import { getConfigValue } from '../config/environment';
import { getServiceAddress } from '../config/settings';
import WebLocalStorage, { StorageKeys } from '../storage/webLocalStorage';
import { pause } from '../utils/general';
import noop from '../utils/noop';

/** The app's own user pool. The financial mini-app has another one. */
export const Cognito = new UserPool('host', () => ({
  address: getServiceAddress('userPool'),
  clientId: getConfigValue<{ userPoolClientId?: string }>({ key: 'aws', defaultValue: {} }).userPoolClientId,
}));

const RETRY_WAITS_MS = [250, 500, 1000, 2000];

/** The next try may succeed. A silent service would take just as long again. */
const isLostConnection = (failure: unknown) =>
  failure instanceof UserPoolError && failure.code === NETWORK_ERROR && !isTimeout(failure.cause);

async function lookUpSession(): Promise<PoolSession> {
  for (const waitMs of RETRY_WAITS_MS) {
    try {
      return await Cognito.getSession();
    } catch (failure) {
      if (!isLostConnection(failure)) throw failure;
    }
    await pause(waitMs);
  }
  return Cognito.getSession();
}

let pendingLookup: Promise<PoolSession> | undefined;

/** The signed-in guest's session. Everybody who asks meanwhile shares one lookup. */
export function getCurrentSessionWrapper(): Promise<PoolSession> {
  pendingLookup ??= lookUpSession().finally(() => {
    pendingLookup = undefined;
  });
  return pendingLookup;
}

/**
 * The session, or null when nobody is signed in. A lost connection signs nobody out: then it is the last one
 * known, whose tokens may have run out.
 */
export async function getCurrentSession(): Promise<PoolSession | null> {
  try {
    return await getCurrentSessionWrapper();
  } catch (failure) {
    if (!isRefusal(failure)) return Cognito.lastSession ?? null;
    if (identityStore.getItem(StorageKeys.USER_AUTH_TOKEN) !== null) {
      // The value in memory changes at once, so a failure to store it does no harm.
      identityStore.setItem(StorageKeys.USER_AUTH_TOKEN, null).catch(noop);
    }
    return null;
  }
}

/** Call this when a server refuses the token. It asks the user pool whether the session has ended. */
export function doubtSession() {
  Cognito.distrustTokens();
  getCurrentSession();
}

/** Returns the error if the guest was signed in at the last check and no longer is, else null. */
export async function checkForUnexpectedSignOut(): Promise<unknown> {
  const name = StorageKeys.USER_SIGNED_IN_SUCCESSFULLY;
  try {
    await getCurrentSessionWrapper();
    WebLocalStorage.setItem(name, true);
    return null;
  } catch (failure) {
    if (!isRefusal(failure) || WebLocalStorage.getItem(name) !== true) return null;
    WebLocalStorage.removeItem(name);
    return failure;
  }
}
