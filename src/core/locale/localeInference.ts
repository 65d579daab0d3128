import { getDeviceLocale } from '@/platform/device/deviceLocale';
import type { StorageKey } from '../storage/storageKeys';
import WebLocalStorage, { StorageKeys } from '../storage/webLocalStorage';
import {
  LANGUAGES,
  type Language,
  LOCALE_SEPARATOR,
  type LocaleCode,
  type OfferedLanguage,
  type OfferedRegion,
  PROD_DEFAULT_LANGUAGE,
  PROD_DEFAULT_REGION,
  PROD_SUPPORTED_LANGUAGES,
  REGIONS,
  type Region,
  regionSpecificLocalStorageKeys,
  SORTED_PROD_SUPPORTED_LOCALES,
  supportedLanguagesByRegion,
} from './localeTables';

const isOffered = (region: string | null): region is OfferedRegion =>
  region !== null && Object.hasOwn(PROD_DEFAULT_LANGUAGE, region);

/** The region that the guest chose, else the device's, else the chain's home. */
export const loadRegion = (): OfferedRegion =>
  [WebLocalStorage.getItem<string>(StorageKeys.REGION), getDeviceLocale().regionCode].find(isOffered) ??
  PROD_DEFAULT_REGION;

/** The language that the guest chose, else the device's, else the region's, as far as the region offers it. */
export function loadLanguage(): OfferedLanguage {
  const region = loadRegion();
  const offered = supportedLanguagesByRegion[region.toLowerCase()]?.locales ?? [];
  const [deviceLanguage = ''] = getDeviceLocale().languageTag.split(LOCALE_SEPARATOR);
  const language = [WebLocalStorage.getItem<string>(StorageKeys.LANGUAGE), deviceLanguage].find(
    (candidate) => candidate && offered.includes(candidate),
  );
  return PROD_SUPPORTED_LANGUAGES[language ?? ''] ?? PROD_DEFAULT_LANGUAGE[region];
}

export const inferLanguage = async () => loadLanguage();

export const findSupportedLanguage = (language: string): OfferedLanguage =>
  PROD_SUPPORTED_LANGUAGES[language] ?? PROD_DEFAULT_LANGUAGE[loadRegion()];

/** The locale offered in a region that suits the language best. With `strict` it is the region's first one. */
export function inferSupportedLocale(
  language: string,
  region: string,
  strict = false,
): LocaleCode | undefined {
  const candidates = SORTED_PROD_SUPPORTED_LOCALES.filter((locale) => locale.includes(region));
  const match = strict ? undefined : candidates.find((locale) => locale.startsWith(language));
  return match ?? candidates[0];
}

export function getLanguageAndRegionFromLocaleString(
  locale = '',
): [Language | undefined, Region | undefined] {
  const [language = '', region = ''] = locale.split(LOCALE_SEPARATOR);
  return [LANGUAGES[language], REGIONS[region]];
}

function storeIfChanged(key: StorageKey, value: string | undefined) {
  if ((WebLocalStorage.getItem(key) ?? undefined) !== value) WebLocalStorage.setItem(key, value);
}

/** Stores a locale as the guest's language and region. */
export function storeLocale(locale: LocaleCode | undefined) {
  const [language, region] = getLanguageAndRegionFromLocaleString(locale);
  storeIfChanged(StorageKeys.LANGUAGE, language);
  storeIfChanged(StorageKeys.REGION, region);
}

/** Infers the locale to start in and stores its parts. */
export function hydrateInitialLocale(strict = false) {
  const locale = inferSupportedLocale(loadLanguage(), loadRegion(), strict);
  storeLocale(locale);
  return locale;
}

export const inferHasShownLocaleSelector = () =>
  SORTED_PROD_SUPPORTED_LOCALES.length < 2 ||
  [StorageKeys.HAS_SHOWN_LOCALE_SELECTOR, StorageKeys.LANGUAGE, StorageKeys.REGION].every((key) =>
    Boolean(WebLocalStorage.getItem(key)),
  );

/** Only the web product takes the choice from its address. */
export const inferHasShownLocaleSelectorFromUrlParams = () => false;

export function clearRegionSpecificStorage() {
  const excludeKeys = Object.values(StorageKeys).filter(
    (key) => !regionSpecificLocalStorageKeys.includes(key),
  );
  WebLocalStorage.clear({ excludeKeys });
}
