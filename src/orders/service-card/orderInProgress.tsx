import { DeliveryStatus, type OrderStatus, type ServiceMode } from '@/core/constants/ordering';
import type { MessageId } from '@/core/locale/messageId';
import { now } from '@/core/time/clock';
import { isCatering } from '@/restaurants/model/serviceModes';
import { Icon } from '@/universal-components';
import { getDeliveryHeading, STATUS_MESSAGES, toKnownStatus } from '../model/deliveryProgress';
import {
  PICKUP_UPDATED_TIMEOUT_IN_MINUTES,
  PRE_CURBSIDE_CONFIRM_ARRIVAL_TIMEOUT_IN_MINUTES,
  postOrderTimeout,
} from '../model/orderTimes';
import { BottomServiceVariants } from './bottomServiceTheme';

interface OrderingState {
  recentOrder?: {
    status?: OrderStatus;
    updatedAt: string;
    fireOrderIn?: number | null;
    cart: { serviceMode: ServiceMode };
    delivery?: { status: DeliveryStatus } | null;
  } | null;
  /** In seconds. */
  fireOrderAhead?: number;
  /** An order that is sent to the store only when the guest checks in there. */
  curbsidePickupOrderId?: string;
  curbsidePickupOrderTimePlaced?: string;
  isDeliveryOrderCompleted?: boolean;
  time?: Date;
}

const content = (
  headingId: MessageId,
  detailsId: MessageId,
  buttonContentTextId: MessageId,
  icon: 'location' | 'restaurant',
) => ({
  headingId,
  detailsId,
  buttonContentTextId,
  buttonContentIcon: undefined,
  icon: <Icon color="white" height="6" variant={icon} width="6" />,
  variant: BottomServiceVariants.IN_PROGRESS,
});

/** Until an hour after it was to be picked up. */
export const isArrivalAwaited = (
  {
    curbsidePickupOrderId,
    curbsidePickupOrderTimePlaced = '',
  }: Pick<OrderingState, 'curbsidePickupOrderId' | 'curbsidePickupOrderTimePlaced'>,
  time: Date,
) =>
  Boolean(curbsidePickupOrderId) &&
  Date.parse(curbsidePickupOrderTimePlaced) + PRE_CURBSIDE_CONFIRM_ARRIVAL_TIMEOUT_IN_MINUTES * 60_000 >
    time.getTime();

/**
 * What home says of the order that is under way; null without one. One that awaits the guest comes first, because the
 * servers don't list it and nothing else leads to it.
 */
export function orderInProgress({
  recentOrder,
  fireOrderAhead = 0,
  curbsidePickupOrderId,
  curbsidePickupOrderTimePlaced,
  isDeliveryOrderCompleted,
  time = now(),
}: OrderingState) {
  if (isArrivalAwaited({ curbsidePickupOrderId, curbsidePickupOrderTimePlaced }, time))
    return content('serviceModeDetailsCurbsideHeader', 'headToRestaurant', 'confirmArrival', 'restaurant');

  const isOver = !recentOrder || recentOrder.status === 'REFUND_SUCCESSFUL';
  if (isOver || isCatering(recentOrder.cart.serviceMode)) return null;

  if (recentOrder.delivery) {
    if (isDeliveryOrderCompleted) return null;
    const deliveryStatus = toKnownStatus(recentOrder.delivery.status);
    const button = deliveryStatus === DeliveryStatus.ORDER_DROPPED_OFF ? 'details' : 'track';
    return content(
      getDeliveryHeading({ deliveryStatus }),
      STATUS_MESSAGES[deliveryStatus],
      button,
      'location',
    );
  }
  const delay = recentOrder.fireOrderIn ? (recentOrder.fireOrderIn + fireOrderAhead) / 60 : 0;
  return postOrderTimeout(recentOrder.updatedAt, PICKUP_UPDATED_TIMEOUT_IN_MINUTES + delay, time)
    ? content('orderPlaced', 'yourOrderIsBeingPrepared', 'details', 'restaurant')
    : null;
}
