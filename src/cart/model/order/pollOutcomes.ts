/*
 * Decides from a polled order whether placing it has succeeded or failed. The caller passes in the
 * status lists, for which the table here holds sets by kind of order, and both checks pass them to
 * one membership test. Catering orders are judged by their order status alone, while deliveries
 * bring in the delivery's status too. Both checks give false for a missing order or a status in
 * neither list, which means that polling has no verdict yet.
 */
import { DeliveryStatus, OrderStatus, type ServiceMode } from '@/core/constants/ordering';
import { isCatering, isDelivery } from '@/restaurants/model/serviceModes';

export const OrderSuccessFailureStatuses = {
  success: {
    catering: [OrderStatus.CATERING_PLACED, OrderStatus.CATERING_SUCCESSFUL],
    delivery: [DeliveryStatus.ORDER_CREATED, DeliveryStatus.DRIVER_ASSIGNED, DeliveryStatus.DRIVER_STARTING],
    pos: [OrderStatus.INSERT_SUCCESSFUL, OrderStatus.UPDATE_SUCCESSFUL],
  },
  inProgress: {
    pos: [
      OrderStatus.PRICE_REQUESTED,
      OrderStatus.PAYMENT_REQUESTED,
      OrderStatus.INSERT_REQUESTED,
      OrderStatus.UPDATE_REQUESTED,
      OrderStatus.PAYMENT_SUCCESSFUL,
    ],
  },
  failures: {
    catering: [OrderStatus.CATERING_DECLINED, OrderStatus.CATERING_ERROR],
    delivery: [DeliveryStatus.QUOTE_ERROR, DeliveryStatus.ORDER_ERROR, DeliveryStatus.ORDER_TIMEOUT],
    pos: [OrderStatus.INSERT_ERROR, OrderStatus.PAYMENT_ERROR, OrderStatus.VALIDATION_ERROR],
  },
};

interface PolledOrder {
  status?: OrderStatus | null;
  cart?: { serviceMode?: ServiceMode | null } | null;
  delivery?: { status?: DeliveryStatus | null } | null;
}

type OneOrMore<Status> = Status | readonly Status[];

/**
 * Wrapping and flattening lets a single status and a list take the same path. A null or empty
 * status matches nothing, and so does a list left out, as the optional catering lists may be.
 */
const isAmong = (status: string | null | undefined, statuses: OneOrMore<string> = []) =>
  Boolean(status && [statuses].flat().includes(status));

/** A delivery has gone well only when both the order and its delivery have. */
export function orderPollSuccessful(poll: {
  order?: PolledOrder | null;
  orderSuccessStatus: OneOrMore<OrderStatus>;
  cateringSuccessStatus?: readonly OrderStatus[];
  deliverySuccessStatus: OneOrMore<DeliveryStatus>;
}) {
  const { status, cart, delivery } = poll.order ?? {};
  if (isCatering(cart?.serviceMode)) return isAmong(status, poll.cateringSuccessStatus);
  if (!isAmong(status, poll.orderSuccessStatus)) return false;
  return !isDelivery(cart?.serviceMode) || isAmong(delivery?.status, poll.deliverySuccessStatus);
}

/** A delivery has failed as soon as either has. */
export function orderPollFailure(poll: {
  order?: PolledOrder | null;
  orderFailureStatus: OneOrMore<OrderStatus>;
  cateringFailureStatus?: readonly OrderStatus[];
  deliveryFailureStatus: OneOrMore<DeliveryStatus>;
}) {
  const { status, cart, delivery } = poll.order ?? {};
  if (isCatering(cart?.serviceMode)) return isAmong(status, poll.cateringFailureStatus);
  // Checked before the delivery, so PAYMENT_ERROR fails a delivery order that has no delivery
  // status yet. INSERT_SUCCESSFUL with QUOTE_ERROR passes this line and fails on the next.
  if (isAmong(status, poll.orderFailureStatus)) return true;
  return isDelivery(cart?.serviceMode) && isAmong(delivery?.status, poll.deliveryFailureStatus);
}
