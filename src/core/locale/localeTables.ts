export const LOCALE_SEPARATOR = '-';

export const LANGUAGES = { en: 'en', fr: 'fr', de: 'de', it: 'it' } as const;
export type Language = keyof typeof LANGUAGES;

export const REGIONS = { CA: 'CA', US: 'US', CH: 'CH', GB: 'GB', DE: 'DE', ZA: 'ZA' } as const;
export type Region = keyof typeof REGIONS;

export const LOCALES = { en_ca: 'en-CA', en_us: 'en-US', fr_ca: 'fr-CA' } as const;
export type LocaleCode = (typeof LOCALES)[keyof typeof LOCALES];
