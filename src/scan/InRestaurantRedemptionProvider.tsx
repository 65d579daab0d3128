import { useApolloClient } from '@apollo/client/react';
import type { PropsWithChildren } from 'react';
import { useSetResetCartTimeout } from '@/cart/accessors/useSetResetCartTimeout';
import { isWebPlatform } from '@/core/config/environment';
import type { ServiceMode } from '@/core/constants/ordering';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { logFailure } from '@/core/logging/logFailure';
import { StorageKeys } from '@/core/storage/storageKeys';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useAuthContext } from '@/identity/authContext';
import { useIsLoyaltyEnabled } from '@/loyalty/useIsLoyaltyEnabled';
import type { Restaurant } from '@/restaurants/model/restaurant';
import { actions, useAppDispatch } from '@/state/store';
import { useEvaluateLoyaltyAtRestaurant } from './in-restaurant/useEvaluateLoyaltyAtRestaurant';
import { useInRestaurantCart } from './in-restaurant/useInRestaurantCart';
import { useShortCode } from './in-restaurant/useShortCode';
import {
  InRestaurantRedemptionContext,
  useEnableRedeemInRestaurantForUnauthenticatedExperiment,
} from './inRestaurantRedemptionContext';
import type { EntryDetails, InRestaurantCartEntry } from './model/inRestaurantCart';
import { getAppliedOffersFromInRestaurantCart } from './model/orderLineItems';
import { isRedemptionOnCurrentDevice, isServiceModeValid } from './model/shortCode';

/** Has the points read again, and whatever else a list has used up. */
function useRefreshLoyalty() {
  const client = useApolloClient();
  const dispatch = useAppDispatch();
  return (cart: readonly InRestaurantCartEntry[]) => {
    dispatch(actions.loyalty.setShouldRefetchRewards(true));
    if (getAppliedOffersFromInRestaurantCart(cart).length > 0)
      dispatch(actions.loyalty.setShouldRefetchOffers(true));
    client
      .refetchQueries({ include: ['GetLoyaltyCardDetails'] })
      .catch(logFailure('The loyalty card could not be read again'));
  };
}

/** Publishes what the guest is about to redeem at the counter. Stands inside the loyalty context. */
export function InRestaurantRedemptionProvider({ children }: PropsWithChildren) {
  const { isAuthenticated } = useAuthContext();
  const isOpenToVisitors = useEnableRedeemInRestaurantForUnauthenticatedExperiment();
  const isEnabled =
    useIsLoyaltyEnabled() &&
    (isAuthenticated || isOpenToVisitors) &&
    isRedemptionOnCurrentDevice({ isMobile: !isWebPlatform() });
  const hasOffers = useFlag(LaunchDarklyFlag.ENABLE_OFFERS) === true;
  const { evaluateLoyaltyAtRestaurant } = useEvaluateLoyaltyAtRestaurant();
  const refreshLoyalty = useRefreshLoyalty();
  const list = useInRestaurantCart();
  const { shortCode, shortCodeState, requestShortCode, resetShortCode } = useShortCode({
    onClaimed() {
      refreshLoyalty(list.inRestaurantCart);
      list.resetInRestaurantCart();
    },
  });

  const reset = useStableCallback(() => {
    list.resetInRestaurantCart();
    resetShortCode();
  });
  useSetResetCartTimeout({
    storageKey: StorageKeys.IN_RESTAURANT_CART_LAST_UPDATE,
    cart: list.inRestaurantCart,
    resetCartCallback: reset,
  });

  const value = {
    inRestaurantRedemptionCart: list.inRestaurantCart,
    addInRestaurantRedemptionEntry: useStableCallback((details: EntryDetails) => {
      const entry = list.addInRestaurantCartEntry(details);
      if (entry) resetShortCode();
      return entry;
    }),
    removeInRestaurantRedemptionEntry: useStableCallback((entry: InRestaurantCartEntry) => {
      list.removeInRestaurantCartEntry(entry);
      resetShortCode();
    }),
    updateInRestaurantRedemptionEntryQuantity: useStableCallback(
      (entry: InRestaurantCartEntry, quantity: number) => {
        list.updateInRestaurantCartEntryQuantity(entry, quantity);
        resetShortCode();
      },
    ),
    resetInRestaurantRedemption: reset,
    shortCode,
    shortCodeState,
    requestShortCode: useStableCallback((restaurantId?: string | null) =>
      requestShortCode(list.inRestaurantCart, restaurantId),
    ),
    resetShortCode,
    inRestaurantRedemptionEnabled: isEnabled,
    enableOfferRedemption: isEnabled && hasOffers,
    enableRewardRedemption: isEnabled,
    isInRestaurantRedemptionEnabledAtStore: useStableCallback(
      async (store: Restaurant, serviceMode?: ServiceMode | null) =>
        isServiceModeValid({ serviceMode }) && evaluateLoyaltyAtRestaurant(store, serviceMode),
    ),
  };
  return <InRestaurantRedemptionContext value={value}>{children}</InRestaurantRedemptionContext>;
}
