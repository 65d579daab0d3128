import { format } from 'date-fns/format';
import { now } from '@/core/time/clock';
import { getHoursInForce } from './openingHours';
import type { OperatingHours } from './restaurant';
import { MIDNIGHT, parseMdmTimeString, TWELVE_HOUR_TIME_PARSE_FORMAT } from './timeFormats';

type TimeText = string | null | undefined;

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
  const time = ignoreMdmTimeParse ? new Date(timeString ?? '') : parseMdmTimeString(timeString);
  return tryFormat(time, timeFormat) ?? 'hours not available';
}

/** After midnight it is the end of yesterday's hours while they run. Empty on a day without a closing time. */
export const readableCloseHourToday = (
  hours: OperatingHours | null | undefined,
  timeFormat?: string,
  time = now(),
) => tryFormat(parseMdmTimeString(getHoursInForce(hours, time).close), timeFormat) ?? '';

interface IntervalTexts {
  fallbackMessage: string;
  open24HoursMessage?: string;
  timeFormat?: string;
}

/** Makes the formatter for the lines of a weekly timetable. */
export const readableTimeInterval =
  ({ fallbackMessage, open24HoursMessage, timeFormat }: IntervalTexts) =>
  (open: TimeText, close: TimeText) => {
    const [from, to] = [open, close].map((text) => tryFormat(parseMdmTimeString(text), timeFormat));
    if (!from || !to) return fallbackMessage;
    return open24HoursMessage && from === MIDNIGHT && to === MIDNIGHT
      ? open24HoursMessage
      : `${from} - ${to}`;
  };
