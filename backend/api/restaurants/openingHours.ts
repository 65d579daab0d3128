import type { ServiceMode } from '../../../src/api/main/generated/schema.ts';
import { type StoreSeed, WEEKDAYS, type WeeklyHours } from '../../world/stores.ts';

/** All stores lie in this zone. */
const TIME_ZONE = 'America/Toronto';
const DAY_MINUTES = 24 * 60;

const localParts = new Intl.DateTimeFormat('en-GB', {
  timeZone: TIME_ZONE,
  weekday: 'short',
  hour: 'numeric',
  minute: 'numeric',
});

interface LocalTime {
  /** Sunday is 0. */
  day: number;
  minutes: number;
}

function toLocalTime(time: Date): LocalTime {
  const parts = new Map(localParts.formatToParts(time).map(({ type, value }) => [type, value]));
  const day = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'].indexOf(parts.get('weekday') ?? '');
  return { day, minutes: Number(parts.get('hour')) * 60 + Number(parts.get('minute')) };
}

function toMinutes(text: string): number {
  const [hours = 0, minutes = 0] = text.split(':').map(Number);
  return hours * 60 + minutes;
}

/** Minutes from that day's midnight; past midnight the closing time goes beyond the day. */
function spanOf(hours: WeeklyHours, day: number): [open: number, close: number] | undefined {
  const weekday = WEEKDAYS[(day + 7) % 7] ?? 'sun';
  const [openText, closeText] = [hours[`${weekday}Open`], hours[`${weekday}Close`]];
  if (!openText || !closeText) return undefined;
  const [open, close] = [toMinutes(openText), toMinutes(closeText)];
  return [open, close <= open ? close + DAY_MINUTES : close];
}

export function isOpen(hours: WeeklyHours, now: Date): boolean {
  const { day, minutes } = toLocalTime(now);
  const contains = (span: [number, number] | undefined, time: number) =>
    span !== undefined && time >= span[0] && time < span[1];
  return contains(spanOf(hours, day), minutes) || contains(spanOf(hours, day - 1), minutes + DAY_MINUTES);
}

export function hoursFor(store: StoreSeed, serviceMode: ServiceMode): WeeklyHours {
  if (serviceMode === 'DELIVERY') return store.deliveryHours;
  if (serviceMode === 'CURBSIDE') return store.curbsideHours;
  if (serviceMode === 'DRIVE_THRU') return store.driveThruHours;
  return store.diningRoomHours;
}

export const isOpenAtAll = (store: StoreSeed, now: Date) =>
  [store.diningRoomHours, store.driveThruHours, store.curbsideHours, store.deliveryHours].some((hours) =>
    isOpen(hours, now),
  );
