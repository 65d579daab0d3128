import { getServiceAddress } from '@/core/config/settings';
import { pause } from '@/core/utils/general';
import { getAppVersion } from '@/platform/device/deviceInfo';
import { createFlagService, type FlagClient } from '@/platform/services/flagService';
import { logFsFailure } from '../analytics/logFsFailure';
import { accepted } from '../api/answers';
import { getLaunchDarklyKeys } from '../api/customer/user';
import { FSAPIClient } from '../api/FSAPIClient';
import type { FlagEntry } from './launchDarklyBool';

const CONFIGURE_WAIT_MS = 5000;
const SIGN_IN_WAIT_MS = 2500;

export const fetchLaunchDarklyKeys = async () => (await accepted(getLaunchDarklyKeys())).mobileKey;

async function configure(client: FlagClient, userKey: string, isLatest: () => boolean) {
  const mobileKey = await fetchLaunchDarklyKeys().catch((error) => {
    logFsFailure('failed fetching launch darkly keys', 'warn')(error);
    return fetchLaunchDarklyKeys();
  });
  // Another guest may have signed in meanwhile. The client is theirs now.
  if (!isLatest()) return;
  await client.close();
  const user = { key: userKey, custom: { fsAppVersion: getAppVersion() } };
  await client.configure({ mobileKey, evaluationReasons: false }, user, CONFIGURE_WAIT_MS);
}

/** The mini-app's own client of the flag service, apart from the host's. It starts at sign-in. */
export class LaunchDarkly {
  static client: FlagClient | undefined;
  static isClientInit = false;
  /** The user without flags, if the last start failed. */
  private static failedFor: string | undefined;
  private static latestStart = 0;
  private static readonly listeners = new Set<() => void>();

  static async init(userKey: string | undefined) {
    if (!userKey) return undefined;
    LaunchDarkly.isClientInit = false;
    LaunchDarkly.failedFor = undefined;
    LaunchDarkly.latestStart += 1;
    const own = LaunchDarkly.latestStart;
    const isLatest = () => own === LaunchDarkly.latestStart;
    LaunchDarkly.client ??= createFlagService(() => getServiceAddress('flags'));
    const { client } = LaunchDarkly;
    try {
      await configure(client, userKey, isLatest);
    } catch (error) {
      if (isLatest()) LaunchDarkly.failedFor = userKey;
      throw error;
    }
    if (isLatest()) LaunchDarkly.isClientInit = true;
    return client;
  }

  /** Starts, and tells whoever has read a default meanwhile to read again. Never fails. */
  private static start(userKey: string) {
    return LaunchDarkly.init(userKey).then(
      () => {
        for (const readAgain of LaunchDarkly.listeners) readAgain();
      },
      logFsFailure('The flags keep their defaults', 'warn'),
    );
  }

  /** Starts for a guest who is signing in. They don't wait for long, and begin with the defaults if need be. */
  static async startForSignIn(userKey: string) {
    await Promise.race([LaunchDarkly.start(userKey), pause(SIGN_IN_WAIT_MS)]);
  }

  /** Starts again for a signed-in guest whose flags were lost. */
  static retry() {
    if (LaunchDarkly.failedFor && FSAPIClient.hasToken('fs')) void LaunchDarkly.start(LaunchDarkly.failedFor);
  }

  static onStarted(readAgain: () => void) {
    LaunchDarkly.listeners.add(readAgain);
    return () => void LaunchDarkly.listeners.delete(readAgain);
  }

  static async fetchBoolFlag({ flagKey, defaultValue }: FlagEntry): Promise<boolean> {
    if (!LaunchDarkly.client || !LaunchDarkly.isClientInit) return defaultValue;
    return LaunchDarkly.client.boolVariation(flagKey, defaultValue).catch(() => defaultValue);
  }
}
