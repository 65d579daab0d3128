/*
 * Gives one reason why a menu object can or can't be ordered, by asking a fixed series of
 * questions in which the first that applies decides. Time of day comes before the store's prices,
 * so an object outside its hours is reported as such even when no store is selected.
 */
import { ItemAvailabilityStatus, isCombo, isPicker } from '../menuObject';
import type { Prices, Sellable, Vendor } from '../pricing/vendorConfig';
import { findDawnStackDayPart, isAvailableForActiveDayParts, isDawnStackObject } from './dayParts';
import { comboIsAvailable, itemIsAvailable } from './posAvailability';
import type { Listed } from './storeMenu';

export interface AvailabilityQuestion {
  data: (Sellable & Listed) | null | undefined;
  activeDayParts?: readonly { key: string }[];
  isExtra?: boolean | null;
  prices: Prices;
  vendor: Vendor;
  showDawnStack?: boolean;
  /** Needed when the connector's hours decide. */
  getAvailableItems?: (question: { menuData: Listed }) => boolean;
  enableMenuDayPartViaConnector?: boolean;
}

function isOutOfDayPart(question: AvailabilityQuestion) {
  const { data, activeDayParts = [] } = question;
  // Only a plain false counts, so without a lookup nothing is outside its hours.
  if (question.enableMenuDayPartViaConnector)
    return question.getAvailableItems?.({ menuData: data }) === false;
  // Hidden even during its own day part unless the caller asks for it.
  if (findDawnStackDayPart(activeDayParts) && isDawnStackObject(data) && !question.showDawnStack) return true;
  return activeDayParts.length > 0 && !isAvailableForActiveDayParts(activeDayParts, data);
}

function isSold({ data, vendor, prices }: AvailabilityQuestion) {
  if (isCombo(data)) return comboIsAvailable(data, vendor, prices);
  // A picker needs just one choice here; the codes of its choices are not checked.
  return isPicker(data) ? Boolean(data.options?.length) : itemIsAvailable(data, vendor, prices);
}

export function getAvailabilityStatus(question: AvailabilityQuestion): ItemAvailabilityStatus {
  const { data, isExtra, prices, vendor, enableMenuDayPartViaConnector } = question;
  if (!data) return ItemAvailabilityStatus.OUT_OF_MENU;
  if (isExtra) return ItemAvailabilityStatus.CART_EXTRA;
  if (isOutOfDayPart(question)) return ItemAvailabilityStatus.OUT_OF_DAYPART;
  // Missing prices are acceptable when the connector's hours decide, but a vendor is needed either
  // way.
  if (!vendor || !(prices || enableMenuDayPartViaConnector)) return ItemAvailabilityStatus.STORE_NOT_SELECTED;
  return isSold(question) ? ItemAvailabilityStatus.AVAILABLE : ItemAvailabilityStatus.UNAVAILABLE;
}
