import { type Locale, LocaleEnum } from '../model/enums';
import { EN_TRANSLATIONS, type TextKey } from './en';
import { FR_TRANSLATIONS } from './fr';

const tables = { en_CA: EN_TRANSLATIONS, en_US: EN_TRANSLATIONS, fr_CA: FR_TRANSLATIONS };

let active: Locale = LocaleEnum.enCA;

/** The game's root chooses the language before it draws, and draws everything anew for another. */
export const i18n = {
  changeLanguage(locale: Locale) {
    active = locale;
  },
  t: (key: TextKey, values: Record<string, string | number | undefined> = {}) =>
    tables[active][key].replace(/\{\{(\w+)\}\}/g, (_, name) => String(values[name] ?? '')),
};

export const customT = i18n.t;

/** The game's locale for a language of the host. */
export function convertToLocale(language: string): Locale {
  const known = Object.values(LocaleEnum).find((locale) => locale === language);
  if (known) return known;
  if (/^en[-_]us$/i.test(language)) return LocaleEnum.enUS;
  return /^fr([-_]?.\w*)?$/i.test(language) ? LocaleEnum.frCA : LocaleEnum.enCA;
}

const DAY_SECONDS = 86_400;

/** Whole days while there are several, then hours, minutes and seconds. */
export function formatTimeLeft(seconds: number) {
  if (seconds >= 2 * DAY_SECONDS) return customT('days', { days: Math.floor(seconds / DAY_SECONDS) });
  return [seconds / 3600, (seconds % 3600) / 60, seconds % 60]
    .map((part) => String(Math.floor(part)).padStart(2, '0'))
    .join(':');
}
