/*
 * Gathers what home's tile says of a guest's order. There are two sources: the latest order that
 * the servers list, which is polled during a delivery, and an order kept in the order context
 * until the guest checks in at the store. useBottomServiceModeDetails judges both by the same time
 * and passes them to orderInProgress, which gives the kept one precedence. The smaller hooks
 * supply the cart's counts and read the list again after an order has been placed.
 */
import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { GetUserOrdersDocument } from '@/api/main/generated/orders';
import { useGetOrderQuery, useGetUserOrdersQuery } from '@/api/main/generated/orders.hooks';
import type { OrxOrderStatus } from '@/api/main/generated/schema';
import { useQueryRetries } from '@/api/network/useRetries';
import { refreshQueries } from '@/api/refreshAfterMutation';
import { useOrderContext } from '@/cart/orderContext';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useIsInSight, useOnReturnToSight } from '@/core/navigation/useIsInSight';
import { useNow } from '@/core/time/clock';
import noop from '@/core/utils/noop';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useAuthContext } from '@/identity/authContext';
import { useOffersContext } from '@/loyalty/offers/offersContext';
import { selectors, useAppSelector } from '@/state/store';
import { isDeliveryFinished, isPollingForDelivery } from '../model/deliveryProgress';
import { isAwaitingCheckIn } from '../model/orderStatus';
import { deliveryCompleteTimeout, PICKUP_UPDATED_TIMEOUT_IN_MINUTES } from '../model/orderTimes';
import { isArrivalAwaited, orderInProgress } from './orderInProgress';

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
  // A reward applied twice counts as two. With one applied offer and a selected offer in the cart,
  // the result is 2 + 1 + 1 = 4.
  const timesApplied = (rewards ?? []).reduce((sum, reward) => sum + reward.timesApplied, 0);
  return timesApplied + (offers?.length ?? 0) + (selectedOfferCartEntry ? 1 : 0);
}

/**
 * The tile's query and useRefetchUserOrder share these variables, so that the refetch asks for the
 * very list that the tile shows.
 */
const latestOrder = { limit: 1, orderStatuses: BSM_GET_USER_ORDER_STATUSES };

/** Has home's tile show an order that the servers have just accepted. */
export function useRefetchUserOrder() {
  const client = useApolloClient();
  return useStableCallback(() =>
    refreshQueries(client, [{ query: GetUserOrdersDocument, variables: latestOrder }]),
  );
}

/** The order that home's tile shows. It asks the servers only while the screen is in sight. */
export function useBottomServiceModeDetails() {
  const { isAuthenticated } = useAuthContext();
  const { curbsidePickupOrderId, curbsidePickupOrderTimePlaced } = useOrderContext();
  const fireOrderAhead = useFlag(LaunchDarklyFlag.FIRE_ORDER_AHEAD);
  const isInSight = useIsInSight();
  const time = useNow();
  const query = useGetUserOrdersQuery({
    variables: latestOrder,
    skip: !isAuthenticated,
    notifyOnNetworkStatusChange: false,
  });
  const { data, refetch, startPolling, stopPolling } = query;
  // Retries are for a tile that has nothing to show yet. Once there is data, a failed read is left
  // alone.
  useQueryRetries(query, isInSight && !data);
  // After a failure the last state stays.
  useOnReturnToSight(() => isAuthenticated && refetch().catch(noop));

  // Signed out, there is no order, whatever the query still holds. An empty list gives undefined
  // as well.
  const recentOrder = isAuthenticated ? data?.userOrders.orders[0] : undefined;
  // A finished delivery isn't complete at once. It has to pass the timeout too, and until then the
  // tile can say that the order was delivered.
  const isDeliveryOrderCompleted =
    recentOrder !== undefined &&
    isDeliveryFinished(recentOrder.delivery?.status) &&
    deliveryCompleteTimeout(recentOrder.updatedAt, PICKUP_UPDATED_TIMEOUT_IN_MINUTES, time);
  const isPolling = isInSight && isPollingForDelivery(recentOrder, isDeliveryOrderCompleted);
  // The cleanup stops the polling when the screen goes out of sight, when the delivery no longer
  // needs it, and on unmount.
  useEffect(() => {
    if (!isPolling) return;
    startPolling(DELIVERY_POLL_MS);
    return stopPolling;
  }, [isPolling, startPolling, stopPolling]);

  const kept = { curbsidePickupOrderId, curbsidePickupOrderTimePlaced };
  // The kept order counts for a signed-in guest until an hour after its pickup time. After that
  // its query is skipped and the tile falls back to the latest order.
  const keptOrderId = isAuthenticated && isArrivalAwaited(kept, time) ? curbsidePickupOrderId : '';
  const keptOrder = useGetOrderQuery({ variables: { orxOrderId: keptOrderId }, skip: !keptOrderId }).data
    ?.order;
  // Until the kept order has been read it is taken to be waiting, so the tile appears without
  // delay and also when the read fails. A status that no longer awaits the check-in then drops it.
  const isAwaited = !keptOrder || isAwaitingCheckIn(keptOrder.status);
  const awaitedOrderId = isAwaited ? keptOrderId : '';
  return {
    inProgress: orderInProgress({
      recentOrder,
      fireOrderAhead,
      isDeliveryOrderCompleted,
      time,
      curbsidePickupOrderId: awaitedOrderId,
      curbsidePickupOrderTimePlaced,
    }),
    recentOrder,
    /** The order that is sent to the store once the guest checks in there. */
    awaitedOrderId,
  };
}
