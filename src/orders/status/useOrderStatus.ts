/*
 * Follows an order by polling it, and reports changes of its status. The order that was read gives
 * the verdicts of success and failure, and these decide how often it is read again, if at all. A
 * separate effect watches the two statuses and passes each change, with the state before it, to
 * handleOrderStatusChange. Out of sight the polling rests. useStoreOrderStatus stands apart: it
 * looks up a catering order by its token and doesn't poll.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useGetOrderQuery, useGetStoreOrderQuery } from '@/api/main/generated/orders.hooks';
import type { ServerOrder } from '@/cart/model/order/serverOrder';
import { getServerErrors, graphQLErrorsIncludeExtensionCode } from '@/core/errors/graphQLErrors';
import { logFailure } from '@/core/logging/logFailure';
import { useIsInSight } from '@/core/navigation/useIsInSight';
import {
  handleOrderStatusChange,
  hasFailed,
  hasSucceeded,
  isAwaitingStore,
  isBeyondTheStore,
  type StatusChange,
  type StatusLists,
} from '../model/orderStatus';

interface OrderToFollow {
  orxOrderId?: string | null;
  successStatuses: StatusLists;
  failureStatuses: StatusLists;
  orderStatusPollInterval?: number;
  /** Called when the order changes to one of the success states. Not if it was in one when it was first loaded. */
  onSuccess?: (order: ServerOrder) => void;
  /** The order is read once. */
  skip?: boolean;
}

type Previous = Pick<StatusChange, 'prevOrderStatus' | 'prevOrderDeliveryStatus'>;

/** A store may take its time to accept a catering order. */
const STORE_POLL_MS = 15_000;

/** Reads an order again and again until it has succeeded or failed, while the calling screen is in sight. */
export function useOrderStatus({
  orxOrderId,
  successStatuses,
  failureStatuses,
  orderStatusPollInterval = 1500,
  onSuccess,
  skip = false,
}: OrderToFollow) {
  const query = useGetOrderQuery({
    variables: { orxOrderId: orxOrderId ?? '' },
    skip: !orxOrderId,
    notifyOnNetworkStatusChange: false,
  });
  const { startPolling, stopPolling, refetch } = query;
  const lastRead = query.previousData?.order;
  // When a read leaves no data, the last order stays, but only if it has the id that is asked for
  // now. Without that check the former order would show after a change of id.
  const serverOrder = query.data?.order ?? (lastRead?.orxOrderId === orxOrderId ? lastRead : null) ?? null;
  const followed = serverOrder?.orxOrderId === orxOrderId ? serverOrder : null;
  const success = hasSucceeded(followed, successStatuses);
  const failure = hasFailed(followed, failureStatuses);

  const isInSight = useIsInSight();
  // An order that has been read before isn't unknown, even if a later read doesn't find it.
  const isUnknown =
    !serverOrder && graphQLErrorsIncludeExtensionCode(getServerErrors(query.error), 'RESOURCE_NOT_FOUND');
  const isSettled = success || failure || isUnknown || isBeyondTheStore(followed);
  // An order that awaits its store is polled even if its status counts as settled, since the
  // store's answer is still to come. With skip the polling rests, but the query above still reads
  // once.
  const isResting = skip || !orxOrderId || (isSettled && !isAwaitingStore(followed?.status));
  const pollInterval = isAwaitingStore(followed?.status) ? STORE_POLL_MS : orderStatusPollInterval;
  // Zero means no polling. An order at the store gives 15000, one that is under way 1500 by
  // default, and a settled one 0.
  const interval = isResting ? 0 : pollInterval;
  const wasOutOfSight = useRef(false);
  useEffect(() => {
    const mustCatchUp = wasOutOfSight.current;
    wasOutOfSight.current = !isInSight;
    if (!isInSight || interval <= 0) return;
    // Polling makes its first request after a full interval, so a return to sight reads at once.
    // At mount the ref is false, and the query's own first read is enough.
    if (mustCatchUp) refetch().catch(logFailure('The order could not be read', 'warn'));
    startPolling(interval);
    return stopPolling;
  }, [interval, isInSight, refetch, startPolling, stopPolling]);

  const orderStatus = serverOrder?.status;
  const orderDeliveryStatus = serverOrder?.delivery?.status;
  const [previous, setPrevious] = useState<Previous>();
  const { prevOrderStatus, prevOrderDeliveryStatus } = previous ?? {};
  const state = { serverOrder, orderStatus, orderDeliveryStatus, prevOrderStatus, prevOrderDeliveryStatus };
  // An effect event sees the latest verdicts and onSuccess without being a dependency. A caller
  // may therefore pass a new function at each render without setting off the effect.
  const react = useEffectEvent(() => {
    // At mount there is no previous state, so an order that is already in the cache isn't reported
    // as a change.
    if (previous) handleOrderStatusChange({ ...state, success, failure, onSuccess });
  });
  // The reaction comes before the new state is remembered, so that it still sees the old one.
  // Remembering it renders again, but the statuses are then the same and the effect doesn't
  // repeat.
  useEffect(() => {
    react();
    setPrevious({ prevOrderStatus: orderStatus, prevOrderDeliveryStatus: orderDeliveryStatus });
  }, [orderStatus, orderDeliveryStatus]);

  return { ...query, ...state, success, failure, isUnknown };
}

/** A catering order, by the signed token in its store's link. */
export function useStoreOrderStatus({ storeOrderJwt }: { storeOrderJwt?: string | null }) {
  const query = useGetStoreOrderQuery({
    variables: { storeOrderJwt: storeOrderJwt ?? '' },
    skip: !storeOrderJwt,
    fetchPolicy: 'network-only',
  });
  return { ...query, serverOrder: query.data?.cateringOrder ?? null };
}
