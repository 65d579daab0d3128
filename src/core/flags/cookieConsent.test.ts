/*
 * Checks isCookieComplianceRequired in a table of platforms, flags and stored consents.
 */
import { isWebPlatform } from '../config/environment';
import WebLocalStorage, { COOKIE_VERSION, StorageKeys } from '../storage/webLocalStorage';
import { isCookieComplianceRequired } from './cookieConsent';
import { LaunchDarklyFlag } from './launchDarklyFlag';

// Only the platform check is replaced; the rest of the environment stays real.
jest.mock('../config/environment', () => ({
  ...jest.requireActual('../config/environment'),
  isWebPlatform: jest.fn(),
}));

const DAY_MS = 24 * 60 * 60 * 1000;
const banner = { [LaunchDarklyFlag.ENABLE_COOKIE_BANNER]: true };
const versioned = { ...banner, [LaunchDarklyFlag.ENABLE_COOKIE_VERSIONING]: true };

// After the name come: web or not, flags, days since the consent, stored version and expected
// result. Version 'old' passes at 300 days because versions count only with versioning on, and 400
// days pass there because age then doesn't count.
test.each([
  ['a phone', false, {}, 1, COOKIE_VERSION, false],
  ['the web without a banner', true, {}, 400, 'old', true],
  ['a recent consent', true, banner, 300, 'old', true],
  ['a consent of over a year ago', true, banner, 400, COOKIE_VERSION, false],
  ['a consent to this version', true, versioned, 400, COOKIE_VERSION, true],
  ['a consent to another version', true, versioned, 1, 'old', false],
])('%s', (_name, isWeb, flags, daysAgo, version, isRequired) => {
  jest.mocked(isWebPlatform).mockReturnValue(isWeb);
  WebLocalStorage.setItem(StorageKeys.LAST_TIME_COOKIES_ACCEPTED, Date.now() - daysAgo * DAY_MS);
  WebLocalStorage.setItem(StorageKeys.LAST_COOKIE_VERSION, version);
  expect(isCookieComplianceRequired(flags)).toBe(isRequired);
});
