/*
 * Checks the pickup and delivery times against fixed clocks on one day, with the same opening
 * hours on each weekday. The times carry no zone, so they are read as local time, as the opening
 * hours are.
 */
import { Days } from '@/restaurants/model/openingHours';
import {
  calculateNextAvailableOptions,
  deriveDefaultOptionFromValue,
  generateOptions,
  getOpenOptions,
  options,
} from './pickupTimes';

const daily = (open: string, close: string) =>
  Object.fromEntries(
    Days.flatMap((day) => [
      [`${day}Open`, `${open}:00`],
      [`${day}Close`, `${close}:00`],
    ]),
  );
const at = (time: string) => new Date(`2026-03-04T${time}`);
const minutesOf = (list: { inMinutes: number }[]) => list.map(({ inMinutes }) => inMinutes);

// At 21:12:10 the base is 21:15:10, so ten minutes more is 21:25:10 and still fits, while fifteen
// passes 21:30. At 21:20:00 the ten-minute option falls exactly on 21:30 and is already refused.
it.each([
  ['06:00', '22:00', '21:12:10', [0, 5, 10]],
  ['06:00', '22:00', '21:20:00', [0, 5]],
  ['06:00', '22:00', '21:26:00', []],
  ['06:00', '22:00', '05:00:00', []],
  ['00:00', '23:59', '23:35:00', [0, 5, 10, 15, 20]],
])('open from %s to %s, offers at %s the minutes %j', (open, close, time, minutes) => {
  expect(minutesOf(getOpenOptions(daily(open, close), at(time)))).toEqual(minutes);
});

// 150 seconds lies as far from 0 as from 300, which makes it the tie.
it('begins with the nearest option, and the later one of two as near', () => {
  const ids = [0, 150, 600, 5000].map((seconds) => deriveDefaultOptionFromValue(seconds, options)?.id);
  expect(ids).toEqual(['now', '5min', '10min', '20min']);
  expect(deriveDefaultOptionFromValue(0, [])).toBeUndefined();
});

// With both settings the immediate option takes the first place and the offset the second, so the
// length stays four.
it.each([
  [{}, [15, 30, 45, 60]],
  [{ offset: 50 }, [50, 65, 80, 95]],
  [{ startNow: true }, [0, 15, 30, 45]],
  [{ startNow: true, offset: 50 }, [0, 50, 65, 80]],
])('lays out slots for %j', (slots, minutes) => {
  expect(minutesOf(generateOptions({ timeInterval: 15, length: 4, ...slots }))).toEqual(minutes);
});

// Before opening, 120 minutes until 07:00 plus the default 45 give 165, and 15 hours of quarters
// give 60 slots. At 00:30 the period that began at 06:00 the day before still runs: -1110 plus 45
// is -1065.
it.each([
  ['before opening', '07:00', '22:00', '05:00', 165, 60],
  ['while open', '07:00', '22:00', '10:00', -135, 60],
  ['after closing', '07:00', '22:00', '23:00', 525, 60],
  ['with a close after midnight', '06:00', '01:00', '03:00', 225, 76],
  ['in the hour after midnight', '06:00', '01:00', '00:30', -1065, 76],
])('counts the slots of the next opening %s', (_, open, close, time, first, length) => {
  const slots = calculateNextAvailableOptions({
    deliveryOptions: { timeInterval: 15 },
    deliveryHours: daily(open, close),
    now: at(time),
  });
  expect([slots[0]?.inMinutes, slots.length]).toEqual([first, length]);
});
