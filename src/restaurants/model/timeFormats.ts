import { now } from '@/core/time/clock';

export const PARSE_FORMAT = 'yyyy-MM-dd HH:mm:ss.SSSSSSS';
export const ALT_PARSE_FORMAT = 'yyyy-MM-dd HH:mm:ss';
export const LOCALE_TIME_PARSE_FORMAT = 'HH:mm:ss';
export const TWELVE_HOUR_TIME_PARSE_FORMAT = 'h:mm aaaa';
export const DAYPART_FORMAT = 'HH:mm';
export const MIDNIGHT = '12:00 a.m.';

const FIELD = /([a-z])\1*/gi;

// Read by hand: the date library's parser is large, and the selected store's hours are read at every start.
const timeForms = [PARSE_FORMAT, ALT_PARSE_FORMAT, LOCALE_TIME_PARSE_FORMAT].map((format) => ({
  fields: format.match(FIELD) ?? [],
  pattern: new RegExp(`^${format.replace('.', '\\.').replace(FIELD, ({ length }) => `(\\d{1,${length}})`)}$`),
}));

function readFields(text: string): Partial<Record<string, number>> | undefined {
  for (const { fields, pattern } of timeForms) {
    const match = pattern.exec(text);
    if (match) return Object.fromEntries(fields.map((field, index) => [field, Number(match[index + 1])]));
  }
  return undefined;
}

/** The instant that a timetable's text denotes, or an invalid date. A time alone lies on the given day. */
export function parseMdmTimeString(text: string | null | undefined, day = now()): Date {
  const fields = readFields(text ?? '');
  const { yyyy = day.getFullYear(), MM = day.getMonth() + 1, dd = day.getDate() } = fields ?? {};
  const { HH = 0, mm = 0, ss = 0, SSSSSSS = 0 } = fields ?? {};
  const time = new Date(yyyy, MM - 1, dd, HH, mm, ss, SSSSSSS / 10_000);
  const exists = fields && mm < 60 && ss < 60 && time.getDate() === dd && time.getMonth() === MM - 1;
  return exists ? time : new Date(Number.NaN);
}

/** The text's time of day, on the given day. */
export function getDateForHours(text: string | null | undefined, day = now()): Date {
  const time = parseMdmTimeString(text, day);
  const placed = new Date(day);
  placed.setHours(time.getHours(), time.getMinutes(), time.getSeconds(), time.getMilliseconds());
  return placed;
}
