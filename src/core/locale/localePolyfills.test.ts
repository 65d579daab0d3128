/*
 * Takes services away from the global `Intl` and checks that the polyfills restore them, leave an
 * engine's own ones alone and can load their locale data. The originals are captured up front and
 * put back after each test, because `Intl` is shared by the whole file.
 */
import { defaultLogger } from '../logging/defaultLogger';
import { polyfillListFormatLocale, polyfillPluralRules } from './localePolyfills';

const warn = jest.spyOn(defaultLogger, 'warn');
const own = { ListFormat: Intl.ListFormat, PluralRules: Intl.PluralRules, Locale: Intl.Locale };

/**
 * The properties stay configurable and writable so that a polyfill, and later the restoring call,
 * can replace them again.
 */
const replace = (services: Partial<typeof own>) => {
  for (const [name, value] of Object.entries(services))
    Object.defineProperty(Intl, name, { value, configurable: true, writable: true });
};

beforeEach(() => warn.mockReset());
afterEach(() => replace(own));

test('an engine that has the services keeps its own', async () => {
  await polyfillListFormatLocale('fr-CA');
  await polyfillPluralRules('fr-CA');
  expect(Intl).toMatchObject(own);
});

test('an engine without them learns to write lists and plurals', async () => {
  replace({ ListFormat: undefined, PluralRules: undefined, Locale: undefined });
  await Promise.all([polyfillListFormatLocale('fr-CA'), polyfillPluralRules('fr-CA')]);
  expect(new Intl.ListFormat('fr-CA').format(['thé', 'café'])).toBe('thé et café');
  // French treats zero as singular; English rules would answer `other`.
  expect(new Intl.PluralRules('fr-CA').select(0)).toBe('one');

  // Lists in a locale without data fall back to the English data, and that brings no warning.
  await polyfillListFormatLocale('es-MX');
  expect(new Intl.ListFormat('en-US').format(['tea', 'coffee', 'milk'])).toBe('tea, coffee, and milk');
  expect(warn).not.toHaveBeenCalled();

  // Plural rules have no fallback: `es` is not in their table, so the error is logged.
  await polyfillPluralRules('es-MX');
  expect(warn).toHaveBeenCalledTimes(1);
});

test.each([
  ['en-CA', 'a and b'],
  ['en-CH', 'a and b'],
  ['en-DE', 'a and b'],
  ['en-GB', 'a and b'],
  ['en-NZ', 'a and b'],
  ['en-ZA', 'a and b'],
  ['de-CH', 'a und b'],
  ['de-DE', 'a und b'],
  ['fr-CH', 'a et b'],
  ['it-CH', 'a e b'],
])('the data for %s can be loaded', async (locale, list) => {
  // A module runs once per registry. Without isolation, a polyfill imported for an earlier row
  // would not run again, and the service just removed would stay missing.
  await jest.isolateModulesAsync(async () => {
    replace({ ListFormat: undefined, PluralRules: undefined });
    const polyfills = await import('./localePolyfills');
    await polyfills.polyfillListFormatLocale(locale);
    await polyfills.polyfillPluralRules(locale);
  });

  expect(new Intl.ListFormat(locale).format(['a', 'b'])).toBe(list);
  expect(Intl.PluralRules.supportedLocalesOf(locale)).toEqual([locale]);
});
