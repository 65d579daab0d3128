/*
 * Makes feature flags available to components, one hook for each flag. `useBoolFlag` does the
 * reading, and the others pass it their entry, directly or through `useFlagAccess`. The direct
 * ones return `undefined` until an answer arrives, so a caller can tell unknown from off. The
 * others return an object with a named value and `ready`.
 */
import { useEffect, useState } from 'react';
import { logFsFailure } from '../analytics/logFsFailure';
import { LaunchDarkly } from './launchDarkly';
import { type FlagEntry, LaunchDarklyBool } from './launchDarklyBool';

/** Reads the flag on mount, and again if the flags come late. Undefined until it is known, which screens treat as off. */
export function useBoolFlag(entry: FlagEntry): boolean | undefined {
  const [value, setValue] = useState<boolean>();
  // Depends on the identity of `entry`. An object created during the render would start a new read
  // after every drawing, so pass the constants of `LaunchDarklyBool`.
  useEffect(() => {
    // A failed read is logged and leaves the value as it was, which is `undefined` if nothing was
    // read before.
    const read = () =>
      void LaunchDarkly.fetchBoolFlag(entry).then(
        setValue,
        logFsFailure(`The flag ${entry.flagKey} was not read`),
      );
    read();
    // React calls the returned function on unmount or when the entry changes, which ends the
    // subscription.
    return LaunchDarkly.onStarted(read);
  }, [entry]);
  return value;
}

/** The flag under a name of its own, and whether it is known yet. Until then it is off. */
export function useFlagAccess<Name extends string>(name: Name, entry: FlagEntry) {
  const value = useBoolFlag(entry);
  // The cast is needed because TypeScript widens a computed key to `string`. `ready` comes last
  // and would overwrite a flag of that name. It turns true with the first answer, even if that is
  // only a default, and the value may still change afterwards.
  return { [name]: value ?? false, ready: value !== undefined } as Record<Name | 'ready', boolean>;
}

/**
 * `undefined` and `false` both count as off in a plain condition. Compare with `undefined` where a
 * screen has to wait.
 */
export function useApplePushProvisionFlag() {
  return useBoolFlag(LaunchDarklyBool.ApplePushProvision);
}

export function useGooglePushProvisioningFlag() {
  return useBoolFlag(LaunchDarklyBool.AndroidPushProvision);
}

export function useSkipSecuredCreditCheckScreenFlag() {
  return useBoolFlag(LaunchDarklyBool.SkipSecuredCreditCheckScreen);
}

export function useDepositAccountFlag() {
  return useBoolFlag(LaunchDarklyBool.DepositAccount);
}

export function useKelmbotApplicationFlag() {
  return useBoolFlag(LaunchDarklyBool.KelmbotApplication);
}

export function useOnboardingRefactorFlag() {
  return useBoolFlag(LaunchDarklyBool.OnboardingRefactorflag);
}

export function useDepositAgreementsFlag() {
  return useBoolFlag(LaunchDarklyBool.DepositAgreements);
}

export function useAppleWalletBannerFlag() {
  return useBoolFlag(LaunchDarklyBool.AppleWalletBannerEnabled);
}

export function useFlicklaneOfferFlag() {
  return useBoolFlag(LaunchDarklyBool.FlicklaneOffer);
}

export function useWelcomeOfferFlag() {
  return useBoolFlag(LaunchDarklyBool.WelcomeOffer);
}

export function useTransoraOfferFlag() {
  return useBoolFlag(LaunchDarklyBool.TransoraOffer);
}

export function useStatementCreditsTileFlag() {
  return useBoolFlag(LaunchDarklyBool.StatementCreditsTile);
}

export function useSanityMediaCardsFlag() {
  return useBoolFlag(LaunchDarklyBool.SanityMediaCards);
}

export function useShowIndigenousStatusOnfidoFlag() {
  return useBoolFlag(LaunchDarklyBool.ShowIndigenouStatusOnfido);
}

export function useStatementBalanceFlag() {
  return useBoolFlag(LaunchDarklyBool.StatementBalance);
}

export function useRoundingTransactionFlag() {
  return useBoolFlag(LaunchDarklyBool.RoundingTransaction);
}

/**
 * Returns `debugScreenAccess` and `ready`, so a caller can hold back its decision until the flag
 * was read.
 */
export function useDebugScreenAccess() {
  return useFlagAccess('debugScreenAccess', LaunchDarklyBool.DebugScreen);
}

export function useTheEverydayAccountEFTFlag() {
  return useFlagAccess('theEverydayAccountEFT', LaunchDarklyBool.TheEverydayAccountEFT);
}

/** On by default, so no screen has to wait for the flag. */
export function useSignUpStepQuebecScreenAccess() {
  // `??` replaces only `undefined`, so a flag that was read as `false` still switches the screen
  // off.
  const value = useBoolFlag(LaunchDarklyBool.SignUpStepQuebecResidencyScreen);
  return { signUpStepQuebecScreenAccess: value ?? true, ready: true };
}

export function useProfileAddressManualAccess() {
  return useFlagAccess('profileAddressManualAccess', LaunchDarklyBool.ProfileAddressManualScreen);
}

export function useDynamicAirEnabled() {
  return useBoolFlag(LaunchDarklyBool.DynamicAirEnabled);
}
