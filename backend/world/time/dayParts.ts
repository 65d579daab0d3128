import type { DayPart } from '../../content/menu/rows.ts';
import { toMinutes, toTownTime } from './townTime.ts';

/** When each part of the menu is sold, every day. The second one lasts until the next morning. */
export const DAY_PART_HOURS: Record<DayPart, { start: string; end: string }> = {
  Breakfast: { start: '05:00', end: '11:30' },
  'Main Menu': { start: '10:30', end: '05:00' },
};

export function isInDayPart(dayPart: DayPart, time: Date): boolean {
  const { minutes } = toTownTime(time);
  const [start, end] = [toMinutes(DAY_PART_HOURS[dayPart].start), toMinutes(DAY_PART_HOURS[dayPart].end)];
  return start < end ? minutes >= start && minutes < end : minutes >= start || minutes < end;
}
