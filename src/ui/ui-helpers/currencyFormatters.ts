import { isWebPlatform } from '@/core/config/environment';
import { getCountryAndCurrencyCodes, ISOs, ISOsToRegions } from '@/core/locale/countryCodes';
import { PROD_DEFAULT_REGION } from '@/core/locale/localeTables';
import { formatCurrency } from '@/core/money/money';

interface Guest {
  details?: { isoCountryCode?: string | null } | null;
}

interface UserFormat {
  user?: Guest | null;
  /** Language and region: "fr-CA". */
  locale: string;
  region: string;
}

interface LocaleFormat {
  user?: Guest | null;
  language: string;
  region: string;
}

export type CurrencyFormatter = (cents: number) => string;

/** On the web product a guest at home needs no "CA" before the sign. */
const displayFor = (isAtHome: boolean) => (isWebPlatform() && isAtHome ? 'narrowSymbol' : 'symbol');

/** Writes amounts in the currency of the guest's own country. */
export function getFormatCurrencyForUser({ user, locale, region }: UserFormat): CurrencyFormatter {
  const country = user?.details?.isoCountryCode || PROD_DEFAULT_REGION;
  const { countryCode, currencyCode } = getCountryAndCurrencyCodes(ISOs[country]);
  const currencyDisplay = displayFor(countryCode === region);
  return (amount) => formatCurrency({ language: locale, currency: currencyCode, currencyDisplay, amount });
}

/** Writes amounts in the currency of the app's region, as the guest is used to at home. */
export function getFormatCurrencyForLocale({ user, language, region }: LocaleFormat): CurrencyFormatter {
  const homeRegion = ISOsToRegions[user?.details?.isoCountryCode ?? ''] ?? PROD_DEFAULT_REGION;
  const { currencyCode } = getCountryAndCurrencyCodes(ISOs[region]);
  const currencyDisplay = displayFor(homeRegion === region);
  return (amount) =>
    formatCurrency({
      language: `${language}-${homeRegion}`,
      currency: currencyCode,
      currencyDisplay,
      amount,
    });
}

/** The sign that a formatter writes beside the amount. */
export const getCurrencySymbol = (format: CurrencyFormatter) =>
  format(0)
    .replace(/\d+[.,]\d+/, '')
    .trim();
