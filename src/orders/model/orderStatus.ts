import { orderPollFailure, orderPollSuccessful } from '@/cart/model/order/pollOutcomes';
import type { ServerOrder } from '@/cart/model/order/serverOrder';
import type { DeliveryStatus, OrderStatus } from '@/core/constants/ordering';
import type { MessageId } from '@/core/locale/messageId';
import { isDelivery } from '@/restaurants/model/serviceModes';
import {
  hasDeliveryFailed,
  isDeliveryCancelled,
  isDeliveryFinished,
  isWithCourier,
} from './deliveryProgress';

type OneOrMore<Status> = Status | readonly Status[];

export interface StatusLists {
  pos: OneOrMore<OrderStatus>;
  delivery: OneOrMore<DeliveryStatus>;
  catering?: OneOrMore<OrderStatus>;
}

export const hasSucceeded = (order: ServerOrder | null, { pos, delivery, catering = [] }: StatusLists) =>
  orderPollSuccessful({
    order,
    orderSuccessStatus: pos,
    deliverySuccessStatus: delivery,
    cateringSuccessStatus: [catering].flat(),
  });

export const hasFailed = (order: ServerOrder | null, { pos, delivery, catering = [] }: StatusLists) =>
  orderPollFailure({
    order,
    orderFailureStatus: pos,
    deliveryFailureStatus: delivery,
    cateringFailureStatus: [catering].flat(),
  });

/** Priced and not committed: the guest pays at the pickup. */
export const isAwaitingCheckIn = (status: OrderStatus) =>
  status === 'PRICE_SUCCESSFUL' || status === 'PAYMENT_REQUIRED';

/** The store has the catering order, and hasn't accepted it yet. */
export const isAwaitingStore = (status?: OrderStatus) => status === 'CATERING_PLACED';

const refundMessages: Partial<Record<OrderStatus, MessageId>> = {
  REFUND_REQUESTED: 'orderRefundRequested',
  REFUND_SUCCESSFUL: 'orderRefunded',
  REFUND_ERROR: 'orderRefundFailed',
};

interface EndedOrder {
  status: OrderStatus;
  delivery?: { status: DeliveryStatus } | null;
}

/** What the guest is told of an order that won't come or is being refunded: its state, and what becomes of the money. */
export function getOutcome({
  status,
  delivery,
}: EndedOrder): { state: MessageId; money?: MessageId } | undefined {
  const refund = refundMessages[status];
  if (refund) return { state: refund };
  if (status === 'CATERING_DECLINED' || isDeliveryCancelled(delivery?.status))
    return { state: 'cancelledOrderTitle', money: 'refundWillCome' };
  return hasDeliveryFailed(delivery?.status)
    ? { state: 'cancelledOrderTitle', money: 'refundOnRequest' }
    : undefined;
}

const REFUND_ENDS: readonly OrderStatus[] = ['REFUND_SUCCESSFUL', 'REFUND_ERROR'];

/** True if the store has nothing more to do: the refund or delivery has ended, or a courier has the order. */
export const isBeyondTheStore = (order: ServerOrder | null) =>
  REFUND_ENDS.some((status) => status === order?.status) ||
  isDeliveryFinished(order?.delivery?.status) ||
  isWithCourier(order?.delivery?.status);

export interface StatusChange {
  serverOrder: ServerOrder | null;
  orderStatus?: OrderStatus;
  orderDeliveryStatus?: DeliveryStatus;
  prevOrderStatus?: OrderStatus;
  prevOrderDeliveryStatus?: DeliveryStatus;
}

export const statusHasChanged = (change: StatusChange) =>
  change.orderStatus !== change.prevOrderStatus ||
  (isDelivery(change.serverOrder?.cart.serviceMode) &&
    change.orderDeliveryStatus !== change.prevOrderDeliveryStatus);

/** Calls `onSuccess` only. Each screen handles failures itself. */
export function handleOrderStatusChange({
  success,
  onSuccess,
  ...change
}: StatusChange & { success: boolean; failure: boolean; onSuccess?: (order: ServerOrder) => void }) {
  if (change.serverOrder && success && statusHasChanged(change)) onSuccess?.(change.serverOrder);
}
