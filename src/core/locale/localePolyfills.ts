/*
 * Supplies the `Intl` services that the script engine lacks for a locale, importing code and data
 * on demand. The list and plural functions first see to the basic services they need, then test
 * the engine, and only on a gap install the polyfill and its data. The exported functions run
 * through `orWarn`, so a failed import is logged and the promise still resolves.
 */
import { defaultLogger } from '../logging/defaultLogger';
import { LOCALE_SEPARATOR } from './localeTables';

type Load = () => Promise<unknown>;

/**
 * Keys are in lower case because the lookup lowers the locale first: `fr-CA` is found as `fr-ca`.
 * The import paths are literals so that the bundler can resolve them.
 */
const listFormatData: Record<string, Load | undefined> = {
  'en-ca': () => import('@formatjs/intl-listformat/locale-data/en-CA.js'),
  'en-ch': () => import('@formatjs/intl-listformat/locale-data/en-CH.js'),
  'en-de': () => import('@formatjs/intl-listformat/locale-data/en-DE.js'),
  'en-gb': () => import('@formatjs/intl-listformat/locale-data/en-GB.js'),
  'en-nz': () => import('@formatjs/intl-listformat/locale-data/en-NZ.js'),
  'en-us': () => import('@formatjs/intl-listformat/locale-data/en.js'),
  'en-za': () => import('@formatjs/intl-listformat/locale-data/en-ZA.js'),
  'de-ch': () => import('@formatjs/intl-listformat/locale-data/de-CH.js'),
  'de-de': () => import('@formatjs/intl-listformat/locale-data/de.js'),
  'fr-ca': () => import('@formatjs/intl-listformat/locale-data/fr-CA.js'),
  'fr-ch': () => import('@formatjs/intl-listformat/locale-data/fr-CH.js'),
  'it-ch': () => import('@formatjs/intl-listformat/locale-data/it-CH.js'),
};

/**
 * Plural data is kept per language, so `fr-CA` and `fr-CH` share the entry `fr`.
 */
const pluralRuleData: Record<string, Load | undefined> = {
  en: () => import('@formatjs/intl-pluralrules/locale-data/en.js'),
  de: () => import('@formatjs/intl-pluralrules/locale-data/de.js'),
  fr: () => import('@formatjs/intl-pluralrules/locale-data/fr.js'),
  it: () => import('@formatjs/intl-pluralrules/locale-data/it.js'),
};

/** The phone's script engine may lack a service as a whole, or know it without this locale. */
const lacks = (service: { supportedLocalesOf: (locale: string) => string[] } | undefined, locale: string) =>
  !service?.supportedLocalesOf(locale).length;

/**
 * With a `message` the log tells which step failed; without one the error is logged by itself.
 */
async function orWarn(load: () => Promise<unknown>, message?: string) {
  try {
    await load();
  } catch (error) {
    defaultLogger.warn(message ? { message, error } : (error as Error));
  }
}

export const polyfillGetCanonicalLocales = () =>
  orWarn(async () => {
    // The forced polyfill installs without testing the engine, so this condition is what protects
    // a native implementation.
    if (!Intl.getCanonicalLocales) await import('@formatjs/intl-getcanonicallocales/polyfill-force.js');
  }, 'Polyfill GetCanonicalLocales');

export const polyfillIntlLocale = () =>
  orWarn(async () => {
    if (!Intl.Locale) await import('@formatjs/intl-locale/polyfill-force.js');
  }, 'Polyfill IntlLocale');

/** Makes sure that lists can be written in this locale ("fr-CA"). */
export const polyfillListFormatLocale = (locale: string) =>
  orWarn(async () => {
    // Awaited one after the other, so that the basic services are in place before the list
    // polyfill runs.
    await polyfillGetCanonicalLocales();
    await polyfillIntlLocale();
    if (!lacks(Intl.ListFormat, locale)) return;
    // The data module registers with the polyfilled constructor as it loads, so the constructor
    // has to be installed first; in the reverse order the data would be lost.
    await import('@formatjs/intl-listformat/polyfill-force.js');
    await (listFormatData[locale.toLowerCase()] ?? listFormatData['en-us'])?.();
  });

/** Makes sure that the plural forms of this locale's language are known. */
export const polyfillPluralRules = (locale: string) =>
  orWarn(async () => {
    await polyfillIntlLocale();
    if (!lacks(Intl.PluralRules, locale)) return;
    const [language = ''] = locale.split(LOCALE_SEPARATOR);
    const loadData = pluralRuleData[language];
    // Thrown before the polyfill is imported, so for an unknown language `Intl.PluralRules` stays
    // as it was and `orWarn` logs the reason.
    if (!loadData) throw new Error(`There are no plural rules for ${locale}`);
    await import('@formatjs/intl-pluralrules/polyfill-force.js');
    await loadData();
  });
