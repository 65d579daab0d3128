/*
 * Checks the slug built from a store's number and address, and that the number stands alone when
 * the address is null.
 */
import { getStoreSEOSlug } from './slug';

it.each([
  ['5 Elm St. #2', '1234/5-elm-st-#2--old-town--on--z9z-9z9'],
  ['1/2/3 Elm', '1234/1-2/3-elm--old-town--on--z9z-9z9'],
  [null, '1234'],
])('makes the slug of %s', (address1, slug) => {
  const physicalAddress = { address1, city: 'Old Town', stateProvince: 'ON', postalCode: 'Z9Z 9Z9' };
  expect(getStoreSEOSlug({ number: '1234', physicalAddress })).toBe(slug);
});
