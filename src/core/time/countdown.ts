import type { FormatMessage } from '../locale/messageId';
import { now } from './clock';

/**
 * A time that is over gives zeros. Screen readers get the seconds in tens, so that they don't announce every second.
 */
export function getCountdownValue(milliseconds: number) {
  const total = Math.max(Math.floor(milliseconds / 1000), 0);
  const minutes = Math.floor(total / 60) % 60;
  const seconds = total % 60;
  return {
    days: Math.floor(total / 86_400),
    hours: Math.floor(total / 3600) % 24,
    minutes,
    seconds,
    screenReaderMins: minutes,
    screenReaderSec: seconds - (seconds % 10),
  };
}

/** The time left until the date, in its largest unit. */
export function countDown(date: Date, formatMessage: FormatMessage, from = now()) {
  const left = date.getTime() - from.getTime();
  if (!(left > 0)) return formatMessage({ id: 'countDownEnded' });
  const { days, hours, minutes } = getCountdownValue(left);
  if (days > 0) return formatMessage({ id: 'countDownDays' }, { count: days });
  if (hours > 0) return formatMessage({ id: 'countDownHours' }, { count: hours });
  return formatMessage({ id: 'countDownMinutes' }, { count: Math.max(minutes, 1) });
}
