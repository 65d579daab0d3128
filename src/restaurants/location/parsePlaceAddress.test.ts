/*
 * Checks the address parser with components built from a compact notation, where each key is a
 * component type and each text holds a long name and, after a slash, a short one.
 */
import { parsePlaceAddress } from './parsePlaceAddress';

const components = (parts: Record<string, string>) =>
  Object.entries(parts).map(([type, text]) => {
    // 'Ontario/ON' gives the long name "Ontario" and the short name "ON"; without a slash both are
    // the same.
    const [long_name = '', short_name = long_name] = text.split('/');
    return { long_name, short_name, types: ['political', type] };
  });

const house = {
  street_number: '12',
  route: 'Mill Road/Mill Rd',
  administrative_area_level_2: 'York',
  postal_town: 'Aurora',
  administrative_area_level_1: 'Ontario/ON',
  country: 'Canada/CA',
  postal_code: 'L4G 1A1',
};

// The last row has no house number, so the address line stays empty while the route is kept.
it.each([
  [house, {}, { addressLine1: '12 Mill Road', city: 'Aurora', state: 'ON', zip: 'L4G 1A1', country: 'CA' }],
  [house, { streetNameFirst: true, useISOCountry: true }, { addressLine1: 'Mill Road 12', country: 'CAN' }],
  [
    { route: 'Mill Road' },
    { useISOCountry: true },
    { addressLine1: '', route: 'Mill Road', country: undefined },
  ],
])('reads %j with %j', (parts, options, address) => {
  expect(parsePlaceAddress(components(parts), options)).toMatchObject(address);
});

it('gives eight empty texts without components', () => {
  expect(Object.values(parsePlaceAddress(undefined, { useISOCountry: true }))).toEqual(Array(8).fill(''));
});
