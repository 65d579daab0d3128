import { StorageKeys } from '../storage/storageKeys';
import type { Lookup } from './lookup';

export const LOCALE_SEPARATOR = '-';

/** The languages and regions that message files exist for; the build offers some of them. */
const languages = { en: 'en', fr: 'fr', de: 'de', it: 'it' } as const;
const regions = { CA: 'CA', US: 'US', CH: 'CH', GB: 'GB', DE: 'DE', ZA: 'ZA' } as const;
export type Language = keyof typeof languages;
export type Region = keyof typeof regions;
export const LANGUAGES: Lookup<typeof languages> = languages;
export const REGIONS: Lookup<typeof regions> = regions;

export const LOCALES = { en_ca: 'en-CA', en_us: 'en-US', fr_ca: 'fr-CA' } as const;
export type LocaleCode = (typeof LOCALES)[keyof typeof LOCALES];

/** The locale of the message formatter's own texts, not the one that the app starts in. */
export const defaultLocale = LOCALES.en_us;

const offeredLanguages = { en: 'en', fr: 'fr' } as const;
const defaultLanguages = { CA: 'en', US: 'en' } as const;
export type OfferedLanguage = keyof typeof offeredLanguages;
export type OfferedRegion = keyof typeof defaultLanguages;
export const PROD_SUPPORTED_LANGUAGES: Lookup<typeof offeredLanguages> = offeredLanguages;
export const PROD_DEFAULT_LANGUAGE: Lookup<typeof defaultLanguages> = defaultLanguages;
export const PROD_DEFAULT_REGION: OfferedRegion = 'CA';
export const SORTED_PROD_SUPPORTED_LOCALES: LocaleCode[] = ['en-CA', 'en-US', 'fr-CA'];
export const supportedLanguagesByRegion: Record<string, { locales: string[] } | undefined> = {
  ca: { locales: ['en', 'fr'] },
  us: { locales: ['en'] },
};

/** The sign in front of a typed amount. */
export const CURRENCY_PREFIX: Record<LocaleCode, string> = { 'en-CA': '$', 'en-US': '$', 'fr-CA': '$' };

/** Each language named by itself, so that whoever reads it finds it. */
export const readableLanguages: Record<Language, string> = {
  en: 'English',
  fr: 'Français',
  de: 'Deutsch',
  it: 'Italiano',
};

export const regionDomainValues: Record<Region, string> = {
  CA: 'ca',
  US: 'com',
  CH: 'ch',
  GB: 'co.uk',
  DE: 'de',
  ZA: 'co.za',
};

/** What a guest picked from one region's stores, menus and offers means nothing in another. */
export const regionSpecificLocalStorageKeys = [
  StorageKeys.APPLIED_LOYALTY_OFFERS,
  StorageKeys.APPLIED_LOYALTY_REWARDS,
  StorageKeys.DELIVERY_SURCHARGE_FEE,
  StorageKeys.IN_RESTAURANT_CART_LAST_UPDATE,
  StorageKeys.IN_RESTAURANT_REDEMPTION,
  StorageKeys.IN_RESTAURANT_REDEMPTION_LAST_MOD,
  StorageKeys.IN_RESTAURANT_REDEMPTION_SHORT_CODE,
  StorageKeys.LAST_TIME_STORE_UPDATED,
  StorageKeys.LOYALTY_OFFERS_APPLIED_FILTERS,
  StorageKeys.OFFER,
  StorageKeys.OFFER_REDEMPTION,
  StorageKeys.ORDER,
  StorageKeys.ORDER_LAST_UPDATE,
  StorageKeys.SELECTED_LOYALTY_OFFER,
  StorageKeys.SERVICE_MODE,
  StorageKeys.STORE,
  StorageKeys.STORE_NUMBER_PRESET,
  StorageKeys.TABBED_MENU_PREVIOUS_ACTIVE_TAB,
  StorageKeys.TABBED_MENU_PREVIOUS_TAB_POSITION,
  StorageKeys.TEMP_FUTURE_ORDERING_TIME,
];
