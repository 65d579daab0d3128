/*
 * Checks that a missing or unknown country code falls back to Canada, that inherited names such as
 * `toString` count as unknown, and that unlisted codes give undefined.
 */
import { getCountryAndCurrencyCodes, ISOs, ISOsToRegions } from './countryCodes';

it.each([
  ['CHE', 'CH', 'CHF'],
  ['USA', 'US', 'USD'],
  [undefined, 'CA', 'CAD'],
  ['toString', 'CA', 'CAD'],
])('finds for %s the country %s and the currency %s', (iso, countryCode, currencyCode) => {
  expect(getCountryAndCurrencyCodes(iso)).toEqual({ countryCode, currencyCode });
});

it('takes codes of two and of three letters', () => {
  expect([ISOs.US, ISOs.USA, ISOs.ZA]).toEqual(['USA', 'USA', undefined]);
  expect(ISOsToRegions[ISOs.CA]).toBe('CA');
});
