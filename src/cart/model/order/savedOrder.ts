import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { now } from '@/core/time/clock';
import type { CartEntry } from '../cartEntry';
import type { DeliveryAddress } from '../deliveryAddress';

const CURBSIDE_ORDER_MINUTES = 60;

/** The part of the order that is kept on the phone. */
export interface SavedOrder {
  cartEntries?: CartEntry[];
  /** The version that the lines were built under. */
  cartVersion?: number;
  curbsidePickupOrderId?: string;
  curbsidePickupOrderTimePlaced?: string;
  curbsidePickupCartIds?: string[];
  deliveryAddress?: DeliveryAddress;
  deliveryInstructions?: string;
  orderPhoneNumber?: string;
  /** Seconds until the kitchen starts. */
  fireOrderIn?: number;
}

export const saveOrder = (order: SavedOrder) => WebLocalStorage.setItem(StorageKeys.ORDER, order);

/** A curbside pickup is forgotten an hour after the order. */
export function preloadedOrder(time = now()): SavedOrder {
  const order = WebLocalStorage.getItem<SavedOrder>(StorageKeys.ORDER);
  if (!order) return {};
  const placed = order.curbsidePickupOrderTimePlaced;
  const isOver =
    !placed || Math.trunc((time.getTime() - Date.parse(placed)) / 60_000) > CURBSIDE_ORDER_MINUTES;
  return isOver ? { ...order, curbsidePickupOrderTimePlaced: '', curbsidePickupOrderId: '' } : order;
}

export const preloadedOfferCartEntry = () =>
  WebLocalStorage.getItem<{ selectedOfferCartEntry?: CartEntry | null }>(StorageKeys.OFFER)
    ?.selectedOfferCartEntry;
