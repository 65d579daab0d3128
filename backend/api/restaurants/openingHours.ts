/*
 * Decides whether a store is open, and whether it takes orders, at a given instant. The instant
 * becomes a weekday and minutes in town time, and spanOf turns that weekday's texts into minutes
 * to compare with. The functions about stores choose the hours of a service mode and leave the
 * comparison to isOpen.
 */
import type { ServiceMode } from '../../../src/api/main/generated/schema.ts';
import { type StoreSeed, WEEKDAYS, type WeeklyHours } from '../../world/stores.ts';
import { toMinutes, toTownTime } from '../../world/time/townTime.ts';
import type { World } from '../../world/world.ts';

const DAY_MINUTES = 24 * 60;

/** Minutes from that day's midnight; past midnight the closing time goes beyond the day. */
function spanOf(hours: WeeklyHours, day: number): [open: number, close: number] | undefined {
  // isOpen also asks for day - 1, so -1 has to wrap round to 6.
  const weekday = WEEKDAYS[(day + 7) % 7] ?? 'sun';
  const [openText, closeText] = [hours[`${weekday}Open`], hours[`${weekday}Close`]];
  if (!openText || !closeText) return undefined;
  const [open, close] = [toMinutes(openText), toMinutes(closeText)];
  // From 05:00 to 01:00 is 300 to 60, which becomes 300 to 1500; equal times, such as 00:00 twice,
  // give a full day.
  return [open, close <= open ? close + DAY_MINUTES : close];
}

export function isOpen(hours: WeeklyHours, now: Date): boolean {
  const { day, minutes } = toTownTime(now);
  const contains = (span: [number, number] | undefined, time: number) =>
    span !== undefined && time >= span[0] && time < span[1];
  // Saturday 00:59 is minute 59, but 1499 on Friday's scale, still within 300 to 1500; at 01:00 it
  // is 1500, and the end is exclusive.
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

/** Whether an order can be placed there now; without a service mode, in whatever way. */
export function takesOrders({ offlineStores, clock }: World, store: StoreSeed, serviceMode?: ServiceMode) {
  if (!store.hasMobileOrdering || offlineStores.has(store.number)) return false;
  const now = clock.now();
  return serviceMode ? isOpen(hoursFor(store, serviceMode), now) : isOpenAtAll(store, now);
}
