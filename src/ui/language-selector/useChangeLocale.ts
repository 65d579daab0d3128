import { useLocale } from '@/core/locale/intlContext';
import type { Language, Region } from '@/core/locale/localeTables';

export interface LocaleSelection {
  langKey: Language;
  regionKey: Region;
}

/** The one place where a guest's choice of language and region is applied. */
export function useApplyLocale() {
  const { setCurrentLocale, setHasShownLocaleSelector } = useLocale();
  return (langKey: Language, regionKey: Region) => {
    setCurrentLocale(langKey, regionKey);
    setHasShownLocaleSelector();
  };
}

export function useChangeLocale({ langKey, regionKey }: LocaleSelection) {
  const applyLocale = useApplyLocale();
  return { changeLocale: () => applyLocale(langKey, regionKey) };
}
