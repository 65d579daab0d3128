import type { PropsWithChildren } from 'react';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useAuthContext } from '@/identity/authContext';
import { useIsLoyaltyEnabled } from '@/loyalty/useIsLoyaltyEnabled';
import { useEvaluateLoyaltyAtRestaurant } from './in-restaurant/useEvaluateLoyaltyAtRestaurant';
import { useInRestaurantCart } from './in-restaurant/useInRestaurantCart';
import {
  InRestaurantRedemptionContext,
  useEnableRedeemInRestaurantForUnauthenticatedExperiment,
} from './inRestaurantRedemptionContext';

/** Publishes what the guest is about to redeem at the counter. Stands inside the loyalty context. */
export function InRestaurantRedemptionProvider({ children }: PropsWithChildren) {
  const { isAuthenticated } = useAuthContext();
  const isOpenToVisitors = useEnableRedeemInRestaurantForUnauthenticatedExperiment();
  const isEnabled = useIsLoyaltyEnabled() && (isAuthenticated || isOpenToVisitors);
  const hasOffers = useFlag(LaunchDarklyFlag.ENABLE_OFFERS) === true;
  const { inRestaurantCart, addInRestaurantCartEntry, resetInRestaurantCart } = useInRestaurantCart();
  const { evaluateLoyaltyAtRestaurant } = useEvaluateLoyaltyAtRestaurant();

  const value = {
    inRestaurantRedemptionCart: inRestaurantCart,
    addInRestaurantRedemptionEntry: useStableCallback(addInRestaurantCartEntry),
    resetInRestaurantRedemption: resetInRestaurantCart,
    inRestaurantRedemptionEnabled: isEnabled,
    enableOfferRedemption: isEnabled && hasOffers,
    enableRewardRedemption: isEnabled,
    isInRestaurantRedemptionEnabledAtStore: useStableCallback(evaluateLoyaltyAtRestaurant),
  };
  return <InRestaurantRedemptionContext value={value}>{children}</InRestaurantRedemptionContext>;
}
