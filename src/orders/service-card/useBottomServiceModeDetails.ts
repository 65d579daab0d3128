import { useGetUserOrdersQuery } from '@/api/main/generated/orders.hooks';
import type { OrxOrderStatus } from '@/api/main/generated/schema';
import { useOrderContext } from '@/cart/orderContext';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { logFailure } from '@/core/logging/logFailure';
import { useIsInSight } from '@/core/navigation/useIsInSight';
import { useInterval } from '@/core/utils/useInterval';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useAuthContext } from '@/identity/authContext';
import { useOffersContext } from '@/loyalty/offers/offersContext';
import { useStoreContext } from '@/restaurants/storeContext';
import { useInRestaurantRedemptionContext } from '@/scan/inRestaurantRedemptionContext';
import { selectors, useAppSelector } from '@/state/store';
import { isDeliveryFinished, isPollingForDelivery } from '../model/deliveryProgress';
import { deliveryCompleteTimeout, PICKUP_UPDATED_TIMEOUT_IN_MINUTES } from '../model/orderTimes';
import { BottomServiceVariants } from './bottomServiceTheme';
import { orderInProgress } from './orderInProgress';

/** The orders that the card looks at. */
export const BSM_GET_USER_ORDER_STATUSES: OrxOrderStatus[] = [
  'INSERT_SUCCESSFUL',
  'UPDATE_SUCCESSFUL',
  'REFUND_SUCCESSFUL',
];

const DELIVERY_POLL_MS = 10_000;

export const useCartButtonText = () => ({ cartButtonText: String(useOrderContext().numCartPreviewEntries) });

/** How many rewards and offers the cart holds. */
export function useRewardQuantity() {
  const rewards = useAppSelector(selectors.loyalty.selectAppliedLoyaltyRewardsArray);
  const offers = useAppSelector(selectors.loyalty.selectAppliedOffers);
  const { selectedOfferCartEntry } = useOffersContext();
  const timesApplied = (rewards ?? []).reduce((sum, reward) => sum + reward.timesApplied, 0);
  return timesApplied + (offers?.length ?? 0) + (selectedOfferCartEntry ? 1 : 0);
}

/** What the service-mode card shows. A caller that only has the latest order read again turns `followsDelivery` off. */
export function useBottomServiceModeDetails({ followsDelivery = true } = {}) {
  const { isAuthenticated } = useAuthContext();
  const { curbsidePickupOrderId, curbsidePickupOrderTimePlaced } = useOrderContext();
  const { noStoreSelected } = useStoreContext();
  const { inRestaurantRedemptionCart } = useInRestaurantRedemptionContext();
  const fireOrderAhead = useFlag(LaunchDarklyFlag.FIRE_ORDER_AHEAD);
  const isInSight = useIsInSight();
  const { data, refetch } = useGetUserOrdersQuery({
    variables: { limit: 1, orderStatuses: BSM_GET_USER_ORDER_STATUSES },
    skip: !isAuthenticated,
  });
  const refetchUserOrder = useStableCallback(() => {
    if (isAuthenticated) refetch().catch(logFailure('The latest order could not be read', 'warn'));
  });

  const recentOrder = data?.userOrders.orders[0];
  const isDeliveryOrderCompleted =
    recentOrder !== undefined &&
    isDeliveryFinished(recentOrder.delivery?.status) &&
    deliveryCompleteTimeout(recentOrder.updatedAt, PICKUP_UPDATED_TIMEOUT_IN_MINUTES);
  useInterval(() => {
    const isDue = followsDelivery && isInSight && isPollingForDelivery(recentOrder, isDeliveryOrderCompleted);
    if (isDue) refetchUserOrder();
  }, DELIVERY_POLL_MS);

  const inProgress = orderInProgress({
    recentOrder,
    fireOrderAhead,
    curbsidePickupOrderId,
    curbsidePickupOrderTimePlaced,
    isDeliveryOrderCompleted,
  });
  const byStore = noStoreSelected ? BottomServiceVariants.NO_STORE : BottomServiceVariants.DEFAULT;
  const atRest = inRestaurantRedemptionCart?.length ? BottomServiceVariants.IN_RESTAURANT_LOYALTY : byStore;
  return { variant: inProgress?.variant ?? atRest, inProgress, recentOrder, refetchUserOrder };
}
