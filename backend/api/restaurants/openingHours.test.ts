/*
 * Checks isOpen with a table of moments, one test a row, around hours that run past midnight and
 * hours that last a whole day.
 */
import { it } from 'node:test';
import { expect } from 'expect';
import type { WeeklyHours } from '../../world/stores.ts';
import { isOpen } from './openingHours.ts';

/**
 * 3 July 2026 is a Friday, so Friday's hours end on Saturday at 01:00, and Sunday has no keys at
 * all.
 */
const untilOne: WeeklyHours = {
  friOpen: '05:00:00',
  friClose: '01:00:00',
  satOpen: '06:00:00',
  satClose: '20:00:00',
};
const allFriday: WeeklyHours = { friOpen: '00:00:00', friClose: '00:00:00' };

const moments: [when: string, WeeklyHours, localTime: string, expected: boolean][] = [
  ['in the middle of the day', untilOne, '2026-07-03T12:00', true],
  ['before it opens', untilOne, '2026-07-03T04:59', false],
  ['after midnight, still Friday’s hours', untilOne, '2026-07-04T00:59', true],
  ['at closing time', untilOne, '2026-07-04T01:00', false],
  ['on a day without hours', untilOne, '2026-07-05T12:00', false],
  ['all day', allFriday, '2026-07-03T23:59', true],
  ['after an open day', allFriday, '2026-07-04T00:00', false],
];
for (const [when, hours, localTime, expected] of moments) {
  it(`knows whether a store is open ${when}`, () => {
    // The fixed offset makes the instant independent of the machine's own time zone.
    expect(isOpen(hours, new Date(`${localTime}:00-04:00`))).toBe(expected);
  });
}
