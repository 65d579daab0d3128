/*
 * Mounts the provider around a small page and changes the locale by pressing its texts, as a guest
 * would. The device's locale is mocked, while storage is the real module, so the tests can see
 * what outlasts a mount and what a change of region removes. Each press is followed by a wait for
 * the new text, since the assertions after it need the finished change.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { getLocales } from 'expo-localization';
import { FormattedMessage } from 'react-intl';
import { Text } from 'react-native';
import { LDContext, useLDContext } from '../flags/flagContext';
import WebLocalStorage, { StorageKeys } from '../storage/webLocalStorage';
import { IntlProvider } from './IntlProvider';
import { useLocale } from './intlContext';

jest.mock('expo-localization', () => ({ getLocales: jest.fn() }));

/**
 * The first text switches to French in Canada, the second to English in the United States. The
 * second also shows the current locale and a region name, so one query checks both.
 */
function Page() {
  const { locale, readableRegions, setCurrentLocale } = useLocale();
  return (
    <>
      <Text onPress={() => setCurrentLocale('fr', 'CA')}>
        <FormattedMessage id="cancel" />
      </Text>
      <Text onPress={() => setCurrentLocale('en', 'US')}>
        {locale} {readableRegions.US}
      </Text>
    </>
  );
}

const renderPage = () =>
  render(
    <IntlProvider>
      <Page />
    </IntlProvider>,
  );

// The cast lets the mock give just these two fields instead of a whole locale.
beforeEach(() => {
  jest.mocked(getLocales).mockReturnValue([{ languageTag: 'en-CA', regionCode: 'CA' }] as never);
});
// A chosen language outlasts the mount, so without this a later test could start in French and
// never find "Cancel".
afterEach(() => WebLocalStorage.clearAll());

test('the texts follow the chosen language, also at the next start', async () => {
  await renderPage();
  await userEvent.press(await screen.findByText('Cancel'));
  expect(await screen.findByText('Annuler')).toBeOnTheScreen();
  expect(screen.getByText('fr-CA États-Unis')).toBeOnTheScreen();

  // The device still reports en-CA after the new mount, so the French text can only come from the
  // remembered choice.
  await screen.unmount();
  await renderPage();
  expect(await screen.findByText('Annuler')).toBeOnTheScreen();
});

/**
 * Replaces one function of the flag context and leaves the rest as `useLDContext` gives it. The
 * provider under test has to sit below this context to find the mock.
 */
const updateUserLocale = jest.fn();
const PageWithFlags = () => (
  <LDContext value={{ ...useLDContext(), updateUserLocale }}>
    <IntlProvider>
      <Page />
    </IntlProvider>
  </LDContext>
);

test('the flag service hears of each change of language or region', async () => {
  await render(<PageWithFlags />);
  await userEvent.press(await screen.findByText('Cancel'));
  await screen.findByText('Annuler');
  expect(updateUserLocale).toHaveBeenLastCalledWith({ language: 'fr', region: 'CA' });
  // The pattern matches only the locale, because the region name beside it changes with the
  // language.
  await userEvent.press(screen.getByText(/^fr-CA/));
  await screen.findByText(/^en-US/);
  expect(updateUserLocale).toHaveBeenLastCalledWith({ language: 'en', region: 'US' });
});

test('a change of region forgets the store and cart of the old one, a change of language does not', async () => {
  WebLocalStorage.setItem(StorageKeys.STORE, { number: '7' });
  WebLocalStorage.setItem(StorageKeys.HAS_DONE_ONBOARDING, true);
  await renderPage();
  await userEvent.press(await screen.findByText('Cancel'));
  await screen.findByText('Annuler');
  // The first press went from en-CA to fr-CA: the region stayed the same, so the store must still
  // be there.
  expect(WebLocalStorage.getItem(StorageKeys.STORE)).toEqual({ number: '7' });

  await userEvent.press(screen.getByText('fr-CA États-Unis'));
  expect(await screen.findByText('en-US United States')).toBeOnTheScreen();
  expect(WebLocalStorage.getItem(StorageKeys.STORE)).toBeNull();
  // Being done with onboarding isn't tied to a region, so this entry must survive the change that
  // removes the store.
  expect(WebLocalStorage.getItem(StorageKeys.HAS_DONE_ONBOARDING)).toBe(true);
});
