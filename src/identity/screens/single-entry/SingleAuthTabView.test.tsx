import { screen, userEvent } from '@testing-library/react-native';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithIdentity } from '#tests/renderWithIdentity';
import { IntlContext, useLocale } from '@/core/locale/intlContext';
import { ROUTES } from '@/core/navigation/routes';
import WebSessionStorage from '@/core/storage/webSessionStorage';
import noop from '@/core/utils/noop';
import { PortalRenderer } from '@/universal-components/PortalRenderer';
import { SingleAuthTabView } from './SingleAuthTabView';

const servers = setUpServers();

const readableLanguages = { en: 'English', fr: 'Français', de: 'Deutsch', it: 'Italiano' };
/**
 * Adds the language names and the portal outlet around the view, which the tests render as the
 * sign-up route's screen.
 */
const Screen = () => (
  <IntlContext value={{ ...useLocale(), readableLanguages }}>
    <SingleAuthTabView onLanguageSelectorPress={noop} />
    <PortalRenderer />
  </IntlContext>
);

// Stored session values would otherwise carry over from one test to the next.
beforeEach(() => WebSessionStorage.clearAll());

async function submit(email: string) {
  await renderWithIdentity({ servers, screens: { [ROUTES.SIGNUP]: Screen } });
  // An empty address skips the typing, so the press meets an untouched field.
  if (email) await userEvent.type(screen.getByTestId('single-auth-input'), email);
  await userEvent.press(screen.getByTestId('single-auth-button'));
}

it('asks for the code when the address has an account', async () => {
  await submit('robin@example.com');
  expect(await screen.findByTestId('OTP-code-input')).toBeTruthy();
});

it('opens the sign-up form for a new address', async () => {
  await submit('new@example.com');
  expect(await screen.findByTestId('signup-button')).toBeTruthy();
  expect(screen.getByDisplayValue('new@example.com')).toBeTruthy();
});

it('leads a new account on to its code', async () => {
  await submit('new@example.com');
  await userEvent.type(await screen.findByTestId('signup-name-input'), 'Ada');
  await userEvent.press(screen.getByTestId('signup-agreesToTermsOfService'));
  await userEvent.press(screen.getByTestId('signup-button'));
  expect(await screen.findByTestId('OTP-code-input')).toBeTruthy();
});

it('takes an address with an account from sign-up back to the entry', async () => {
  await submit('newer@example.com');
  const field = await screen.findByTestId('signup-email-input');
  // The form opens with the address from the entry, and typing appends; without clearing, the
  // field would hold both addresses in a row.
  await userEvent.clear(field);
  await userEvent.type(field, 'robin@example.com');
  await userEvent.type(screen.getByTestId('signup-name-input'), 'Robin');
  await userEvent.press(screen.getByTestId('signup-agreesToTermsOfService'));
  await userEvent.press(screen.getByTestId('signup-button'));
  await userEvent.press(await screen.findByText('Sign in'));
  // The entry shows the address that was typed into the sign-up form, not the one first submitted.
  expect(await screen.findByTestId('single-auth-input')).toHaveDisplayValue('robin@example.com');
});

it('keeps the address when it can’t be tried', async () => {
  // Has to come before `submit`, whose press sends the request that should fail.
  await servers.control('failure', { server: 'main', code: 'TOO_MANY_REQUESTS', status: 429 });
  await submit('robin@example.com');
  expect(await screen.findByText(/^You’ve reached the number of tries/)).toBeTruthy();
  expect(screen.getByDisplayValue('robin@example.com')).toBeTruthy();
});

it('sends nothing without an address', async () => {
  await submit('');
  expect(await screen.findByText('Please enter your email address')).toBeTruthy();
});
