import { getServiceAddress } from '@/core/config/settings';
import { getAppVersion } from '@/platform/device/deviceInfo';
import { createFlagService, type FlagClient } from '@/platform/services/flagService';
import { logFsFailure } from '../analytics/logFsFailure';
import { accepted } from '../api/answers';
import { getLaunchDarklyKeys } from '../api/customer/user';
import type { FlagEntry } from './launchDarklyBool';

const CONFIGURE_WAIT_MS = 5000;

export const fetchLaunchDarklyKeys = async () => (await accepted(getLaunchDarklyKeys())).mobileKey;

/** The mini-app's own client of the flag service, apart from the host's. It starts at sign-in. */
export class LaunchDarkly {
  static client: FlagClient | undefined;
  static isClientInit = false;

  static async init(userKey: string | undefined) {
    if (!userKey) return undefined;
    LaunchDarkly.isClientInit = false;
    const user = { key: userKey, custom: { fsAppVersion: getAppVersion() } };
    LaunchDarkly.client ??= createFlagService(() => getServiceAddress('flags'));
    const { client } = LaunchDarkly;

    const mobileKey = await fetchLaunchDarklyKeys().catch((error) => {
      logFsFailure('failed fetching launch darkly keys', 'warn')(error);
      return fetchLaunchDarklyKeys();
    });
    await client.close();
    await client.configure({ mobileKey, evaluationReasons: false }, user, CONFIGURE_WAIT_MS);
    LaunchDarkly.isClientInit = true;
    return client;
  }

  static async fetchBoolFlag({ flagKey, defaultValue }: FlagEntry): Promise<boolean> {
    if (!LaunchDarkly.client || !LaunchDarkly.isClientInit) return defaultValue;
    return LaunchDarkly.client.boolVariation(flagKey, defaultValue).catch(() => defaultValue);
  }
}
