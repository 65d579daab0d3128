import { now } from './clock';

/** Each unit's length in milliseconds. */
export const DIFFERENCE_TIME_UNITS = {
  MILLISECONDS: 1,
  SECONDS: 1000,
  MINUTES: 60_000,
  HOURS: 3_600_000,
  DAYS: 86_400_000,
} as const;

type TimeUnit = (typeof DIFFERENCE_TIME_UNITS)[keyof typeof DIFFERENCE_TIME_UNITS];

/** The whole units from now until the date: 0 or less once it has passed. */
export const getDifferenceToNow = (unit: TimeUnit, date: Date) =>
  Math.trunc((date.getTime() - now().getTime()) / unit);
