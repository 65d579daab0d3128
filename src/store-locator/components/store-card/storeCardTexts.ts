/*
 * Turns a restaurant and the state around it (locale, position, clock, service mode status) into
 * the translated texts of a store card. Each hook stands on its own and reads the contexts it
 * needs, so callers can pick just the texts they show. The hooks for distance, ordering error and
 * service modes return undefined when there is nothing to say, while the open or closed hook
 * returns a text in every case.
 */
import { useIntl } from 'react-intl';
import { ServiceMode } from '@/core/constants/ordering';
import { useLocale } from '@/core/locale/intlContext';
import type { MessageId } from '@/core/locale/messageId';
import { useNow } from '@/core/time/clock';
import { useGeolocation } from '@/restaurants/location/geolocationContext';
import { milesBetweenCoordinates, readableDistanceFromStore } from '@/restaurants/model/distance';
import {
  getServiceModeHours,
  isOpenIfNotWithinMinutesOfCloseTodayAndNot24hours,
} from '@/restaurants/model/openingHours';
import { readableCloseHourToday } from '@/restaurants/model/readableHours';
import type { Restaurant } from '@/restaurants/model/restaurant';
import { isServiceModeUsable } from '@/restaurants/model/serviceModeStatus';
import { useGetRestaurantAvailabilityFn } from '@/restaurants/queries/useGetRestaurantFn';
import { useIsMobileOrderingAvailable } from '@/restaurants/useOrderingRules';
import { useServiceModeStatus } from '@/restaurants/useServiceModeStatus';
import { useTimeFormat } from '@/restaurants/useTimeFormat';
import { getStorePosition, isAbroad } from '../../model/storePlace';

export interface RestaurantProps {
  restaurant: Restaurant;
}

const CLOSING_SOON_MINUTES = 60;

/**
 * The Record type makes a service mode without a message id a compile error, so a new mode has to
 * be named here too.
 */
export const serviceModeToIntlId: Record<ServiceMode, MessageId> = {
  CATERING_DELIVERY: 'cateringDelivery',
  CATERING_PICKUP: 'cateringPickUp',
  CURBSIDE: 'curbside',
  DELIVERY: 'delivery',
  DRIVE_THRU: 'driveThru',
  EAT_IN: 'eatIn',
  TAKEOUT: 'pickUp',
};

/**
 * The names appear in the text in this order. Neither delivery mode is listed, so a store where
 * only delivery is usable gets no text.
 */
const modesOnCard = [
  ServiceMode.DRIVE_THRU,
  ServiceMode.TAKEOUT,
  ServiceMode.EAT_IN,
  ServiceMode.CURBSIDE,
  ServiceMode.CATERING_PICKUP,
];

/**
 * A distance needs both the user's position and the store's; if either is missing, the result is
 * undefined. The early return comes after the hooks, so they run in the same order on each render.
 */
export function useDistanceText({ restaurant }: RestaurantProps) {
  const { formatMessage } = useIntl();
  const { region } = useLocale();
  const { activeCoordinates } = useGeolocation();
  const position = getStorePosition(restaurant);
  if (!activeCoordinates || !position) return undefined;
  return readableDistanceFromStore(
    milesBetweenCoordinates(activeCoordinates, position),
    region,
    formatMessage,
  );
}

/**
 * A store without mobile ordering gets its own message, whatever else holds. Otherwise three
 * conditions must hold together: the ordering rules allow it, the store is available, and its
 * tills are known or it lies abroad. If one fails, the general message is returned.
 */
export function useErrorMessage({ restaurant }: RestaurantProps) {
  const { formatMessage } = useIntl();
  const { region } = useLocale();
  const takesMobileOrders = useIsMobileOrderingAvailable(restaurant);
  const isAvailable = useGetRestaurantAvailabilityFn();
  if (!restaurant.hasMobileOrdering) return formatMessage({ id: 'mobileOrderingUnavailableAtStore' });
  // Only its own region's content system knows a store's tills.
  const hasTills = restaurant.restaurantPosData || isAbroad(restaurant, region);
  const isReady = takesMobileOrders && isAvailable(restaurant) && hasTills;
  return isReady ? undefined : formatMessage({ id: 'mobileOrderingUnavailable' });
}

export function useOpenClosedText(restaurant: Restaurant) {
  const { formatMessage } = useIntl();
  const timeFormat = useTimeFormat();
  const time = useNow();
  // The first available pickup mode decides whose hours count. With an empty list mode is
  // undefined, so hours is too, and the store reads as closed.
  const [mode] = useServiceModeStatus(restaurant).availablePickupServiceModes;
  const hours = mode && getServiceModeHours(mode, restaurant);
  if (!hours) return { isOpen: false, text: formatMessage({ id: 'closed' }) };
  // A false answer here does not mean closed: hours were found, so isOpen stays true and the text
  // names today's closing hour instead.
  const text = isOpenIfNotWithinMinutesOfCloseTodayAndNot24hours(hours, time, CLOSING_SOON_MINUTES)
    ? formatMessage({ id: 'open' })
    : formatMessage({ id: 'closesAt' }, { time: readableCloseHourToday(hours, timeFormat, time) });
  return { isOpen: true, text };
}

export function useServiceModeText({ restaurant }: RestaurantProps) {
  const { formatMessage } = useIntl();
  const { serviceModeStatus } = useServiceModeStatus(restaurant);
  const open = modesOnCard.filter((mode) => isServiceModeUsable(serviceModeStatus[mode]));
  // Joining an empty list gives an empty string, which || turns into undefined, so callers have
  // one value to test for no text.
  return open.map((mode) => formatMessage({ id: serviceModeToIntlId[mode] })).join(', ') || undefined;
}
