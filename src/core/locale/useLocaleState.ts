/*
 * Keeps two locales: the wanted one, set at the start and by `setCurrentLocale`, and the shown
 * one, which follows once its texts have arrived. An effect loads the texts for the wanted locale
 * and puts both into one state update, so the previous language stays until then. The returned
 * value is derived from the shown locale.
 */
import { useEffect, useState } from 'react';
import WebLocalStorage, { StorageKeys } from '../storage/webLocalStorage';
import { ISOs } from './countryCodes';
import { getMessagesForLanguage, type Messages, peekMessages } from './getMessagesForLanguage';
import type { LocaleContextValue, SupportedLocale } from './intlContext';
import {
  clearRegionSpecificStorage,
  hydrateInitialLocale,
  inferSupportedLocale,
  loadRegion,
  storeLocale,
} from './localeInference';
import {
  defaultLocale,
  type Language,
  LOCALE_SEPARATOR,
  type LocaleCode,
  PROD_DEFAULT_REGION,
  type Region,
  readableLanguages,
  regionDomainValues,
  SORTED_PROD_SUPPORTED_LOCALES,
} from './localeTables';

/**
 * `fr-CA` splits into `fr` and `CA`. The cast relies on each `LocaleCode` having exactly these two
 * parts.
 */
function toSupportedLocale(code: LocaleCode): SupportedLocale {
  const [language, region] = code.split(LOCALE_SEPARATOR) as [Language, Region];
  return { code, language, region };
}

const supportedLocales = SORTED_PROD_SUPPORTED_LOCALES.map(toSupportedLocale);

/** Countries bear their names in the language of the screen. */
const nameRegions = (messages: Messages): Record<Region, string> => ({
  CA: messages.regionNameCA,
  US: messages.regionNameUS,
  CH: messages.regionNameCH,
  GB: messages.regionNameGB,
  DE: messages.regionNameDE,
  ZA: messages.regionNameZA,
});

function setHasShownLocaleSelector() {
  WebLocalStorage.setItem(StorageKeys.HAS_SHOWN_LOCALE_SELECTOR, true);
}

interface Shown {
  locale: LocaleCode;
  /** Missing until the first texts are loaded. */
  messages?: Messages;
}

/**
 * Owns the current locale. A change shows once its texts are loaded, so that language and texts always
 * belong together.
 */
export function useLocaleState(): LocaleContextValue {
  // Passed as a function because hydrating reads and writes storage, which must not happen on each
  // render.
  const [wanted, setWanted] = useState(() => hydrateInitialLocale() ?? defaultLocale);
  // Texts that are loaded already make the first render complete, with no wait for the effect.
  const [{ locale, messages }, setShown] = useState<Shown>(() => {
    const { language, region } = toSupportedLocale(wanted);
    return { locale: wanted, messages: peekMessages(language, region) };
  });

  useEffect(() => {
    // If `en-US` is chosen while `fr-CA` is still loading, the cleanup marks the French request as
    // overtaken, and its late result can't replace the newer choice.
    let overtaken = false;
    const { language, region } = toSupportedLocale(wanted);
    getMessagesForLanguage(language, region).then((loaded) => {
      if (overtaken) return;
      // The loader shares one object per language and region, so identity is enough to tell that
      // these texts are shown already; returning the old state spares a render.
      setShown((shown) => (shown.messages === loaded ? shown : { locale: wanted, messages: loaded }));
    });
    return () => {
      overtaken = true;
    };
  }, [wanted]);

  const setCurrentLocale = (language: Language, region: Region) => {
    // A language that the region lacks is replaced: `fr` in `US` becomes `en-US`. A region without
    // an offered locale, such as `GB`, changes nothing.
    const next = inferSupportedLocale(language, region);
    if (!next) return;
    // Must come before `storeLocale`: `loadRegion` reads the stored region, and after the write
    // the two would be equal, leaving the old region's data in place.
    if (toSupportedLocale(next).region !== loadRegion()) clearRegionSpecificStorage();
    storeLocale(next);
    setWanted(next);
  };

  const { language, region } = toSupportedLocale(locale);
  return {
    locale,
    language,
    region,
    messages: messages ?? {},
    feCountryCode: ISOs[region] ?? ISOs[PROD_DEFAULT_REGION],
    supportedLocales,
    readableLanguages,
    readableRegions: nameRegions(messages ?? {}),
    regionDomainValues,
    determiningLocaleComplete: messages !== undefined,
    setCurrentLocale,
    setHasShownLocaleSelector,
  };
}
