/*
 * Turns a delivery's status into what a screen shows and does: a percentage, a message, a heading,
 * and answers on whether it failed, ended or is still worth polling. The percentages also set the
 * limits between headings, so changing a number can move a status under another heading.
 */
import { DeliveryStatus } from '@/core/constants/ordering';
import type { MessageId } from '@/core/locale/messageId';

/**
 * The Record type makes the compiler ask for an entry when a status is added. Deliveries that
 * failed or were never placed stand at 0.
 */
export const STATUS_PERCENTS: Record<DeliveryStatus, number> = {
  QUOTE_REQUESTED: 0,
  QUOTE_SUCCESSFUL: 0,
  QUOTE_UNAVAILABLE: 0,
  QUOTE_ERROR: 0,
  ORDER_ERROR: 0,
  ORDER_TIMEOUT: 0,
  ORDER_CANCELLED: 0,
  ORDER_ABANDONED: 0,
  ORDER_CREATED: 10,
  DRIVER_UNASSIGNED: 34,
  DRIVER_ASSIGNED: 34,
  DRIVER_STARTING: 45,
  DRIVER_AT_STORE: 55,
  ORDER_PICKED_UP: 67,
  DRIVER_AT_CUSTOMER: 90,
  ORDER_DROPPED_OFF: 100,
};

export const STATUS_MESSAGES: Record<DeliveryStatus, MessageId> = {
  QUOTE_REQUESTED: 'deliveryStatusSending',
  QUOTE_SUCCESSFUL: 'deliveryStatusSending',
  QUOTE_UNAVAILABLE: 'deliveryStatusFailed',
  QUOTE_ERROR: 'deliveryStatusFailed',
  ORDER_ERROR: 'deliveryStatusFailed',
  ORDER_TIMEOUT: 'deliveryStatusFailed',
  ORDER_CANCELLED: 'deliveryStatusCancelled',
  ORDER_ABANDONED: 'deliveryStatusFailed',
  ORDER_CREATED: 'deliveryStatusCreated',
  DRIVER_UNASSIGNED: 'deliveryStatusDriverUnassigned',
  DRIVER_ASSIGNED: 'deliveryStatusDriverAssigned',
  DRIVER_STARTING: 'deliveryStatusDriverStarting',
  DRIVER_AT_STORE: 'deliveryStatusDriverAtStore',
  ORDER_PICKED_UP: 'deliveryStatusPickedUp',
  DRIVER_AT_CUSTOMER: 'deliveryStatusDriverAtCustomer',
  ORDER_DROPPED_OFF: 'deliveryStatusDroppedOff',
};

/** The servers may be newer than the app. A state that it doesn't know is read as that of an order just placed. */
export const toKnownStatus = (status: DeliveryStatus): DeliveryStatus =>
  status in DeliveryStatus ? status : DeliveryStatus.ORDER_CREATED;

/**
 * Builds a check from a list of statuses. Null and undefined match nothing, so the checks answer
 * false when there is no delivery.
 */
const isAmong =
  (...statuses: DeliveryStatus[]) =>
  (status?: DeliveryStatus | null) =>
    statuses.some((each) => each === status);

/**
 * Begins with the driver at the store, before the pickup. DRIVER_STARTING doesn't count yet.
 */
export const isWithCourier = isAmong('DRIVER_AT_STORE', 'ORDER_PICKED_UP', 'DRIVER_AT_CUSTOMER');
/** The guest gets their money back. */
export const isDeliveryCancelled = isAmong('ORDER_TIMEOUT', 'ORDER_ERROR', 'ORDER_CANCELLED');
/** Nothing will arrive. */
export const hasDeliveryFailed = (status?: DeliveryStatus | null) =>
  isDeliveryCancelled(status) || isAmong('ORDER_ABANDONED', 'QUOTE_ERROR', 'QUOTE_UNAVAILABLE')(status);
/**
 * Finished covers both ends, arrival and failure, so it doesn't mean that the guest got the order.
 */
export const isDeliveryFinished = (status?: DeliveryStatus | null) =>
  status === 'ORDER_DROPPED_OFF' || hasDeliveryFailed(status);

export function getDeliveryHeading({ deliveryStatus }: { deliveryStatus: DeliveryStatus }): MessageId {
  // Expects a listed status. Any other gives undefined, fails all three comparisons and comes out
  // as 'deliveryDelivered', so pass it through `toKnownStatus` first.
  const percent = STATUS_PERCENTS[deliveryStatus];
  if (percent <= STATUS_PERCENTS.ORDER_CREATED) return 'orderPlaced';
  // The lower limit of each stage belongs to that stage: DRIVER_AT_STORE at 55 is still being
  // prepared, ORDER_PICKED_UP at 67 is already on its way, and only 100 reads as delivered.
  if (percent < STATUS_PERCENTS.ORDER_PICKED_UP) return 'deliveryOrderBeingPrepared';
  return percent < STATUS_PERCENTS.ORDER_DROPPED_OFF ? 'deliveryDriverEnroute' : 'deliveryDelivered';
}

/**
 * A missing order or a pickup gives false. `isDeliveryOrderCompleted` ends the polling whatever
 * the status says.
 */
export const isPollingForDelivery = (
  order: { delivery?: { status: DeliveryStatus } | null } | null | undefined,
  isDeliveryOrderCompleted: boolean,
) => Boolean(order?.delivery) && !isDeliveryOrderCompleted && !isDeliveryFinished(order?.delivery?.status);
