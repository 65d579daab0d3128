import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef } from 'react';
import { GetOrderDocument } from '@/api/main/generated/orders';
import type { ServerOrder } from '@/cart/model/order/serverOrder';
import { OrderStatus } from '@/core/constants/ordering';
import { logFailure } from '@/core/logging/logFailure';
import { useIsInSight } from '@/core/navigation/useIsInSight';
import { useIsWaitingForKitchen } from './usePrepareNow';

export type PickupStage = 'waiting' | 'preparing' | 'ready';

const LOOK_EVERY_MS = 15_000;

/**
 * How far the kitchen is. The page's own polling ends when the store has the order, so from then on this reads it
 * into the cache now and then, until it is ready.
 */
export function usePickupStage({ orxOrderId, status, createdAt, fireOrderIn }: ServerOrder): PickupStage {
  const client = useApolloClient();
  const isInSight = useIsInSight();
  const isWaiting = useIsWaitingForKitchen(createdAt, fireOrderIn ?? 0);
  const isReady = status === OrderStatus.UPDATE_SUCCESSFUL;
  const wasOutOfSight = useRef(false);

  useEffect(() => {
    const mustCatchUp = wasOutOfSight.current;
    wasOutOfSight.current = !isInSight;
    if (!isInSight || isReady) return;
    const look = () =>
      client
        .query({ query: GetOrderDocument, variables: { orxOrderId }, fetchPolicy: 'network-only' })
        .catch(logFailure('The order could not be read', 'warn'));
    if (mustCatchUp) void look();
    const timer = setInterval(look, LOOK_EVERY_MS);
    return () => clearInterval(timer);
  }, [client, orxOrderId, isInSight, isReady]);

  if (isReady) return 'ready';
  return isWaiting ? 'waiting' : 'preparing';
}
