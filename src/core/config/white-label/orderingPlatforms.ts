/** Partner apps through which guests order. */
export const Platform = {
  WAITR: 'waitr',
  GRUBHUB: 'grubhub',
  BITENINJA: 'biteninja',
  DOORDASH: 'doordash',
  SKIP: 'skip',
  UBER: 'uber',
} as const;
/**
 * The union of the lower-case texts, such as 'doordash', not of the keys.
 */
export type Platform = (typeof Platform)[keyof typeof Platform];

export interface PlatformConfiguration {
  isDeliverySupported: boolean;
  isEmailConfirmationRequired: boolean;
  isPaymentRequired: boolean;
}

/**
 * Applies to a missing platform and to one that isn't a listed partner.
 */
export const DEFAULT_PLATFORM_CONFIGURATION: PlatformConfiguration = {
  isDeliverySupported: true,
  isEmailConfirmationRequired: true,
  isPaymentRequired: true,
};

/** The partner delivers, writes to the guest and takes the payment itself. */
const leftToPartner: PlatformConfiguration = {
  isDeliverySupported: false,
  isEmailConfirmationRequired: false,
  isPaymentRequired: false,
};

/**
 * All partners share one settings object. To give one partner settings of its own, replace its
 * entry and leave the shared object as it is.
 */
export const PLATFORM_CONFIGURATION: Readonly<Record<string, PlatformConfiguration | undefined>> =
  Object.fromEntries(Object.values(Platform).map((platform) => [platform, leftToPartner]));

/**
 * Returns a fresh copy, so a caller that changes it doesn't alter the shared settings. `isDefault`
 * tells a fallback from a real entry. The match is case-sensitive: 'DOORDASH' would get the
 * defaults.
 */
export function getConfigurationByPlatform(platform?: string) {
  const configuration = PLATFORM_CONFIGURATION[platform ?? ''];
  return { ...(configuration ?? DEFAULT_PLATFORM_CONFIGURATION), isDefault: !configuration };
}

/**
 * Builds a reader for one field, which keeps `isDefault` beside the answer.
 */
const answer = (field: keyof PlatformConfiguration) => (platform?: string) => {
  const { isDefault, [field]: result } = getConfigurationByPlatform(platform);
  return { isDefault, result };
};

export const isPaymentRequired = answer('isPaymentRequired');
export const isDeliverySupported = answer('isDeliverySupported');
export const isEmailConfirmationRequired = answer('isEmailConfirmationRequired');
