/**
 * Lists the boolean flags that can be asked for, each as the service's key paired with the value
 * to use when there is no answer. An entry is passed whole to `LaunchDarkly.fetchBoolFlag`, which
 * returns the default while no client is ready and when the lookup is rejected. Key and default
 * therefore travel together, and a caller has no fallback of its own to keep in step.
 */
export interface FlagEntry {
  /**
   * Sent to the service as it stands, so it has to match the key there letter for letter. The
   * property name in the table plays no part in the lookup.
   */
  flagKey: string;
  /** Used before the first sign-in and if the service doesn't answer. */
  defaultValue: boolean;
}

/**
 * `flag('credit-product')` gives `defaultValue: false`, so a flag that should read as on without
 * an answer must pass `true`.
 */
const flag = (flagKey: string, defaultValue = false): FlagEntry => ({ flagKey, defaultValue });

export const LaunchDarklyBool = {
  SignUpStepQuebecResidencyScreen: flag('sign-up-step-quebec-residency-screen', true),
  CreditProduct: flag('credit-product'),
  CreditBuilder: flag('credit-builder', true),
  CreditDisclosureAgreementBeforeFunding: flag('cda-screen-before-funding'),
  DebugScreen: flag('debug-screen'),
  SettingsScreen: flag('settings-screen'),
  EverydaySettingsStatements: flag('everyday-settings-statements'),
  EverydaySettingsReportUnauthorizedPayment: flag('everyday-settings-report-unauthorized-payment'),
  EverydaySettingsSetupDirectDeposit: flag('everyday-settings-setup-direct-deposit'),
  EverydaySettingsFAQ: flag('everyday-settings-faq'),
  EverydaySettingsCloseAccount: flag('everyday-settings-close-account'),
  ProfileAddressManualScreen: flag('profile-address-manual'),
  SplitTheBillScreen: flag('split-bill'),
  DynamicAirEnabled: flag('dynamic-air-enabled', true),
  LogoutIdleUser: flag('logout-idle-user'),
  DigitalWallet: flag('digital-wallet'),
  ApplePushProvision: flag('push-provision'),
  AndroidPushProvision: flag('push-provision-android'),
  StatementBalance: flag('statement-balance-tile-enabled'),
  RoundingTransaction: flag('rounding-transaction-enabled'),
  StatementCreditsTile: flag('statement-credits-tile-public-launch-enabled'),
  AppleWalletBannerEnabled: flag('apple-wallet-banner-enabled'),
  WelcomeOffer: flag('welcome-offer'),
  FlicklaneOffer: flag('flicklane-offer'),
  TransoraOffer: flag('transora-offer'),
  ShowCreditLimitIncreaseSetting: flag('show-credit-limit-increase-setting'),
  ShowIndigenouStatusOnfido: flag('onfido-indigenous-status'),
  OnboardingRefactorflag: flag('onboarding-refactor'),
  TheEverydayAccountEFT: flag('the-everyday-account-eft'),
  SanityMediaCards: flag('sanity-media-cards'),
  EnableAepSdk: flag('enable-aep-sdk'),
  SkipSecuredCreditCheckScreen: flag('vqdfs-7519-skip-credit-check-screen-for-secured'),
  KelmbotApplication: flag('kelmbot-application'),
  DepositAccount: flag('deposit-application-entry'),
  DepositAgreements: flag('updated-agreements'),
};
