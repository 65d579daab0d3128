import { useLocale } from '@/core/locale/intlContext';
import type { Language, Region } from '@/core/locale/localeTables';

export interface LocaleSelection {
  langKey: Language;
  regionKey: Region;
}

/** The one place where a guest's choice of language and region is applied. */
export function useChangeLocale({ langKey, regionKey }: LocaleSelection) {
  const { setCurrentLocale, setHasShownLocaleSelector } = useLocale();
  return {
    changeLocale() {
      setCurrentLocale(langKey, regionKey);
      setHasShownLocaleSelector();
    },
  };
}
