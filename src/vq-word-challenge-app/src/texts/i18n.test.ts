/*
 * Checks the choice of locale and the countdown.
 */
import { convertToLocale, formatTimeLeft } from './i18n';

it.each([
  ['en_US', ['EN-US', 'en_US']],
  ['fr_CA', ['FR', 'fr-CA', 'fr_be', 'fra']],
  ['en_CA', ['en', 'en-GB', '', 'fr-ca-x']],
])('plays %s for %j', (locale, languages) => {
  expect(new Set(languages.map(convertToLocale))).toEqual(new Set([locale]));
});

// 90,061 seconds are one day, 1:01:01, too short for days, hence 25 hours.
it('counts down in days, then to the second', () => {
  expect([432_000, 90_061].map(formatTimeLeft)).toEqual(['5 days', '25:01:01']);
});
