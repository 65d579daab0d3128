/*
 * Builds the times at which an order can be prepared or delivered, each as an option with minutes,
 * seconds and labels. For pickup, a fixed list is filtered by the dining room's hours, counted
 * from the next five-minute mark. For delivery, the opening period that runs or comes next is
 * found first, and its start and length are then turned into evenly spaced slots. Each function
 * that needs the time takes it as an argument and falls back to the clock.
 */
import type { MessageId } from '@/core/locale/messageId';
import { now } from '@/core/time/clock';
import {
  getTodaysHoursOfOperation,
  isOpenIfNotWithinMinutesOfCloseTodayAndNot24hours,
} from '@/restaurants/model/openingHours';
import type { OperatingHours } from '@/restaurants/model/restaurant';
import { getDateForHours } from '@/restaurants/model/timeFormats';

export const MINUTE_IN_MS = 60_000;
export const HOUR_IN_MINUTES = 60;
export const HOUR_IN_MS = HOUR_IN_MINUTES * MINUTE_IN_MS;

const SLOT_MINUTES = 5;
/** Nothing is picked up this shortly before closing. */
const CLOSING_MINUTES = 30;

export interface PickupTimeOption<LabelId extends string = MessageId> {
  id: string;
  inMinutes: number;
  inSeconds: number;
  labelId: LabelId;
  ariaLabel: { id: MessageId };
}

const option = <LabelId extends string>(
  inMinutes: number,
  labelId: LabelId,
  ariaId: MessageId,
): PickupTimeOption<LabelId> => ({
  id: `${inMinutes}min`,
  inMinutes,
  inSeconds: inMinutes * 60,
  labelId,
  ariaLabel: { id: ariaId },
});

/**
 * The spread comes first so that the id "now" replaces the "0min" that the helper would give.
 */
export const OPTION_NOW = { ...option(0, 'now', 'prepareNowLabel'), id: 'now' };
export const OPTION_FIVE_MIN = option(5, 'fiveMin', 'prepareIn5MinLabel');
export const OPTION_TEN_MIN = option(10, 'tenMin', 'prepareIn10MinLabel');
export const OPTION_FIFTEEN_MIN = option(15, 'fifteenMin', 'prepareIn15MinLabel');
export const OPTION_TWENTY_MIN = option(20, 'twentyMin', 'prepareIn20MinLabel');
export const OPTION_THIRTY_MIN = option(30, 'thirtyMin', 'prepareIn30MinLabel');
export const OPTION_FOURTY_FIVE_MIN = option(45, 'fourtyFiveMin', 'prepareIn45MinLabel');
export const OPTION_SIXTY_MIN = option(60, 'sixtyMin', 'prepareIn60MinLabel');

export const options: readonly PickupTimeOption[] = [
  OPTION_NOW,
  OPTION_FIVE_MIN,
  OPTION_TEN_MIN,
  OPTION_FIFTEEN_MIN,
  OPTION_TWENTY_MIN,
];

/** The next five-minute mark, in epoch milliseconds. The seconds stay as they are. */
export const getNearestTimeSlot = (time = now()) =>
  time.getTime() + ((SLOT_MINUTES - (time.getMinutes() % SLOT_MINUTES)) % SLOT_MINUTES) * MINUTE_IN_MS;

/** A tie goes to the later option. */
export function deriveDefaultOptionFromValue<Option extends { inSeconds: number }>(
  value: number,
  list?: readonly Option[] | null,
) {
  const distance = ({ inSeconds }: Option) => Math.abs(inSeconds - value);
  // The length is checked because reduce without a starting value throws on an empty list. Ties
  // replace the kept option, so "later" means later in the list, which is also the longer wait
  // when the list ascends.
  return list?.length
    ? list.reduce((kept, next) => (distance(kept) < distance(next) ? kept : next))
    : undefined;
}

export function getOpenOptions(diningRoomHours: OperatingHours | null | undefined, time = now()) {
  if (!diningRoomHours) return [];
  // Taken once, so that all options are measured from the same mark and not from the clock itself.
  // At 21:12:10 the option of 10 minutes is tested as 21:25:10.
  const slot = getNearestTimeSlot(time);
  return options.filter(({ inMinutes }) =>
    isOpenIfNotWithinMinutesOfCloseTodayAndNot24hours(
      diningRoomHours,
      new Date(slot + inMinutes * MINUTE_IN_MS),
      CLOSING_MINUTES,
    ),
  );
}

interface Slots {
  /** Minutes between two options. `offset` is in minutes too. */
  timeInterval: number;
  length: number;
  offset?: number;
  startNow?: boolean;
}

export function generateOptions({
  timeInterval,
  length,
  offset = 0,
  startNow = false,
}: Slots): PickupTimeOption<string>[] {
  // Places the first slot. Without settings it is 1, so the list begins one interval from now: 15,
  // 30. An offset makes it 0, so the list begins at the offset itself: 50, 65. With startNow as
  // well it is -1, because index 0 is taken by the immediate option and index 1 must land on the
  // offset.
  const shift = 1 - Number(startNow) - Number(offset !== 0);
  return Array.from({ length }, (_, index) => {
    const minutes = (index + shift) * timeInterval + offset;
    return startNow && index === 0 ? OPTION_NOW : option(minutes, `${minutes}Min`, 'prepareInMinLabel');
  });
}

/** A close before the opening lies in the next day. */
function getOpeningPeriod(hours: OperatingHours, time: Date, daysAhead: number) {
  // The Date constructor carries a day of 0 or one past the month's end into the neighbouring
  // month.
  const day = new Date(time.getFullYear(), time.getMonth(), time.getDate() + daysAhead);
  const { open, close } = getTodaysHoursOfOperation(hours, day);
  if (!open || !close) return [];
  const period = { opening: getDateForHours(open, day), closing: getDateForHours(close, day) };
  // Hours of 06:00 to 01:00 would otherwise end before they begin. Moving the calendar day keeps
  // the closing hour on the clock even when the clocks change overnight.
  if (period.closing < period.opening) period.closing.setDate(period.closing.getDate() + 1);
  return [period];
}

interface NextSlots {
  deliveryOptions: { timeInterval: number };
  deliveryHours: OperatingHours;
  now?: Date;
  openingMinutesOffset?: number;
}

/** The slots of the opening period that runs or comes next. Those that are past have negative minutes. */
export function calculateNextAvailableOptions({
  deliveryOptions: { timeInterval },
  deliveryHours,
  now: time = now(),
  openingMinutesOffset = 45,
}: NextSlots) {
  // Yesterday comes first because find takes the first period that hasn't closed. At 00:30, with a
  // close at 01:00, that is yesterday's; at 03:00 it is over and today's is taken. A day without
  // hours adds no period.
  const period = [-1, 0, 1]
    .flatMap((days) => getOpeningPeriod(deliveryHours, time, days))
    .find(({ closing }) => time <= closing);
  if (!period) return [];
  const minutesBetween = (from: Date, to: Date) => (to.getTime() - from.getTime()) / MINUTE_IN_MS;
  // Part minutes are rounded up, so the wait is not cut short. At 05:00, with an opening at 07:00,
  // the offset is 120 + 45 = 165.
  return generateOptions({
    timeInterval,
    offset: Math.ceil(minutesBetween(time, period.opening)) + openingMinutesOffset,
    length: Math.round(minutesBetween(period.opening, period.closing) / timeInterval),
  });
}
