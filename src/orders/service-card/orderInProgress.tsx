import { DeliveryStatus, type ServiceMode } from '@/core/constants/ordering';
import type { MessageId } from '@/core/locale/messageId';
import { isCatering } from '@/restaurants/model/serviceModes';
import { Icon } from '@/universal-components';
import { getDeliveryHeading, STATUS_MESSAGES } from '../model/deliveryProgress';
import {
  PICKUP_UPDATED_TIMEOUT_IN_MINUTES,
  PRE_CURBSIDE_CONFIRM_ARRIVAL_TIMEOUT_IN_MINUTES,
  postOrderTimeout,
} from '../model/orderTimes';
import { BottomServiceVariants } from './bottomServiceTheme';

interface OrderingState {
  recentOrder?: {
    updatedAt: string;
    fireOrderIn?: number | null;
    cart: { serviceMode: ServiceMode };
    delivery?: { status: DeliveryStatus } | null;
  } | null;
  /** In seconds. */
  fireOrderAhead?: number;
  curbsidePickupOrderId?: string;
  curbsidePickupOrderTimePlaced?: string;
  isDeliveryOrderCompleted?: boolean;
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

/** What the service-mode card says of an order that is under way; null without one. */
export function orderInProgress({
  recentOrder,
  fireOrderAhead = 0,
  curbsidePickupOrderId,
  curbsidePickupOrderTimePlaced = '',
  isDeliveryOrderCompleted,
}: OrderingState) {
  if (isCatering(recentOrder?.cart.serviceMode)) return null;

  if (recentOrder?.delivery && !isDeliveryOrderCompleted) {
    const deliveryStatus = recentOrder.delivery.status;
    const button = deliveryStatus === DeliveryStatus.ORDER_DROPPED_OFF ? 'details' : 'track';
    return content(
      getDeliveryHeading({ deliveryStatus }),
      STATUS_MESSAGES[deliveryStatus],
      button,
      'location',
    );
  }
  if (recentOrder && !recentOrder.delivery) {
    const delay = recentOrder.fireOrderIn ? (recentOrder.fireOrderIn + fireOrderAhead) / 60 : 0;
    if (postOrderTimeout(recentOrder.updatedAt, PICKUP_UPDATED_TIMEOUT_IN_MINUTES + delay)) {
      return content('orderPlaced', 'yourOrderIsBeingPrepared', 'details', 'restaurant');
    }
  }
  const awaitsArrival =
    curbsidePickupOrderId &&
    postOrderTimeout(curbsidePickupOrderTimePlaced, PRE_CURBSIDE_CONFIRM_ARRIVAL_TIMEOUT_IN_MINUTES);
  return awaitsArrival
    ? content('serviceModeDetailsCurbsideHeader', 'headToRestaurant', 'confirmArrival', 'restaurant')
    : null;
}
