import { DeliveryStatus, OrderStatus, ServiceMode } from '@/core/constants/ordering';
import { now } from '@/core/time/clock';
import { formatDistanceToNow } from '@/core/time/dateTexts';
import { isDeliveryFinished } from './deliveryProgress';

export const PICKUP_UPDATED_TIMEOUT_IN_MINUTES = 10;
export const PRE_CURBSIDE_CONFIRM_ARRIVAL_TIMEOUT_IN_MINUTES = 60;

const minutesFromNow = (time: string, at = now()) =>
  Math.abs(Math.trunc((at.getTime() - Date.parse(time)) / 60_000));

/** Still within the limit. */
export const postOrderTimeout = (time: string, minutes: number, at?: Date) =>
  minutesFromNow(time, at) < minutes;
/** Beyond the limit. */
export const deliveryCompleteTimeout = (time: string, minutes: number, at?: Date) =>
  minutesFromNow(time, at) > minutes;

interface TimedOrder {
  createdAt: string;
  fireOrderIn?: number | null;
}

/** When the kitchen starts, in milliseconds. */
export const getFireTime = ({ createdAt, fireOrderIn }: TimedOrder) =>
  Date.parse(createdAt) + (fireOrderIn ?? 0) * 1000;

interface ListedOrder extends TimedOrder {
  status: OrderStatus;
  cart: { serviceMode: ServiceMode };
  delivery?: { status: DeliveryStatus } | null;
}

/** The one thing that a past order's row offers. */
export function chooseOrderAction(order: ListedOrder, time: Date) {
  const { cart, delivery, status, fireOrderIn } = order;
  if (delivery && cart.serviceMode === ServiceMode.DELIVERY && !isDeliveryFinished(delivery.status))
    return 'track';
  const canWait = cart.serviceMode === ServiceMode.TAKEOUT || cart.serviceMode === ServiceMode.CURBSIDE;
  const isWaiting = Boolean(fireOrderIn) && getFireTime(order) > time.getTime();
  return canWait && isWaiting && status === OrderStatus.INSERT_SUCCESSFUL ? 'finish' : 'reorder';
}

export interface DropoffTimes {
  arrivalTime?: string | null;
  beforeTime?: string | null;
}

const toTime = (text?: string | null) => (text ? Date.parse(text) : Number.NEGATIVE_INFINITY);

/**
 * Before a courier has the order this is the later one of the two times, to be safe. After that it is the courier's
 * time of arrival.
 */
export function calcEtaRange(
  { delivered, calculatingEta }: { delivered: string; calculatingEta: string },
  language: string,
  status?: DeliveryStatus | null,
  dropoff?: DropoffTimes | null,
) {
  if (status === DeliveryStatus.ORDER_DROPPED_OFF) return delivered;
  const [arrival, latest] = [toTime(dropoff?.arrivalTime), toTime(dropoff?.beforeTime)];
  const target = status === DeliveryStatus.ORDER_PICKED_UP || arrival > latest ? arrival : latest;
  return target >= now().getTime() ? formatDistanceToNow(new Date(target), language) : calculatingEta;
}
