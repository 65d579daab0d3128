import { isProduction, isTest } from '../config/environment';
import { withTimeLimit } from '../utils/general';
import noop from '../utils/noop';
import { LaunchDarklyHelper } from './client/launchDarklyHelper';
import type { FlagRecord } from './flagValues';

export const prodFlags = { StoreLocator: false, Menu: false, Diagnostics: false };
export const devFlags = { ...prodFlags, Diagnostics: true };

const LONGEST_WAIT_MS = 5000;

/** Flags by name, for code outside the providers. The local table wins over the flag service. */
export class FeatureFlags {
  private readonly flags: FlagRecord;

  constructor(flags: FlagRecord) {
    this.flags = flags;
  }

  async getFlag(name: string): Promise<unknown> {
    const helper = LaunchDarklyHelper.getInstance();
    // Without an answer the flags of the last run hold.
    await withTimeLimit(
      helper.isLaunchDarklyReadyDeferred.promise,
      LONGEST_WAIT_MS,
      'The flag service took too long',
    ).catch(noop);
    return { ...helper.allFlagsSync, ...this.flags }[name];
  }
}

/** Only the builds that testers get have the diagnostics. */
export const featureFlags = new FeatureFlags(isProduction || isTest ? prodFlags : devFlags);
