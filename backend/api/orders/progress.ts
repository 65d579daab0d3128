import { randomUUID } from 'node:crypto';
import type { DeliveryStatus, Waypoint } from '../../../src/api/main/generated/schema.ts';
import { findGuest } from '../../world/guests.ts';
import type { Order } from '../../world/orders.ts';
import type { World } from '../../world/world.ts';
import { earnRoll } from '../lift-the-lid/rolls.ts';
import { collectPoints } from '../loyalty/collectPoints.ts';
import {
  DELIVERY_SECONDS,
  isFailure,
  RIDE_TO_GUEST,
  RIDE_TO_STORE,
  type Step,
  stepsAfterCommit,
} from './lifeCycle.ts';

const COURIER = { name: 'Sam', phoneNumber: '+14165550177' };

/** The point that far along the straight way, which ends at 1. */
function along(from: Waypoint, to: Waypoint, share: number): Waypoint {
  const between = (start: number, end: number) => start + (end - start) * Math.min(share, 1);
  return { latitude: between(from.latitude, to.latitude), longitude: between(from.longitude, to.longitude) };
}

/** Where the courier is: on the way to the store, there, on the way to the guest, or at their door. */
export function courierPosition({ delivery, updatedAt }: Order, now: Date): Waypoint | undefined {
  if (!delivery) return undefined;
  const { pickup, dropoff, status } = delivery;
  const door = {
    latitude: dropoff.latitude ?? pickup.latitude,
    longitude: dropoff.longitude ?? pickup.longitude,
  };
  const start = { latitude: pickup.latitude + 0.004, longitude: pickup.longitude - 0.005 };
  const seconds = (now.getTime() - Date.parse(updatedAt)) / 1000;
  const positions: Partial<Record<DeliveryStatus, Waypoint>> = {
    DRIVER_ASSIGNED: start,
    DRIVER_STARTING: along(start, pickup, seconds / RIDE_TO_STORE),
    DRIVER_AT_STORE: pickup,
    ORDER_PICKED_UP: along(pickup, door, seconds / RIDE_TO_GUEST),
    DRIVER_AT_CUSTOMER: door,
  };
  return positions[status];
}

export function takeStep(order: Order, step: Omit<Step, 'after'>, now: Date): void {
  order.updatedAt = now.toISOString();
  if (step.status) order.status = step.status;
  if (step.deliveryStatus && order.delivery) {
    order.delivery.status = step.deliveryStatus;
    order.delivery.driver = courierPosition(order, now);
    if (step.deliveryStatus === 'DRIVER_ASSIGNED') order.delivery.courier = COURIER;
  }
}

/** What the guest has paid for an order that fails comes back by itself, once. */
function giveBack(world: World, order: Order): void {
  const { wallet } = findGuest(world, order.guestId) ?? {};
  const kelmCard = wallet?.kelmCards.find(({ id }) => id === order.kelmCardId);
  if (kelmCard) kelmCard.balance += order.cart.totalCents;
  order.giveBackPoints?.();
  order.kelmCardId = undefined;
  order.giveBackPoints = undefined;
}

/** Lets the committed order's future begin, in place of the one that was planned. */
export function planSteps(world: World, order: Order, steps: readonly Step[]): void {
  order.callOff?.();
  const callOffs = steps.map((step) =>
    world.clock.after(step.after * 1000, () => {
      takeStep(order, step, world.clock.now());
      if (isFailure(step)) giveBack(world, order);
    }),
  );
  order.callOff = () => {
    for (const callOff of callOffs) callOff();
  };
}

/** How the order reaches the guest: by a courier, against a code at the counter, or against a PIN at the car. */
function arrangeHandover(order: Order, ticket: string, fireOrderIn: number): void {
  const { delivery, cart } = order;
  if (delivery) {
    const after = (seconds: number) =>
      new Date(Date.parse(order.createdAt) + (fireOrderIn + seconds) * 1000).toISOString();
    delivery.tracking = { orderUuid: randomUUID(), shareUuid: randomUUID() };
    delivery.dropoff.arrivalTime = after(DELIVERY_SECONDS);
    delivery.dropoff.beforeTime = after(DELIVERY_SECONDS + 10 * 60);
  } else if (cart.serviceMode === 'CURBSIDE') {
    order.fulfillmentDetails = { pickupPin: String(1000 + ((Number(ticket) * 73) % 9000)) };
  } else if (cart.serviceMode === 'TAKEOUT' || cart.serviceMode === 'EAT_IN') {
    order.fulfillmentDetails = { pickupQrCode: order.orxOrderId };
  }
}

export function startOrder(world: World, order: Order, fireOrderIn: number): void {
  const ticket = String(100 + (world.orders.length % 900));
  order.cart.ticketNumber = ticket;
  order.orderNumberFormatted = `K-${ticket}`;
  order.fireOrderIn = fireOrderIn;
  arrangeHandover(order, ticket, fireOrderIn);
  collectPoints(world, order);
  earnRoll(world, order);
  planSteps(world, order, stepsAfterCommit(order.cart.serviceMode, fireOrderIn));
}
