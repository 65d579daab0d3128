import type { PropsWithChildren } from 'react';
import { IntlContext, type LocaleContextValue, useLocale } from '@/core/locale/intlContext';

const regions = {
  supportedLocales: [
    { code: 'en-CA', language: 'en', region: 'CA' },
    { code: 'en-US', language: 'en', region: 'US' },
  ],
  readableLanguages: { en: 'English' },
  readableRegions: { CA: 'Canada', US: 'United States' },
} as Partial<LocaleContextValue>;

/** Offers a second region around `children`, so that a test can change to it. */
export const TwoRegions = ({ children }: PropsWithChildren) => (
  <IntlContext value={{ ...useLocale(), ...regions }}>{children}</IntlContext>
);
