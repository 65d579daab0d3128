import { useEffect } from 'react';
import { useGetUserOrdersQuery } from '@/api/main/generated/orders.hooks';
import { useFlag } from '@/core/flags/flagContext';
import { LaunchDarklyFlag } from '@/core/flags/launchDarklyFlag';
import { useIsInSight, useOnReturnToSight } from '@/core/navigation/useIsInSight';
import { useNow } from '@/core/time/clock';
import noop from '@/core/utils/noop';
import { useAuthContext } from '@/identity/authContext';
import { getTileKind } from '../model/orderTile';
import { DeliveryTile, PickupTile } from './orderTiles';

const POLL_MS = 10_000;

/** The tile of the order that is under way, or nothing. It asks the server only while the screen is in sight. */
export function useOrderStatusTile() {
  const { isAuthenticated } = useAuthContext();
  const fireOrderAhead = useFlag(LaunchDarklyFlag.FIRE_ORDER_AHEAD) ?? 0;
  const isInSight = useIsInSight();
  const time = useNow();
  const { data, refetch, startPolling, stopPolling } = useGetUserOrdersQuery({
    variables: { limit: 1, orderStatuses: ['INSERT_SUCCESSFUL', 'UPDATE_SUCCESSFUL', 'REFUND_SUCCESSFUL'] },
    skip: !isAuthenticated,
  });
  const order = isAuthenticated ? data?.userOrders.orders[0] : undefined;
  const kind = getTileKind(order, fireOrderAhead, time);

  // After a failure the tile keeps its last state.
  useOnReturnToSight(() => isAuthenticated && refetch().catch(noop));

  const isPolling = kind === 'delivery' && isInSight;
  useEffect(() => {
    if (!isPolling) return;
    startPolling(POLL_MS);
    return stopPolling;
  }, [isPolling, startPolling, stopPolling]);

  if (!order || !kind) return undefined;
  const Tile = kind === 'delivery' ? DeliveryTile : PickupTile;
  return <Tile key={order.orxOrderId} order={order} />;
}
