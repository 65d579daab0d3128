/*
 * Answers from a weekly timetable whether a store is open, how near its closing is and when it
 * opens next. The checks pick a weekday's pair of texts, place them on the date of the time asked
 * about with getDateForHours, and compare instants. A span past midnight belongs to the day on
 * which it began, so early hours are judged by yesterday's pair as well as today's.
 * getHoursInForce settles which of the two counts.
 */
import { addDays } from 'date-fns/addDays';
import { ServiceMode } from '@/core/constants/ordering';
import { now } from '@/core/time/clock';
import type { DayPrefix, OperatingHours, Restaurant } from './restaurant';
import { getDateForHours } from './timeFormats';

type Hours = OperatingHours | null | undefined;
export type Timetables = Pick<
  Restaurant,
  'curbsideHours' | 'deliveryHours' | 'diningRoomHours' | 'driveThruHours'
>;

const MINUTE_MS = 60_000;
/** From 00:00 to 23:59. */
const ALL_DAY_MINUTES = 1439;

/** By the day of the week, Sunday first. */
export const Days = ['sun', 'mon', 'tue', 'wed', 'thr', 'fri', 'sat'] as const;

/**
 * Adding 7 keeps the index from going negative: the day before Sunday is (0 - 1 + 7) % 7 = 6,
 * Saturday.
 */
const dayOf = (time: Date, daysLater = 0) => Days[(time.getDay() + daysLater + 7) % 7] as DayPrefix;
const hoursOn = (hours: Hours, day: DayPrefix) => ({
  open: hours?.[`${day}Open`],
  close: hours?.[`${day}Close`],
});

export const previousDay = (time = now()) => dayOf(time, -1);
export const nextDay = (time = now()) => dayOf(time, 1);
export const getTodaysHoursOfOperation = (hours: Hours, time = now()) => hoursOn(hours, dayOf(time));
export const nextOpenDay = (hours: Hours, time = now()) => hoursOn(hours, nextDay(time)).open;
export const nextCloseDay = (hours: Hours, time = now()) => hoursOn(hours, nextDay(time)).close;

function isStillOpenFromYesterday(hours: Hours, time: Date) {
  const { open, close } = hoursOn(hours, previousDay(time));
  const closing = getDateForHours(close, time);
  // Both of yesterday's times are placed on today's date. With 18:00-02:00 at 01:30, 02:00 comes
  // before 18:00, so the span ran past midnight, and 01:30 is still before its end.
  return closing < getDateForHours(open, time) && time < closing;
}

/**
 * Equal times mean open around the clock; the check on open keeps two missing times from meaning
 * the same.
 */
const isWithoutEnd = ({ open, close }: ReturnType<typeof hoursOn>) => Boolean(open) && open === close;

function isOpenSinceToday(hours: Hours, time: Date) {
  const { open, close } = getTodaysHoursOfOperation(hours, time);
  // Has to come before the comparison below, which no time could meet if both ends were equal.
  if (isWithoutEnd({ open, close })) return true;
  const [opening, closing] = [getDateForHours(open, time), getDateForHours(close, time)];
  const runsPastMidnight = closing < opening;
  // A span past midnight ends tomorrow, so for today its opening alone decides.
  return time > opening && (runsPastMidnight || time < closing);
}

/** The instants of opening and of closing themselves count as closed. */
export const isRestaurantOpen = (hours: Hours, time = now()): boolean =>
  isOpenSinceToday(hours, time) || isStillOpenFromYesterday(hours, time);

/** The hours that count at this time: today's, but after midnight yesterday's for as long as they run. */
export function getHoursInForce(hours: Hours, time = now()) {
  // Today's hours win where both days' spans apply. For a closed store the result is today's pair.
  const isYesterdays = !isOpenSinceToday(hours, time) && isStillOpenFromYesterday(hours, time);
  return hoursOn(hours, isYesterdays ? previousDay(time) : dayOf(time));
}

/**
 * Placed on today's date even if the store closes after the coming midnight: at 23:45 a closing at
 * 00:30 comes out as this morning's.
 */
const closingOf = (hours: Hours, time: Date) => getDateForHours(getHoursInForce(hours, time).close, time);

/**
 * Exactly the given number of minutes still counts; an end that has passed doesn't.
 */
const isInMinutesBefore = (end: Date, minutes: number, time: Date) =>
  time <= end && end.getTime() - time.getTime() <= minutes * MINUTE_MS;

export function checkIfDateIsWithinCloseTimeAndMinutes(hours: Hours, time = now(), minutes = 60) {
  if (!isRestaurantOpen(hours, time) || isWithoutEnd(getHoursInForce(hours, time))) return false;
  const closing = closingOf(hours, time);
  // Moves a closing between 00:00 and 00:59 to tomorrow. Before midnight, no later closing can be
  // within the default 60 minutes.
  const end = closing < time && closing.getHours() === 0 ? addDays(closing, 1) : closing;
  return isInMinutesBefore(end, minutes, time);
}

export const checkIfWithinOneHourOfCloseToday = (hours: Hours, time = now()) =>
  isRestaurantOpen(hours, time) && isInMinutesBefore(closingOf(hours, time), 60, time);

/**
 * True if the store is open for at least `minutes` more. A store that closes at 23:59 and opens at 00:00 never
 * closes.
 */
export function isOpenIfNotWithinMinutesOfCloseTodayAndNot24hours(hours: Hours, time = now(), minutes = 20) {
  if (!isRestaurantOpen(hours, time)) return false;
  if (isWithoutEnd(getHoursInForce(hours, time))) return true;
  const closing = closingOf(hours, time);
  // A closing that lies earlier today belongs to a span past midnight and isn't near, so it ends
  // here too.
  if (!isInMinutesBefore(closing, minutes, time)) return true;
  const opening = getDateForHours(nextOpenDay(hours, time), time);
  const minutesOf = (date: Date) => date.getHours() * 60 + date.getMinutes();
  // Just one pair gives this difference: 23:59 is minute 1439 and 00:00 is minute 0.
  return minutesOf(closing) - minutesOf(opening) === ALL_DAY_MINUTES;
}

/** The timetable that governs a service mode. */
export function getServiceModeHours(mode: ServiceMode | null | undefined, restaurant?: Timetables | null) {
  if (mode === ServiceMode.DELIVERY) return restaurant?.deliveryHours;
  if (mode === ServiceMode.CURBSIDE) return restaurant?.curbsideHours;
  if (mode === ServiceMode.DRIVE_THRU) return restaurant?.driveThruHours;
  // Other modes, catering delivery included, and a missing mode go by the dining room.
  return restaurant?.diningRoomHours;
}

export const checkServiceModeUnavailable = (
  mode: ServiceMode | null | undefined,
  restaurant: Timetables | null | undefined,
  time = now(),
) => !isRestaurantOpen(getServiceModeHours(mode, restaurant), time);

const isReadable = (text: string | null | undefined) => !Number.isNaN(getDateForHours(text).getTime());

/** A timetable is of use when at least one day has both its times. */
export const isHoursOfOperationValid = (hours: Hours) =>
  Days.some((day) => Object.values(hoursOn(hours, day)).every(isReadable));

/** The first opening after the given time, within a week. */
export function getNextOpening(hours: Hours, time: Date): Date | undefined {
  // Eight days, so that today's weekday comes round again: a store open on Thursdays from 08:00,
  // asked on Thursday at 21:00, gives next Thursday.
  return Array.from({ length: 8 }, (_, daysLater) => addDays(time, daysLater))
    .map((day) => getDateForHours(getTodaysHoursOfOperation(hours, day).open, day))
    .find((opening) => opening > time);
}
