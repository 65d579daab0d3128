import type { Delivery, DeliveryStatus, Waypoint } from '../../../src/api/main/generated/schema.ts';
import type { Order } from '../../world/orders.ts';
import type { World } from '../../world/world.ts';
import { collectPoints } from '../loyalty/collectPoints.ts';
import { type Step, stepsAfterCommit } from './lifeCycle.ts';

const halfway = ({ pickup, dropoff }: Delivery): Waypoint => ({
  latitude: (pickup.latitude + (dropoff.latitude ?? pickup.latitude)) / 2,
  longitude: (pickup.longitude + (dropoff.longitude ?? pickup.longitude)) / 2,
});

/** Where the courier is, as far as the app shows it. */
function driverAt(status: DeliveryStatus, delivery: Delivery): Waypoint | undefined {
  if (status === 'DRIVER_AT_STORE') return delivery.pickup;
  if (status === 'ORDER_PICKED_UP') return halfway(delivery);
  if (status !== 'DRIVER_AT_CUSTOMER') return undefined;
  const { latitude, longitude } = delivery.dropoff;
  return latitude && longitude ? { latitude, longitude } : undefined;
}

export function takeStep(order: Order, step: Omit<Step, 'after'>, now: Date): void {
  order.updatedAt = now.toISOString();
  if (step.status) order.status = step.status;
  if (step.deliveryStatus && order.delivery) {
    order.delivery.status = step.deliveryStatus;
    order.delivery.driver = driverAt(step.deliveryStatus, order.delivery);
  }
}

/** Lets the committed order's future begin, in place of the one that was planned. */
export function planSteps(world: World, order: Order, steps: readonly Step[]): void {
  order.callOff?.();
  const callOffs = steps.map((step) =>
    world.clock.after(step.after * 1000, () => takeStep(order, step, world.clock.now())),
  );
  order.callOff = () => {
    for (const callOff of callOffs) callOff();
  };
}

export function startOrder(world: World, order: Order, fireOrderIn: number): void {
  const ticket = String(100 + (world.orders.length % 900));
  order.cart.ticketNumber = ticket;
  order.orderNumberFormatted = `K-${ticket}`;
  order.fireOrderIn = fireOrderIn;
  collectPoints(world, order);
  planSteps(world, order, stepsAfterCommit(order.cart.serviceMode, fireOrderIn));
}
