/*
 * Checks which day parts are active at a moment and, for store entries with their own hours, what
 * is listed and when that changes. The moments are in the device's time zone, as are the windows.
 */
import { item, picker } from '#tests/menuFixtures';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { getActiveDayParts, transformDateWithTimeString } from './dayPartWindows';
import { findAvailableEntries, getNextMenuChange, indexStoreMenu } from './storeMenu';

/** The fifth of January 2026 is a Monday. */
const at = (time: string, day = 5) => new Date(`2026-01-0${day}T${time}`);

/**
 * The morning is off on Tuesdays, and its "6:0" shows that single digits are read too.
 */
const dayParts = [
  { key: 'morning', startTime: '6:0', endTime: '11:00', weekDays: { tuesday: true } },
  { key: 'night', startTime: '22:00', endTime: '02:00' },
];

// The sixth is a Tuesday, so 08:00 finds nothing. The night belongs to two dates: at 23:00 it ends
// tomorrow, at 01:00 it began yesterday.
it.each([
  [at('05:59'), []],
  [at('06:00'), [{ key: 'morning' }]],
  [at('11:01'), []],
  [at('08:00', 6), []],
  [at('08:00', 7), [{ key: 'morning' }]],
  [at('23:00'), [{ startTime: at('22:00'), endTime: at('02:00', 6) }]],
  [at('01:00'), [{ startTime: at('22:00', 4), endTime: at('02:00') }]],
])('finds the day parts of %s', (moment, active) => {
  expect(getActiveDayParts(dayParts, moment)).toMatchObject(active);
});

it.each(['06:00:00', 'noon'])('complains of the time "%s"', (timeString) => {
  const error = jest.spyOn(defaultLogger, 'error').mockImplementation();
  // Three pieces or a word can't be read, so the moment itself comes back.
  expect(transformDateWithTimeString(timeString, at('09:15'))).toEqual(at('09:15'));
  expect(error).toHaveBeenLastCalledWith({ message: 'Received invalid daypart time-string', timeString });
});

describe('by the connector’s hours', () => {
  const menu = indexStoreMenu([
    { id: 'picker', isAvailable: true },
    { id: 'small', isAvailable: true, hours: { start: '10:30', end: '05:00' } },
    { id: 'large', isAvailable: false },
  ]);

  it('lists an object’s own entry before those of its choices', () => {
    const sizes = picker(['size'], { small: item('small'), large: item('large') });
    // The small size is sold over midnight, from 10:30 to 05:00, so it is missing at 08:00 only.
    const idsAt = (time: string) => findAvailableEntries(menu, sizes, at(time)).map(({ id }) => id);
    expect(['04:00', '08:00', '12:00'].map(idsAt)).toEqual([
      ['picker', 'small'],
      ['picker'],
      ['picker', 'small'],
    ]);
  });

  it('knows when the menu changes next', () => {
    const next = ['04:00', '08:00', '12:00'].map((time) => getNextMenuChange(menu, at(time)));
    // After 12:00 the next change is midnight, although the small size is sold until 05:00.
    expect(next).toEqual([at('05:00'), at('10:30'), at('00:00', 6)]);
  });
});
