/*
 * Sets a device locale through a mock and a choice through `WebLocalStorage`, then checks which
 * locale the app starts in, how a language and region are matched to an offered locale, and when
 * storage is written.
 */
import { getLocales } from 'expo-localization';
import WebLocalStorage, { StorageKeys } from '../storage/webLocalStorage';
import {
  findSupportedLanguage,
  hydrateInitialLocale,
  inferHasShownLocaleSelector,
  inferSupportedLocale,
  loadLanguage,
  loadRegion,
} from './localeInference';

jest.mock('expo-localization', () => ({ getLocales: jest.fn() }));

const onDevice = ([languageTag, regionCode]: readonly (string | null)[]) =>
  jest.mocked(getLocales).mockReturnValue([{ languageTag, regionCode }] as never);

/**
 * A list that is too short leaves its parts undefined, and they are passed to `setItem` like that.
 */
const store = ([language, region]: readonly string[]) => {
  WebLocalStorage.setItem(StorageKeys.LANGUAGE, language);
  WebLocalStorage.setItem(StorageKeys.REGION, region);
};

afterEach(() => WebLocalStorage.clearAll());

// Region is settled first, then language within it. `FR` is not offered, so the region becomes
// `CA`, where `fr` is available. `US` offers English alone, so `fr-US` ends as `en-US`. A stored
// `de` is not offered in `CA` and yields to the device's `fr`.
test.each([
  { device: ['fr-CA', 'CA'], stored: [], locale: 'fr-CA' },
  { device: ['fr', null], stored: [], locale: 'fr-CA' },
  { device: ['en-US', 'US'], stored: ['fr', 'CA'], locale: 'fr-CA' },
  { device: ['fr-FR', 'FR'], stored: [], locale: 'fr-CA' },
  { device: ['de-DE', 'DE'], stored: [], locale: 'en-CA' },
  { device: ['fr-US', 'US'], stored: [], locale: 'en-US' },
  { device: ['fr-CA', 'CA'], stored: ['de'], locale: 'fr-CA' },
] as const)('a phone in $device with $stored stored starts in $locale', ({ device, stored, locale }) => {
  onDevice(device);
  store(stored);
  expect(hydrateInitialLocale()).toBe(locale);
  // Hydrating has stored both parts by now, so loading them again must lead to the same locale.
  expect(`${loadLanguage()}-${loadRegion()}`).toBe(locale);
});

// Strict mode ignores the language and takes the region's first locale, `en-CA`. No offered locale
// contains `GB`, hence undefined.
test.each([
  ['fr', 'CA', false, 'fr-CA'],
  ['de', 'CA', false, 'en-CA'],
  ['fr', 'US', false, 'en-US'],
  ['fr', 'CA', true, 'en-CA'],
  ['en', 'GB', false, undefined],
])('%s in %s (strict: %s) is shown as %s', (language, region, strict, locale) => {
  expect(inferSupportedLocale(language, region, strict)).toBe(locale);
});

test('the locale is written once, and the selector counts as shown only with its mark', () => {
  onDevice(['en-CA', 'CA']);
  const setItem = jest.spyOn(WebLocalStorage, 'setItem');
  hydrateInitialLocale();
  hydrateInitialLocale();
  // Two writes are one for the language and one for the region; the second hydration finds both
  // unchanged.
  expect(setItem).toHaveBeenCalledTimes(2);
  expect(inferHasShownLocaleSelector()).toBe(false);
  WebLocalStorage.setItem(StorageKeys.HAS_SHOWN_LOCALE_SELECTOR, true);
  expect(inferHasShownLocaleSelector()).toBe(true);
});

// `pt` takes the default language of the loaded region, which is `en` for `CA` and `US` alike.
test('a language that is not offered gives way to the region’s own', () => {
  expect(['fr', 'pt'].map(findSupportedLanguage)).toEqual(['fr', 'en']);
});
