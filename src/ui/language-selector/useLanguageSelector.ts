import { useState } from 'react';
import { useLocale } from '@/core/locale/intlContext';
import type { Language, LocaleCode, Region } from '@/core/locale/localeTables';
import { useApplyLocale } from './useChangeLocale';

/** Empty texts stand for what isn't chosen yet. */
export interface PartialSelection {
  langKey: Language | '';
  regionKey: Region | '';
}

export interface LanguageSelectorState extends PartialSelection {
  region: Region | '';
  /** The locale that the choice makes; empty while it makes none. */
  locale: LocaleCode | '';
  setSelectedLocale: (selection: PartialSelection) => void;
  setCurrentLocale: (langKey: Language, regionKey: Region) => void;
}

/** Holds a choice of language and region until it is applied. It starts from the given one, else the locale in force. */
export function useLanguageSelector(initial?: PartialSelection): LanguageSelectorState {
  const { language, region, supportedLocales } = useLocale();
  const setCurrentLocale = useApplyLocale();
  const [selection, setSelectedLocale] = useState(initial ?? { langKey: language, regionKey: region });
  const chosen = supportedLocales.find(
    (locale) => locale.language === selection.langKey && locale.region === selection.regionKey,
  );
  return {
    ...selection,
    region: selection.regionKey,
    locale: chosen?.code ?? '',
    setSelectedLocale,
    setCurrentLocale,
  };
}
