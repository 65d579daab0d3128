/*
 * Loads the real message files to check that regional texts are laid over the general ones, that a
 * repeated request gets the same object, and that a missing file costs a warning instead of a
 * failure.
 */
import { defaultLogger } from '../logging/defaultLogger';
import { getMessagesForLanguage } from './getMessagesForLanguage';
import english from './messages/en';
import french from './messages/fr';

const warn = jest.spyOn(defaultLogger, 'warn');
beforeEach(() => warn.mockReset());

test('a region words some texts differently', async () => {
  const canadian = await getMessagesForLanguage('en', 'CA');
  expect(canadian).toMatchObject({ cancel: english.cancel, zipCode: 'Postal code' });
  // `en_US` points to the same file as `en`, so merging the two changes nothing.
  expect(await getMessagesForLanguage('en', 'US')).toEqual(english);
  expect(await getMessagesForLanguage('en', 'CA')).toBe(canadian);
  expect(warn).not.toHaveBeenCalled();
});

// Keys are case-sensitive, so `en_ca` is missing while `en` loads: one warning. For `xx` both
// files are missing: two. Results are cached, so a pair that was requested earlier would not warn
// again.
test.each([
  ['fr', 'US', french, 1],
  ['en', 'ca', english, 1],
  ['xx', 'YY', {}, 2],
])('%s in %s goes on without the files that are missing', async (language, region, messages, warnings) => {
  expect(await getMessagesForLanguage(language, region)).toEqual(messages);
  expect(warn).toHaveBeenCalledTimes(warnings);
});

test.each(['en_CH', 'en_GB', 'en_ZA', 'fr_CH', 'it_CH', 'de_CH', 'de_DE'])(
  '%s has both its files',
  async (locale) => {
    const [language, region] = locale.split('_');
    expect(await getMessagesForLanguage(language, region)).not.toEqual({});
    expect(warn).not.toHaveBeenCalled();
  },
);
