/*
 * Picks the tile from what useBottomServiceModeDetails reports: an awaited order goes before a
 * recent one, and without inProgress there is no tile for either.
 */
import { useBottomServiceModeDetails } from '@/orders/service-card/useBottomServiceModeDetails';
import { AwaitedTile, DeliveryTile, PickupTile } from './orderTiles';

/** The tile of the order that is under way, or nothing. */
export function useOrderStatusTile() {
  const { inProgress, recentOrder, awaitedOrderId } = useBottomServiceModeDetails();
  if (awaitedOrderId && inProgress)
    return <AwaitedTile key={awaitedOrderId} orderId={awaitedOrderId} texts={inProgress} />;
  // A recent order alone is not enough, because it may outlast the progress details that make it
  // current.
  if (!recentOrder || !inProgress) return undefined;
  const Tile = recentOrder.delivery ? DeliveryTile : PickupTile;
  return <Tile key={recentOrder.orxOrderId} order={recentOrder} />;
}
