/*
 * Turns a service mode, the selected store and the guest's address into short localized texts.
 * Tables map modes and categories to message ids, and the caller's `formatMessage` turns an id
 * into text, so nothing here holds state or knows the locale. The longest path,
 * `getAddressMessage`, settles the special states first and only then joins a lead-in and a place.
 */
import type { ServiceMode } from '@/core/constants/ordering';
import type { FormatMessage, MessageId } from '@/core/locale/messageId';
import type { Restaurant } from './restaurant';
import {
  determineServiceModeCategory,
  isCateringPickup,
  isDelivery,
  type ServiceModeCategory,
} from './serviceModes';

type MaybeMode = ServiceMode | null | undefined;
type StoreWithAddress = Pick<Restaurant, 'physicalAddress'> | null | undefined;

const categoryNames: Record<ServiceModeCategory, MessageId> = {
  CATERING: 'catering',
  DELIVERY: 'delivery',
  PICKUP: 'pickUp',
};

const modeNames: Record<ServiceMode, MessageId> = {
  DRIVE_THRU: 'driveThru',
  EAT_IN: 'dineIn',
  TAKEOUT: 'pickUp',
  CURBSIDE: 'curbside',
  DELIVERY: 'delivery',
  CATERING_DELIVERY: 'cateringDelivery',
  CATERING_PICKUP: 'cateringPickUp',
};

/**
 * CATERING_DELIVERY has no entry, so `getAddressMessage` falls back to 'orderingFrom' for it and
 * names the store's street.
 */
const wordsBeforePlace: Partial<Record<ServiceMode, MessageId>> = {
  EAT_IN: 'dineInAt',
  CATERING_PICKUP: 'cateringPickUpAt',
  CURBSIDE: 'curbsideAt',
  TAKEOUT: 'pickUpAt',
  DRIVE_THRU: 'driveThruAt',
  DELIVERY: 'deliverTo',
};

/**
 * A missing store, address or street gives '', so a text ends without a place instead of showing
 * 'undefined'.
 */
const streetOf = (store: StoreWithAddress) => store?.physicalAddress?.address1 ?? '';

/**
 * Without a mode the category is PICKUP and the text that of 'pickUp', whereas
 * `getLocalizedServiceMode` gives ''.
 */
export const getLocalizedServiceModeCategory = (mode: MaybeMode, formatMessage: FormatMessage) =>
  formatMessage({ id: categoryNames[determineServiceModeCategory(mode)] });

export function getLocalizedServiceMode(mode: MaybeMode, formatMessage: FormatMessage) {
  const id = mode && modeNames[mode];
  return id ? formatMessage({ id }) : '';
}

export const getCateringPickupMessage = (formatMessage: FormatMessage, storeAddress: string) =>
  `${formatMessage({ id: 'cateringPickUpAt' })}  ${storeAddress}`;

interface OrderPlace {
  store: StoreWithAddress;
  noStoreSelected: boolean;
  isStoreOpenAndUnavailable?: boolean;
  serviceMode: MaybeMode;
  userAddress?: string | null;
  formatMessage: FormatMessage;
  isMobile?: boolean;
}

/** How and where the guest gets this order, in one line. */
export function getAddressMessage({
  store,
  noStoreSelected,
  isStoreOpenAndUnavailable,
  serviceMode,
  userAddress,
  formatMessage,
  isMobile,
}: OrderPlace) {
  const storeAddress = streetOf(store);
  // Must come before the general check for no store, which would answer catering pickup with the
  // question how to receive the order.
  if (noStoreSelected && isCateringPickup(serviceMode))
    return formatMessage({ id: 'pickUpAtSelectALocation' });
  if (isStoreOpenAndUnavailable) return formatMessage({ id: 'yourSelectedRestaurantIs' }, { storeAddress });
  if (noStoreSelected) return formatMessage({ id: 'howWouldYouLikeToReceiveThisOrder' });
  if (isMobile && isCateringPickup(serviceMode)) return getCateringPickupMessage(formatMessage, storeAddress);

  const id = (serviceMode && wordsBeforePlace[serviceMode]) || 'orderingFrom';
  // Delivery names the guest's own address up to the first comma: '602 King Street West, Toronto'
  // gives '602 King Street West'. CATERING_DELIVERY doesn't count as delivery here and takes the
  // store's street.
  const place = isDelivery(serviceMode) ? (userAddress?.split(',')[0] ?? '') : storeAddress;
  return `${formatMessage({ id })} ${place}`;
}

export const getOrderingDisabledStoreSelectionMessage = ({
  store,
  formatMessage,
  isStoreOpenAndAvailable,
}: Pick<OrderPlace, 'store' | 'formatMessage'> & { isStoreOpenAndAvailable: boolean }) =>
  isStoreOpenAndAvailable
    ? formatMessage({ id: 'yourSelectedRestaurantIs' }, { storeAddress: streetOf(store) })
    : formatMessage({ id: 'selectRestaurantToViewOffers' });
