/*
 * Names the experiments and provides the context through which components ask about them.
 * `useExperiments` reads the nearest provider, or the default below when there is none.
 */
import { createContext, useContext } from 'react';
import noop from '../utils/noop';

/**
 * The texts also serve as keys in the stored variants, where `nativeNavigation` looks them up, so
 * changing one loses its stored answer.
 */
export const RunningExperiments = {
  GrowthNativeLocator: 'growth-native-locator',
  RemoveConfirmYourStore: 'growth-remove-confirm-your-store',
  SimpleHomePage: 'growth-simple-hp',
  DefaultMapView: 'growth-default-to-map-view',
  NativeNavigation: 'appcore-native-navigation',
  TwoStepSignUp: 'brand-two-step-sign-up',
  AdaptableMenuCards: 'brand-adaptable-menu-cards',
  ServiceMode: 'growth-bsm-vs-tsm',
  AutoSaveComboSlotChanges: 'brand-auto-save-comboslot-changes',
  EnableConfirmLocationDrawerAtHome: 'enable-confirm-location-drawer-at-home',
  StaticMenu: 'brand-static-menu',
  SingleAuthFlow: 'brand-single-auth-flow',
  EnableRedeemInRestaurantForUnauthenticatedExperiment: 'enable-redeem-in-restaurant-for-unauthenticated',
} as const;
/**
 * A union of the texts, so `variant` accepts 'brand-static-menu' but not 'StaticMenu'.
 */
export type RunningExperiments = (typeof RunningExperiments)[keyof typeof RunningExperiments];

interface VariantOptions {
  skipExposureLogging?: boolean;
}

export interface ExperimentsContextValue {
  /** Whether the guest is in the variant; nothing while the answer isn't known yet. */
  variant: (experiment: RunningExperiments, value: string, options?: VariantOptions) => boolean | undefined;
  /** Tells that the guest has seen what the experiment changes. */
  logExposure: (experiment: RunningExperiments) => void;
}

export const ExperimentsContext = createContext<ExperimentsContextValue>({
  // Without a provider the answer is a settled false, not the undefined that means it is still
  // unknown.
  variant: () => false,
  logExposure: noop,
});

export const useExperiments = () => useContext(ExperimentsContext);
