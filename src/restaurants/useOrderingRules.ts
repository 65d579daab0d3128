import { useConfigValue } from '@/core/config/useConfigValue';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { type MobileOrderingFields, type OrderingRules, takesMobileOrders } from './model/mobileOrdering';

const NO_SETTINGS: { validMobileOrderingEnvs?: string[] } = {};

export function useOrderingRules(): OrderingRules {
  const isOrderingEnabled = useFlag(LaunchDarklyFlag.ENABLE_ORDERING) ?? true;
  const allowsAlphaBeta = Boolean(useFlag(LaunchDarklyFlag.ENABLE_ALPHA_BETA_STORE_ORDERING));
  const allowsDeliveryOutsideHours = Boolean(
    useFlag(LaunchDarklyFlag.ENABLE_DELIVERY_CHECKOUT_OUTSIDE_OPENING_HOURS),
  );
  const { validMobileOrderingEnvs } = useConfigValue({ key: 'restaurants', defaultValue: NO_SETTINGS });
  return {
    isOrderingEnabled,
    allowsAlphaBeta,
    allowsDeliveryOutsideHours,
    validMobileOrderingEnvs: validMobileOrderingEnvs ?? [],
  };
}

export const useIsMobileOrderingAvailable = (restaurant: MobileOrderingFields | null | undefined) =>
  takesMobileOrders(restaurant, useOrderingRules());
