/*
 * Wraps an example in navigation, a fixed Canadian English locale, the theme and the UI state, so
 * that shared pieces can be drawn outside the app.
 */
import { NavigationContainer } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { IntlContext, type LocaleContextValue } from '@/core/locale/intlContext';
import { theme, UclProvider } from '@/universal-components';
import { UIProvider } from '../ui-helpers/UIProvider';

/**
 * Just these three fields are set; the cast below hides that from the type checker, and anything
 * else read from the context is undefined.
 */
const englishCanada: Partial<LocaleContextValue> = { locale: 'en-CA', language: 'en', region: 'CA' };

/** What shared pieces need around them. Links lead nowhere here. */
export const Frame = ({ children }: PropsWithChildren) => (
  <NavigationContainer>
    <IntlContext value={englishCanada as LocaleContextValue}>
      <UclProvider theme={theme}>
        <UIProvider>{children}</UIProvider>
      </UclProvider>
    </IntlContext>
  </NavigationContainer>
);
