import { isProduction, isTest } from '@/core/config/environment';
import { LaunchDarklyHelper } from './client/launchDarklyHelper';
import type { FlagRecord } from './flagValues';

export const prodFlags = { StoreLocator: false, Menu: false, Diagnostics: false };
export const devFlags = { ...prodFlags, Diagnostics: true };

const LONGEST_WAIT_MS = 5000;

function flagsHaveCome(helper: LaunchDarklyHelper) {
  return new Promise<void>((goOn) => {
    const timer = setTimeout(goOn, LONGEST_WAIT_MS);
    helper.isLaunchDarklyReadyDeferred.promise.then(goOn, goOn).finally(() => clearTimeout(timer));
  });
}

/** Flags by name, for code outside the providers. The local table wins over the flag service. */
export class FeatureFlags {
  private readonly flags: FlagRecord;

  constructor(flags: FlagRecord) {
    this.flags = flags;
  }

  async getFlag(name: string): Promise<unknown> {
    const helper = LaunchDarklyHelper.getInstance();
    await flagsHaveCome(helper);
    return { ...helper.allFlagsSync, ...this.flags }[name];
  }
}

/** Only the builds that testers get have the diagnostics. */
export const featureFlags = new FeatureFlags(isProduction || isTest ? prodFlags : devFlags);
