/*
 * Answers where the courier of one delivery is. The handler turns away a request without an
 * authorization header, finds the order by both ids from the query, and asks courierPosition for
 * its place at the world clock's present time.
 */
import { courierPosition } from '../api/orders/progress.ts';
import { json, type Route } from '../servers/httpServer.ts';
import type { World } from '../world/world.ts';

/** The courier company: whoever knows both ids of a delivery may ask where its courier is. */
export const courierTrackingRoutes = (world: World): Route[] => [
  {
    path: '/couriers/v1/position',
    handle(request) {
      if (!request.headers.get('authorization')) return json({ message: 'No key' }, 401);
      const query = new URL(request.url).searchParams;
      const order = world.orders.find(
        ({ delivery }) =>
          delivery?.tracking?.orderUuid === query.get('order_uuid') &&
          delivery.tracking.shareUuid === query.get('share_uuid'),
      );
      if (!order) return json({ message: 'No such delivery' }, 404);
      const position = courierPosition(order, world.clock.now());
      // Without a position both fields are undefined, which JSON can't carry, so the answer has
      // neither.
      return json({ lat: position?.latitude, lng: position?.longitude });
    },
  },
];
