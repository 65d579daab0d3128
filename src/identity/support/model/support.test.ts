/*
 * Checks the texts that the support pages make from orders and restaurants: times in a zone,
 * addresses on one line, and months and days by language.
 */
import { formatOrderDay, getDropdownOptions, groupOrdersByYearAndMonth } from './orderMonths';
import { formatOrderTime, getAddress } from './supportForm';

// Toronto is four hours behind UTC in July, hence 14:05 becomes 10:05. A null or unknown zone
// falls back to UTC.
it.each([
  ['2026-07-01T14:05:07Z', 'America/Toronto', '10:05:07 AM America/Toronto'],
  ['2026-07-01T14:05:07Z', null, '2:05:07 PM UTC'],
  ['2026-07-01T14:05:07Z', 'Moon/Base', '2:05:07 PM UTC'],
  [undefined, 'America/Toronto', 'No order time'],
])('tells the time %s in %s as %s', (createdAt, zone, text) => {
  expect(formatOrderTime(createdAt, zone)).toBe(text);
});

it('writes an address without its missing lines', () => {
  const physicalAddress = {
    address1: '1 Main',
    address2: '',
    city: 'Ajax',
    stateProvince: 'ON',
    postalCode: 'L1S',
  };
  expect(getAddress({ physicalAddress })).toBe('1 Main, Ajax, ON, L1S');
});

it('offers orders by the device’s months, in the guest’s language', () => {
  // Five past midnight in local time: east of UTC, 1 March is still February in the ISO string, so
  // grouping by the string's own month would fail there.
  const at = (month: number, day: number) => ({
    createdAt: new Date(2026, month - 1, day, 0, 5).toISOString(),
  });
  const months = groupOrdersByYearAndMonth([at(3, 9), at(3, 1), at(2, 28)]);
  expect(months['2026-03']).toHaveLength(2);
  expect(getDropdownOptions(months, 'fr-CA').map(({ label }) => label)).toEqual([
    'mars 2026',
    'février 2026',
  ]);
  expect(['fr-CA', 'de-DE'].map((locale) => formatOrderDay(at(3, 9), locale))).toEqual(['9 mars', 'March 9']);
});
