/*
 * Gives everything below it a `react-intl` object with the locale's own texts merged in, and a
 * localization context made from that same object, so both agree on the messages.
 */
import { useMemo } from 'react';
import { createIntl, createIntlCache, RawIntlProvider, useIntl } from 'react-intl';
import { useLocale } from '@/core/locale/intlContext';
import { createLocalization, LocalizationContext } from '@/core/locale/localizationContext';
import { UIProvider } from '@/core/ui-state/UIProvider';
import { getMessagesForLocale } from './messageOverrides';
import { RootNavigator } from './RootNavigator';

/**
 * Kept outside the component, so formatters already made are reused when the `intl` object is
 * built anew.
 */
const formatterCache = createIntlCache();

/** Every screen reads these, so they are merged and made once for each locale. */
function useMergedMessages() {
  const outer = useIntl();
  const { language, region, locale } = useLocale();
  return useMemo(() => {
    // `createIntl` makes its own formatters from the cache, so the outer ones are left out of the
    // settings.
    const { formatters: _made, ...settings } = outer;
    // The later spread wins for the same id; a locale without overrides gives `undefined`, which
    // adds nothing.
    const messages = { ...outer.messages, ...getMessagesForLocale(outer.locale) };
    const intl = createIntl({ ...settings, messages } as Parameters<typeof createIntl>[0], formatterCache);
    return { intl, localization: createLocalization(intl, { language, region, locale }) };
  }, [outer, language, region, locale]);
}

export function LocalizedRootNavigator() {
  const { intl, localization } = useMergedMessages();
  return (
    <RawIntlProvider value={intl}>
      <LocalizationContext value={localization}>
        <UIProvider>
          <RootNavigator />
        </UIProvider>
      </LocalizationContext>
    </RawIntlProvider>
  );
}
