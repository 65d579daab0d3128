import { defaultLogger } from '@/core/logging/defaultLogger';
import { now } from '@/core/time/clock';
import type { ContentImage } from '@/ui/picture/imageAsset';
import type { LocaleText } from '../menuObject';

const WEEK_DAYS = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'] as const;
export type WeekDay = (typeof WEEK_DAYS)[number];

/** True marks a day on which the day part is off. */
export type WeekDays = Partial<Record<WeekDay, boolean | null>>;

export interface DayPart {
  key: string;
  /** "HH:mm" on the device's clock. A start after the end makes a window over midnight. */
  startTime: string;
  endTime: string;
  weekDays?: WeekDays | null;
  displayName?: LocaleText | null;
  icon?: ContentImage | null;
}

export interface ActiveDayPart {
  key: string;
  startTime: Date;
  endTime: Date;
  weekDays?: WeekDays | null;
}

type Incomplete<Record> = { [Key in keyof Record]?: Record[Key] | null };

export const isValidDayPart = <Part extends Incomplete<DayPart>>(
  dayPart: Part | null | undefined,
): dayPart is Part & DayPart => Boolean(dayPart?.key && dayPart.startTime && dayPart.endTime);

export const getWeekDay = (date: Date) => WEEK_DAYS[date.getDay()] as WeekDay;

export const isDisabledOnWeekDay = (date: Date, weekDays: WeekDays | null | undefined) =>
  weekDays?.[getWeekDay(date)] === true;

function parseTime(time: string, day: Date): Date | undefined {
  const pieces = time.split(':').map((piece) => Number.parseInt(piece, 10));
  const [hours = 0, minutes = 0] = pieces;
  if (pieces.length !== 2 || pieces.some(Number.isNaN)) return undefined;
  return new Date(day.getFullYear(), day.getMonth(), day.getDate(), hours, minutes);
}

/** That time on the moment's day; for an unreadable text the moment itself. */
export function transformDateWithTimeString(timeString: string, moment = now()): Date {
  const time = parseTime(timeString, moment);
  if (!time) defaultLogger.error({ message: 'Received invalid daypart time-string', timeString });
  return time ?? moment;
}

/** Formats "HH:mm", or gives it back when that fails. */
export function timeToString(time: string, format: (date: Date) => string): string {
  const date = parseTime(time, now());
  try {
    return date ? format(date) : time;
  } catch {
    return time;
  }
}

/** A window over midnight is yesterday's until it has ended, then today's. */
export function placeWindow(start: string, end: string, moment: Date) {
  const startTime = new Date(transformDateWithTimeString(start, moment));
  const endTime = new Date(transformDateWithTimeString(end, moment));
  if (startTime > endTime) {
    if (moment > endTime) endTime.setDate(endTime.getDate() + 1);
    else startTime.setDate(startTime.getDate() - 1);
  }
  return { startTime, endTime };
}

/** The bounds themselves are inside. */
export const isDayPartOutOfTimeInterval = ({
  currentUserTime,
  interval: { startTime, endTime },
}: {
  currentUserTime: Date;
  interval: { startTime?: Date | null; endTime?: Date | null };
}) => Boolean((startTime && currentUserTime < startTime) || (endTime && currentUserTime > endTime));

export const getActiveDayParts = (dayParts: readonly DayPart[], moment: Date): ActiveDayPart[] =>
  dayParts
    .map(({ key, startTime, endTime, weekDays }) => ({
      key,
      weekDays,
      ...placeWindow(startTime, endTime, moment),
    }))
    .filter(
      (interval) =>
        !isDayPartOutOfTimeInterval({ currentUserTime: moment, interval }) &&
        !isDisabledOnWeekDay(moment, interval.weekDays),
    );
