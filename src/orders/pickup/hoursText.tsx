/*
 * Works out until when an order can be picked up, and puts that time into a translated sentence.
 * getHoursText hands the order's data to getLatestPickupTime, which compares the order time with
 * breakfast first and falls back to today's closing time. An empty time passes through as an empty
 * result, so no sentence is made for a store that doesn't close.
 */
import { format } from 'date-fns/format';
import type { ReactNode } from 'react';
import type { IntlShape } from 'react-intl';
import { ServiceMode } from '@/core/constants/ordering';
import { now } from '@/core/time/clock';
import { DAY_PART_SELECTIONS, findDayPart } from '@/menu/model/availability/dayParts';
import { getTodaysHoursOfOperation } from '@/restaurants/model/openingHours';
import { readableCloseHourToday } from '@/restaurants/model/readableHours';
import type { Restaurant } from '@/restaurants/model/restaurant';
import { parseMdmTimeString, TWELVE_HOUR_TIME_PARSE_FORMAT } from '@/restaurants/model/timeFormats';
import Styles from '@/ui/legacy-styles/styles';
import { Text } from '@/universal-components';

interface PickupHours {
  /** None while the connector's hours decide what is sold when. */
  dayParts: readonly { key: string; startTime?: string | null; endTime?: string | null }[];
  hours: Pick<Restaurant, 'driveThruHours' | 'diningRoomHours'>;
  orderedAt: Date;
  serviceMode: ServiceMode;
  timeFormat?: string;
}

/** The end of breakfast for an order placed during it, else today's closing time; empty where the store doesn't close. */
export function getLatestPickupTime(
  { dayParts, hours, orderedAt, serviceMode, timeFormat = TWELVE_HOUR_TIME_PARSE_FORMAT }: PickupHours,
  today = now(),
) {
  const breakfast = findDayPart(DAY_PART_SELECTIONS.BREAKFAST_KEY, dayParts);
  // Day parts have no seconds, so '05:00' is completed to '05:00:00' before parsing.
  const start = parseMdmTimeString(`${breakfast?.startTime}:00`, today);
  const end = parseMdmTimeString(`${breakfast?.endTime}:00`, today);
  // Both ends are excluded: with breakfast from 5:00 to 11:00, an order at exactly 11:00 gets the
  // closing time.
  if (orderedAt > start && orderedAt < end) return format(end, timeFormat);
  const service = serviceMode === ServiceMode.DRIVE_THRU ? hours.driveThruHours : hours.diningRoomHours;
  const { open, close } = getTodaysHoursOfOperation(service, today);
  // Equal times, such as 00:00:00 for both, mean open all day. Two undefined values would be equal
  // too and also give an empty text.
  return open === close ? '' : readableCloseHourToday(service, timeFormat, today);
}

/**
 * Renders the words inside the message's pickup tag. The key is there because formatted rich text
 * can be a list of nodes.
 */
const pickup = (words: ReactNode) => (
  <Text key="pickup" fontWeight="bold" color={Styles.color.primary}>
    {words}
  </Text>
);

export function getHoursText({ formatMessage, ...order }: PickupHours & Pick<IntlShape, 'formatMessage'>) {
  const pickupTime = getLatestPickupTime(order);
  return pickupTime && formatMessage({ id: 'pickUpBefore' }, { pickupTime, pickup });
}
