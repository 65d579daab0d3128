/*
 * Wraps the message formatter and the current locale in a small set of functions and shares them
 * through a context. The locale is captured when `createLocalization` is called, so a change of
 * language needs a new object. Outside a provider the default value answers with the ids
 * themselves.
 */
import { createContext, useContext } from 'react';
import type { IntlShape, PrimitiveType } from 'react-intl';
import type { LocaleContextValue } from './intlContext';
import type { Language, LocaleCode, Region } from './localeTables';
import type { MessageId } from './messageId';

/**
 * Limited to primitives so that the formatter returns a plain string; with React elements among
 * the values it could return nodes.
 */
type Values = Record<string, PrimitiveType>;

export interface Localization {
  getLocalizedStringById: (id: MessageId) => string;
  getLocalizedStringByIdWithValues: (id: MessageId, values: Values) => string;
  getCurrentLanguage: () => Language;
  getCurrentRegion: () => Region;
  getCurrentLocale: () => LocaleCode;
}

export const createLocalization = (
  intl: Pick<IntlShape, 'formatMessage'>,
  { language, region, locale }: Pick<LocaleContextValue, 'language' | 'region' | 'locale'>,
): Localization => ({
  getLocalizedStringById: (id) => intl.formatMessage({ id }),
  getLocalizedStringByIdWithValues: (id, values) => intl.formatMessage({ id }, values),
  getCurrentLanguage: () => language,
  getCurrentRegion: () => region,
  getCurrentLocale: () => locale,
});

/** Gives ids back as they are, in the app's first locale. */
const withoutTexts = createLocalization(
  { formatMessage: (({ id }: { id: string }) => id) as IntlShape['formatMessage'] },
  { language: 'en', region: 'CA', locale: 'en-CA' },
);

export const LocalizationContext = createContext(withoutTexts);

/** The texts as the root navigator has merged them, and the locale they are in. */
export const useLocalization = () => useContext(LocalizationContext);
