/*
 * Tests the currency formatters directly with a table of guests and regions, then the store
 * confirmation through a rendered UIProvider. For the latter, Reader copies the context's helpers
 * into a variable at each render, so the test calls them and reads them again after the flag has
 * changed.
 */
import { act } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { LaunchDarklyFlag, LDContext } from '@/core/flags/flagContext';
import {
  getCurrencySymbol,
  getFormatCurrencyForLocale,
  getFormatCurrencyForUser,
} from './currencyFormatters';
import { UIProvider } from './UIProvider';
import { type UIHelpers, useUIContext } from './uiHelperContext';

const american = { details: { isoCountryCode: 'USA' } };
const german = { details: { isoCountryCode: 'DEU' } };
/**
 * Replaced whenever Reader renders, so it must be read afresh after each act or rerender.
 */
let helpers: UIHelpers;
function Reader() {
  helpers = useUIContext();
  return null;
}
/**
 * Intl puts no-break spaces between amount and sign in some locales, as in French. They become
 * ordinary ones so that the table can be typed plainly.
 */
const plain = (text: string) => text.replace(/\s/g, ' ');

// The columns after the region are the amount in the region's currency, the amount in the guest's
// own, and the bare sign. An American in Canada sees CA$12.50 and US$12.50, since a plain dollar
// sign would be ambiguous away from home.
it.each([
  [null, 'en', 'CA', '$12.50', '$12.50', '$'],
  [null, 'fr', 'CA', '12,50 $', '12,50 $', '$'],
  [american, 'en', 'CA', 'CA$12.50', 'US$12.50', 'CA$'],
  [american, 'en', 'US', '$12.50', '$12.50', '$'],
  [german, 'en', 'US', 'US$12.50', '€12.50', 'US$'],
  [{ details: { isoCountryCode: 'FRA' } }, 'en', 'CA', '$12.50', '$12.50', '$'],
])('writes money for %j in %s-%s', (user, language, region, forLocale, forUser, symbol) => {
  const format = getFormatCurrencyForLocale({ user, language, region });
  // Amounts are given in cents, so 1250 stands for 12.50.
  expect(plain(format(1250))).toBe(forLocale);
  expect(getCurrencySymbol(format)).toBe(symbol);
  const locale = `${language}-${region}`;
  expect(plain(getFormatCurrencyForUser({ user, locale, region })(1250))).toBe(forUser);
});

it('the checkout asks to confirm the store while the flag is on, and forgets what is said while it is off', async () => {
  const app = (isOn: boolean) => (
    <LDContext
      value={
        { flags: { [LaunchDarklyFlag.ENABLE_STORE_CONFIRMATION_MODAL]: isOn }, flagOverrides: {} } as never
      }
    >
      <UIProvider>
        <Reader />
      </UIProvider>
    </LDContext>
  );
  const { rerender } = await renderWithProviders(app(false));
  // Said while the flag is off, so it must leave no trace: after the rerender the checkout asks
  // all the same.
  await act(() => helpers.shouldConfirmStoreOnCheckout(false));
  expect(helpers.confirmStoreOnCheckout).toBe(false);
  await rerender(app(true));
  expect(helpers.confirmStoreOnCheckout).toBe(true);
  // The same call now counts, because the flag is on.
  await act(() => helpers.shouldConfirmStoreOnCheckout(false));
  expect(helpers.confirmStoreOnCheckout).toBe(false);
});
