import { createContext, useContext } from 'react';
import type { CountryIso } from './countryCodes';
import type { Language, LocaleCode, Region } from './localeTables';

export interface SupportedLocale {
  code: LocaleCode;
  language: Language;
  region: Region;
}

export interface LocaleContextValue {
  /** Language and region in one text, such as "fr-CA". */
  locale: LocaleCode;
  language: Language;
  region: Region;
  messages: Record<string, string>;
  /** The region's three-letter country code, as the servers want it. */
  feCountryCode: CountryIso;
  supportedLocales: SupportedLocale[];
  readableLanguages: Record<Language, string>;
  readableRegions: Record<Region, string>;
  /** The ending of the chain's web address in each region, such as "ca". */
  regionDomainValues: Record<Region, string>;
  determiningLocaleComplete: boolean;
  setCurrentLocale: (language: Language, region: Region) => void;
  setHasShownLocaleSelector: () => void;
}

/** Empty outside `IntlProvider`. */
export const IntlContext = createContext({} as LocaleContextValue);

export const useLocale = () => useContext(IntlContext);
