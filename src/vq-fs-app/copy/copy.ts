import { en } from './en';
import { fr } from './fr';

export const Language = {
  En: 'en',
  Fr: 'fr',
} as const;
export type Language = (typeof Language)[keyof typeof Language];

export type Copy = typeof en;

const copyTable: Record<Language, Copy> = { en, fr };

let currentLanguage: Language = Language.En;

/** Takes the host's language code. A language without a table reads English. */
export function initializeCopy(language: string = Language.En) {
  currentLanguage = language === Language.Fr ? Language.Fr : Language.En;
}

export const getLanguage = () => currentLanguage;

export const getCopy = (language: Language = currentLanguage): Copy => copyTable[language];

/** Replaces placeholders like `${name}`. Those without a value are left in the text. */
export const interpolate = (text: string, values: Record<string, string | number | null | undefined>) =>
  text.replace(/\$\{([^}]+)\}/g, (placeholder, name: string) =>
    Object.hasOwn(values, name) ? String(values[name] ?? '') : placeholder,
  );

/** Error messages are in English only, so French guests get a general one. */
export const describeForGuest = (englishError: string) =>
  currentLanguage === Language.En ? englishError : getCopy().Global.Error.toast;
