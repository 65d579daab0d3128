/*
 * Checks which active day part is an item's last chance, using two day parts that overlap and
 * follow each other without a gap.
 */
import { getActiveDayParts } from './dayPartWindows';
import { getLastDayParts } from './lastDayParts';

const dayParts = [
  { key: 'Breakfast', startTime: '05:00', endTime: '11:30' },
  { key: 'Main Menu', startTime: '10:30', endTime: '05:00' },
];
/**
 * At 11:15 both are active, so either could be the last.
 */
const active = getActiveDayParts(dayParts, new Date('2026-03-04T11:15'));

it.each([
  [['Breakfast'], ['Breakfast']],
  [['Main Menu'], ['Main Menu']],
  [['Breakfast', 'Main Menu'], []],
  [[], []],
])('an item sold in %j leaves the menu with %j', (daypart, last) => {
  const item = { _type: 'item', operationalItem: { daypart } };
  expect(getLastDayParts([item], active, dayParts).map(({ key }) => key)).toEqual(last);
});
