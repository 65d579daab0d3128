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
const RETRY_MS = 15_000;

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
  private static latestStart = 0;
  private static readonly listeners = new Set<() => void>();

  static async init(userKey: string | undefined) {
    if (!userKey) return undefined;
    LaunchDarkly.isClientInit = false;
    LaunchDarkly.latestStart += 1;
    const own = LaunchDarkly.latestStart;
    const isLatest = () => own === LaunchDarkly.latestStart;
    LaunchDarkly.client ??= createFlagService(() => getServiceAddress('flags'));
    const { client } = LaunchDarkly;
    await configure(client, userKey, isLatest);
    if (isLatest()) LaunchDarkly.isClientInit = true;
    return client;
  }

  /** Starts, and tells whoever has read a default meanwhile to read again. After a failure it goes on trying. */
  private static start(userKey: string): Promise<void> {
    const started = LaunchDarkly.init(userKey);
    const own = LaunchDarkly.latestStart;
    return started.then(
      () => {
        for (const readAgain of LaunchDarkly.listeners) readAgain();
      },
      (error) => {
        logFsFailure('The flags keep their defaults', 'warn')(error);
        setTimeout(() => {
          if (own === LaunchDarkly.latestStart && FSAPIClient.hasToken('fs'))
            void LaunchDarkly.start(userKey);
        }, RETRY_MS);
      },
    );
  }

  /** Starts for a guest who is signing in. They don't wait for long, and begin with the defaults if need be. */
  static async startForSignIn(userKey: string) {
    await Promise.race([LaunchDarkly.start(userKey), pause(SIGN_IN_WAIT_MS)]);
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
