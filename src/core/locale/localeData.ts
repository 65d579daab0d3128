import type { Locale } from 'date-fns';
import { enCA } from 'date-fns/locale/en-CA';
import { enUS } from 'date-fns/locale/en-US';
import { frCA } from 'date-fns/locale/fr-CA';

/** How dates are written in each locale. */
export const LOCALE_DATA: Record<string, { dateFormat: Locale } | undefined> = {
  'en-CA': { dateFormat: enCA },
  'en-US': { dateFormat: enUS },
  'fr-CA': { dateFormat: frCA },
};
