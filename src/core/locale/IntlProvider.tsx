/*
 * Takes the locale state from `useLocaleState` and hands it down twice: whole through
 * `IntlContext`, and as locale and messages to react-intl's provider. Effects carry a change of
 * locale, language or region out to the `Intl` polyfills, the page language, the logging context
 * and the flag context. Children stay unrendered until the first load of texts has settled.
 */
import { type PropsWithChildren, useEffect } from 'react';
import { IntlProvider as MessageFormatter } from 'react-intl';
import { setPageLanguage } from '@/platform/pageLanguage';
import { isTest } from '../config/environment';
import { useLDContext } from '../flags/flagContext';
import { addLoggingContext } from '../logging/loggingContext';
import noop from '../utils/noop';
import { IntlContext } from './intlContext';
import { polyfillListFormatLocale, polyfillPluralRules } from './localePolyfills';
import { defaultLocale } from './localeTables';
import { useLocaleState } from './useLocaleState';

const isAutomated = isTest || Boolean(globalThis.navigator?.webdriver);
/** Automated runs silence the formatter's own error reports. */
const errorReport = isAutomated ? { onError: noop } : {};

/** Stands inside the flag provider and around everything that shows a text. */
export function IntlProvider({ children }: PropsWithChildren) {
  const value = useLocaleState();
  const { locale, language, region, messages, determiningLocaleComplete } = value;
  const { updateUserLocale } = useLDContext();

  // The polyfills load asynchronously and nothing here waits for them, so children may render
  // before they have arrived.
  useEffect(() => {
    polyfillListFormatLocale(locale);
    polyfillPluralRules(locale);
    setPageLanguage(locale);
  }, [locale]);

  // What `addLoggingContext` returns becomes the effect's cleanup, whereas the effect after it
  // drops its result with `void`.
  useEffect(() => addLoggingContext({ region }), [region]);
  useEffect(() => void updateUserLocale({ language, region }), [updateUserLocale, language, region]);

  return (
    <IntlContext value={value}>
      <MessageFormatter defaultLocale={defaultLocale} locale={locale} messages={messages} {...errorReport}>
        {determiningLocaleComplete && children}
      </MessageFormatter>
    </IntlContext>
  );
}
