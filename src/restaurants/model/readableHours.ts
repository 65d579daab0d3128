import { format } from 'date-fns/format';
import { now } from '@/core/time/clock';
import { getHoursInForce } from './openingHours';
import type { OperatingHours } from './restaurant';
import { MIDNIGHT, parseMdmTimeString, TWELVE_HOUR_TIME_PARSE_FORMAT } from './timeFormats';

type TimeText = string | null | undefined;

/** Where clocks go forward today, 2:00 doesn't exist and would read 3:00. */
const DAY_WITHOUT_CLOCK_CHANGE = new Date(2001, 0, 1);

const readTime = (text: TimeText) => parseMdmTimeString(text, DAY_WITHOUT_CLOCK_CHANGE);

/** Nothing for an invalid date or a faulty pattern. */
function tryFormat(time: Date, timeFormat = TWELVE_HOUR_TIME_PARSE_FORMAT) {
  try {
    return format(time, timeFormat);
  } catch {
    return undefined;
  }
}

export function readableHour({
  timeString,
  ignoreMdmTimeParse,
  timeFormat,
}: {
  timeString: TimeText;
  ignoreMdmTimeParse?: boolean;
  timeFormat?: string;
}) {
  const time = ignoreMdmTimeParse ? new Date(timeString ?? '') : readTime(timeString);
  return tryFormat(time, timeFormat) ?? 'hours not available';
}

/** After midnight it is the end of yesterday's hours while they run. Empty on a day without a closing time. */
export const readableCloseHourToday = (
  hours: OperatingHours | null | undefined,
  timeFormat?: string,
  time = now(),
) => tryFormat(readTime(getHoursInForce(hours, time).close), timeFormat) ?? '';

interface IntervalTexts {
  fallbackMessage: string;
  open24HoursMessage?: string;
  timeFormat?: string;
}

/** Makes the formatter for the lines of a weekly timetable. */
export const readableTimeInterval =
  ({ fallbackMessage, open24HoursMessage, timeFormat }: IntervalTexts) =>
  (open: TimeText, close: TimeText) => {
    const [from, to] = [open, close].map((text) => tryFormat(readTime(text), timeFormat));
    if (!from || !to) return fallbackMessage;
    return open24HoursMessage && from === MIDNIGHT && to === MIDNIGHT
      ? open24HoursMessage
      : `${from} - ${to}`;
  };
