/*
 * Decides from the platform, two flags and the stored consent whether the cookie condition is met.
 */
import { isWebPlatform } from '../config/environment';
import WebLocalStorage, { COOKIE_VERSION, StorageKeys } from '../storage/webLocalStorage';
import type { FlagRecord } from './flagValues';
import { LaunchDarklyFlag } from './launchDarklyFlag';

const CONSENT_LASTS_MS = 365 * 24 * 60 * 60 * 1000;

const hasAcceptedCookies = () => WebLocalStorage.getItem(StorageKeys.LAST_COOKIE_VERSION) === COOKIE_VERSION;

/**
 * A stored value that isn't a number gives NaN, and the comparison is then false.
 */
const isRecentCookieTimestamp = () =>
  Date.now() - Number(WebLocalStorage.getItem(StorageKeys.LAST_TIME_COOKIES_ACCEPTED)) < CONSENT_LASTS_MS;

/** Only the web product asks about cookies. */
export function isCookieComplianceRequired(flags: FlagRecord) {
  if (!isWebPlatform()) return false;
  if (!flags[LaunchDarklyFlag.ENABLE_COOKIE_BANNER]) return true;
  // With versioning a matching version is enough at any age; without it, any version is enough for
  // 365 days.
  return flags[LaunchDarklyFlag.ENABLE_COOKIE_VERSIONING] ? hasAcceptedCookies() : isRecentCookieTimestamp();
}
