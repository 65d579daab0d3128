import { now } from './clock';

const MINUTE_MS = 60_000;
const DAY_MS = 24 * 60 * MINUTE_MS;

const pad = (value: number, length = 2) => String(value).padStart(length, '0');

const inWords = (options: Intl.DateTimeFormatOptions) => (date: Date, language: string) =>
  new Intl.DateTimeFormat(language, options).format(date);

function offsetOf(date: Date) {
  const minutes = -date.getTimezoneOffset();
  if (minutes === 0) return 'Z';
  return `${minutes > 0 ? '+' : '-'}${pad(Math.floor(Math.abs(minutes) / 60))}:${pad(Math.abs(minutes) % 60)}`;
}

const fields: Partial<Record<string, (date: Date, language: string) => string>> = {
  yyyy: (date) => pad(date.getFullYear(), 4),
  MMMM: inWords({ month: 'long' }),
  MM: (date) => pad(date.getMonth() + 1),
  dd: (date) => pad(date.getDate()),
  d: (date) => String(date.getDate()),
  EEEE: inWords({ weekday: 'long' }),
  HH: (date) => pad(date.getHours()),
  mm: (date) => pad(date.getMinutes()),
  ss: (date) => pad(date.getSeconds()),
  SSS: (date) => pad(date.getMilliseconds(), 3),
  XXX: offsetOf,
};

/** Writes a date in local time by a Unicode pattern. It knows the letters of `fields`, and text in single quotes. */
export const format = (date: Date, pattern: string, language = 'en') =>
  pattern.replace(/'([^']*)'|([a-zA-Z])\2*/g, (letters, quoted: string | undefined) => {
    const write = fields[letters];
    if (quoted === undefined && !write) throw new Error(`Unknown date pattern "${letters}"`);
    return quoted ?? write?.(date, language) ?? '';
  });

/** "7:00 a.m." or "7 h 00", which a line never breaks. */
export const formatTimeOfDay = (date: Date, locale: string, options?: Intl.DateTimeFormatOptions) =>
  inWords({ hour: 'numeric', minute: '2-digit', ...options })(date, locale)
    .replace(/^0(?=\d)/, '')
    .replace(/\s/g, '\u00a0');

// Phones have no `Intl.RelativeTimeFormat`.
const english = { days: ['yesterday', 'today', 'tomorrow'], at: 'at', units: ['minute', 'hour', 'day'] };
const french = { days: ['hier', 'aujourd’hui', 'demain'], at: 'à', units: ['minute', 'heure', 'jour'] };
const wordsOf = (language: string) => (language === 'fr' ? french : english);

const dayNumber = (date: Date) => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / DAY_MS;

/** "tomorrow at 3:00 PM", with the weekday within the next week and the date beyond it. */
export function formatRelative(date: Date, base: Date, language = 'en') {
  const { days, at } = wordsOf(language);
  const distance = dayNumber(date) - dayNumber(base);
  const isThisWeek = distance > 0 && distance < 7;
  const day =
    days[distance + 1] ??
    inWords(isThisWeek ? { weekday: 'long' } : { month: 'long', day: 'numeric' })(date, language);
  return `${day} ${at} ${inWords({ hour: 'numeric', minute: '2-digit' })(date, language)}`;
}

/** "5 minutes", "3 hours" or "2 days", whichever side of now the date lies on. */
export function formatDistanceToNow(date: Date, language = 'en') {
  const distance = Math.abs(date.getTime() - now().getTime());
  const lengths = [MINUTE_MS, 60 * MINUTE_MS, DAY_MS];
  const unit = Math.max(
    lengths.findLastIndex((length) => distance >= length),
    0,
  );
  const count = Math.max(Math.round(distance / lengths[unit]), 1);
  return `${count} ${wordsOf(language).units[unit]}${count > 1 ? 's' : ''}`;
}
