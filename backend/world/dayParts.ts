import type { DayPart } from '../content/menu/rows.ts';

/** When each part of the menu is sold, every day. The second one lasts until the next morning. */
export const DAY_PART_HOURS: Record<DayPart, { start: string; end: string }> = {
  Breakfast: { start: '05:00', end: '11:30' },
  'Main Menu': { start: '10:30', end: '05:00' },
};
