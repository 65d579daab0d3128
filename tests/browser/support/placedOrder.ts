import { randomUUID } from 'node:crypto';
import { commitOrder, priceOrder } from '../../../backend/api/orders/ordering.ts';
import { dropoff, visa } from '../../../backend/examples/town.ts';
import type { Backend } from '../../../backend/start.ts';
import { findGuestByEmail } from '../../../backend/world/guests.ts';
import { findItem } from '../../../backend/world/menuSeed.ts';
import type { ServiceMode } from '../../../src/api/main/generated/schema.ts';
import { USUAL_STORE } from './chosenStore.ts';

interface Wish {
  serviceMode?: ServiceMode;
  items?: string[];
  /** Seconds until the kitchen starts. */
  fireOrderIn?: number;
}

/** Places an order for Robin on the servers, without the app. The store has it two seconds later. */
export function placeOnServer(
  { world }: Backend,
  { serviceMode = 'TAKEOUT', items = ['latte-medium'], fireOrderIn }: Wish = {},
) {
  const robin = findGuestByEmail(world, 'robin@example.com');
  if (!robin) throw new Error('Robin has left town');
  const cartEntries = items.map((sanityId) => ({
    lineId: randomUUID(),
    sanityId,
    type: 'Item' as const,
    name: findItem(sanityId).name.en,
    quantity: 1,
  }));
  const delivery =
    serviceMode === 'DELIVERY' ? { dropoff: { ...dropoff, latitude: 43.6392, longitude: -79.4085 } } : null;
  const { orxOrderId } = priceOrder(
    world,
    robin,
    { storeId: USUAL_STORE, serviceMode, cartEntries },
    delivery,
  );
  world.clock.advance(1000);
  const input = { orxOrderId, fdAccountId: visa, fireOrderIn, skipCoolingPeriod: true };
  return commitOrder(world, robin, input, delivery && { tipCents: 200 });
}
