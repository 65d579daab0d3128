/*
 * Builds the web address of a partner's card form from a host, a form type and a token. The
 * settings hold separate hosts for test and for live use.
 */
import { daylight } from '@/brand/palette';
import { getFinancialSettings } from '@/core/mini-apps/financialServices';
import { createSchemeColors } from '@/vq-design-system/src/theme/schemeColors';
import { getLanguage } from '../../copy/copy';
import { type FormType, formPaths } from './forms';

export function getFormHost(testEnvironment: boolean) {
  const { cardFormHost = '', cardFormTestHost = '' } = getFinancialSettings();
  return testEnvironment ? cardFormTestHost : cardFormHost;
}

interface FormAddress {
  host: string;
  formType: FormType;
  token: string;
  urlSearchParams?: Record<string, string>;
}

/** The partner's pages are light by day and by night, so they get the day's colours. */
export function getFormAddress({ host, formType, token, urlSearchParams }: FormAddress) {
  const { coffeeBrown, alwaysRed, freshWhite } = createSchemeColors(daylight).base;
  // `urlSearchParams` is spread last, so a caller can replace the token or a colour by using the
  // same key.
  const query = new URLSearchParams({
    token,
    textColor: coffeeBrown,
    buttonBackgroundColor: alwaysRed,
    buttonBackgroundColorHover: alwaysRed,
    buttonTextColor: freshWhite,
    ...urlSearchParams,
  });
  // The template turns the query into encoded text. Form type 2 in `en` gives the path
  // `/v1/forms/card/en-CA/pin`.
  return `${host}${formPaths[formType](getLanguage())}?${query}`;
}
