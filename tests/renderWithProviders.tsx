import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { IntlProvider as MessageFormatter } from 'react-intl';
import { IntlContext, type LocaleContextValue } from '@/core/locale/intlContext';
import english from '@/core/locale/messages/en';
import french from '@/core/locale/messages/fr';
import noop from '@/core/utils/noop';
import { closeAllToasts } from '@/kit/toasts/toasts';

const englishCanada: Partial<LocaleContextValue> = {
  locale: 'en-CA',
  language: 'en',
  region: 'CA',
  messages: english,
  feCountryCode: 'CAN',
  determiningLocaleComplete: true,
  setCurrentLocale: noop,
  setHasShownLocaleSelector: noop,
};
export const frenchCanada: Partial<LocaleContextValue> = {
  locale: 'fr-CA',
  language: 'fr',
  messages: french,
};

/** Renders with texts and a locale: Canadian English, but for what the test says. */
export function renderWithProviders(element: ReactElement, locale: Partial<LocaleContextValue> = {}) {
  const value = { ...englishCanada, ...locale } as LocaleContextValue;
  // Toasts outlive their screen, so the last test's may still be there.
  closeAllToasts();
  return render(element, {
    wrapper: ({ children }) => (
      <IntlContext value={value}>
        <MessageFormatter defaultLocale="en-US" locale={value.locale} messages={value.messages}>
          {children}
        </MessageFormatter>
      </IntlContext>
    ),
  });
}
