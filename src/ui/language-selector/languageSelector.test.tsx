/*
 * Drives the language row and the dialog as a guest would, with fake locale setters and analytics
 * in the contexts. The fakes all write to one shared list, so a test can check the order of calls
 * across services as well as their arguments. The locale in force is en-CA in each test.
 */
import { NavigationContainer } from '@react-navigation/native';
import { screen, userEvent } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { renderWithProviders } from '#tests/renderWithProviders';
import { MParticleContext, useMParticleContext } from '@/core/analytics/analyticsContext';
import { LaunchDarklyFlag, LDContext, useLDContext } from '@/core/flags/flagContext';
import type { FlagRecord } from '@/core/flags/flagValues';
import { readableLanguages } from '@/core/locale/localeTables';
import { UclWrapper } from '../screens/UclWrapper';
import LanguageSelector from './LanguageSelector';
import LanguageSelectorModal from './LanguageSelectorModal';

/**
 * Shared by all the recorders and emptied before each test; each entry is a name followed by the
 * arguments.
 */
const calls: unknown[][] = [];
/**
 * The return type never fits any signature, so one recorder can stand in for setters, analytics
 * and press handlers alike.
 */
const record =
  (name: string) =>
  (...values: unknown[]): never => {
    calls.push([name, ...values]);
    return undefined as never;
  };
const onDismiss = record('dismiss');

/**
 * CA has two languages and English has two regions, which is the least that tells a change of
 * language, a change of region and the single-region flag apart.
 */
const locale = {
  readableLanguages,
  readableRegions: { CA: 'Canada', US: 'United States', CH: '', GB: '', DE: '', ZA: '' },
  supportedLocales: [
    { code: 'en-CA', language: 'en', region: 'CA' },
    { code: 'en-US', language: 'en', region: 'US' },
    { code: 'fr-CA', language: 'fr', region: 'CA' },
  ],
  setCurrentLocale: record('locale'),
  setHasShownLocaleSelector: record('shown'),
} as const;

function Services({ flags, children }: { flags: FlagRecord; children: ReactElement }) {
  // Only updateUserAttributes is recorded. logEvent stays as the context gives it, so the event
  // for the opened dialog doesn't appear in calls.
  const analytics = { ...useMParticleContext(), updateUserAttributes: record('attributes') };
  return (
    <LDContext value={{ ...useLDContext(), flags }}>
      <MParticleContext value={analytics}>
        <NavigationContainer>
          <UclWrapper>{children}</UclWrapper>
        </NavigationContainer>
      </MParticleContext>
    </LDContext>
  );
}

/**
 * The list is copied because `as const` makes it readonly, while the provider's values need a
 * mutable array.
 */
const show = (element: ReactElement, flags: FlagRecord = {}) =>
  renderWithProviders(<Services flags={flags}>{element}</Services>, {
    ...locale,
    supportedLocales: [...locale.supportedLocales],
  });
const apply = () => userEvent.press(screen.getByTestId('action-button-apply-language-selection'));

beforeEach(() => {
  // Empties the array in place, since the recorders hold on to this very one.
  calls.length = 0;
});

it('applies another choice before it closes, and reports the language in force until then', async () => {
  await show(<LanguageSelectorModal onModalDismiss={onDismiss} />);
  await userEvent.press(screen.getByLabelText('Select Français / CA'));
  await apply();
  // The first report comes from mounting and the second from the pick; both say en, because fr is
  // applied only by the button. Then the locale is set, the selector is marked as shown, and the
  // dialog closes.
  expect(calls).toEqual([
    ['attributes', { language: 'en' }],
    ['attributes', { language: 'en' }],
    ['locale', 'fr', 'CA'],
    ['shown'],
    ['dismiss'],
  ]);
});

it('closes without a change when the choice is the current one, or there is none', async () => {
  // A filter that refuses every region covers both cases: no radio is drawn, and the selection
  // falls back to the current locale.
  await show(<LanguageSelectorModal onModalDismiss={onDismiss} regionFilter={() => false} />);
  expect(screen.queryAllByRole('radio')).toEqual([]);
  await apply();
  expect(calls.at(-1)).toEqual(['dismiss']);
  expect(calls.map(([name]) => name)).not.toContain('locale');
});

it('has the other region ready where only that one is offered', async () => {
  await show(<LanguageSelectorModal onModalDismiss={onDismiss} regionFilter={(region) => region === 'US'} />);
  // No radio is pressed first: the dialog must start at en-US by itself, as the same language in
  // the one region allowed.
  await apply();
  expect(calls).toContainEqual(['locale', 'en', 'US']);
});

it('offers the languages of the current region alone where the flag asks for it', async () => {
  await show(<LanguageSelectorModal onModalDismiss={onDismiss} />, {
    [LaunchDarklyFlag.SINGLE_REGION_LANGUAGE_SELECTOR]: true,
  });
  expect(screen.getByText('Select language')).toBeTruthy();
  // en-CA and fr-CA remain; en-US is left out because its region isn't the current one.
  expect(screen.getAllByRole('radio')).toHaveLength(2);
  expect(screen.queryByText('Canada')).toBeNull();
});

it('tells the current language, and is inert while disabled', async () => {
  const { rerender } = await show(<LanguageSelector disabled onLanguageSelectorPress={record('press')} />);
  expect(screen.getByTestId('formatted-language')).toHaveTextContent('English (CA)');
  await userEvent.press(screen.getByTestId('formatted-language'));
  // The press lands on the text inside the button, and the disabled row passes nothing on.
  expect(calls).toEqual([]);
  // Renders the row again with the flag on, and now enabled, so its absence is due to the flag
  // alone.
  await rerender(
    <Services flags={{ [LaunchDarklyFlag.DISABLE_LOCALIZATION]: true }}>
      <LanguageSelector disabled={false} onLanguageSelectorPress={record('press')} />
    </Services>,
  );
  expect(screen.queryByTestId('formatted-language')).toBeNull();
});
