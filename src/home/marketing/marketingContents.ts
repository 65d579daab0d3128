/*
 * Offers one entry point for marketing cards and passes each call on to one of two providers. The
 * flag is read anew for every call, so a change of the flag takes effect without a restart, and
 * two calls in a row may reach different providers.
 */
import { getServiceAddress } from '@/core/config/settings';
import { featureFlags } from '@/core/flags/featureFlags';
import { LaunchDarklyFlag } from '@/core/flags/launchDarklyFlag';
import { BrazeAdapter } from '@/core/marketing/brazeAdapter';
import { createDecisionService } from '@/platform/services/decisionService';
import {
  type ActionsProvider,
  BrazeMarketingContentsProvider,
  MarketingContentsProvider,
} from './marketingProviders';

export const adobeProvider = new MarketingContentsProvider(
  createDecisionService(() => getServiceAddress('decisions')),
);
export const brazeProvider = new BrazeMarketingContentsProvider(BrazeAdapter);

/** The marketing cards, from whichever of the two services the flag chooses at that moment. */
class MarketingContents implements ActionsProvider {
  /**
   * Anything but true, such as an undefined flag, selects the Braze provider.
   */
  isAEPQuickActionEnabled = async () =>
    (await featureFlags.getFlag(LaunchDarklyFlag.ENABLE_AEP_QUICK_ACTIONS)) === true;

  getProvider = async (): Promise<ActionsProvider> =>
    (await this.isAEPQuickActionEnabled()) ? adobeProvider : brazeProvider;

  /**
   * The caller gets nothing to await, because the provider is known only after the flag has been
   * read.
   */
  fetchForYouActions = () => void this.getProvider().then((provider) => provider.fetchForYouActions());

  resetForYouActions = () => void this.getProvider().then((provider) => provider.resetForYouActions());

  getForYouActions = (language: string) =>
    this.getProvider().then((provider) => provider.getForYouActions(language));
}

export const marketingContents = new MarketingContents();
