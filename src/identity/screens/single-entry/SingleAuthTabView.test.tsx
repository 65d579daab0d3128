import { screen, userEvent } from '@testing-library/react-native';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithIdentity } from '#tests/renderWithIdentity';
import { IntlContext, useLocale } from '@/core/locale/intlContext';
import { ROUTES } from '@/core/navigation/routes';
import noop from '@/core/utils/noop';
import { SingleAuthTabView } from './SingleAuthTabView';

const servers = setUpServers();

const readableLanguages = { en: 'English', fr: 'Français', de: 'Deutsch', it: 'Italiano' };
const Screen = () => (
  <IntlContext value={{ ...useLocale(), readableLanguages }}>
    <SingleAuthTabView onLanguageSelectorPress={noop} />
  </IntlContext>
);

async function submit(email: string) {
  await renderWithIdentity({ servers, screens: { [ROUTES.SIGNUP]: Screen } });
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

it('keeps the address when it can’t be tried', async () => {
  await servers.control('failure', { server: 'main', code: 'TOO_MANY_REQUESTS', status: 429 });
  await submit('robin@example.com');
  expect(await screen.findByText(/^You’ve reached the number of tries/)).toBeTruthy();
  expect(screen.getByDisplayValue('robin@example.com')).toBeTruthy();
});

it('sends nothing without an address', async () => {
  await submit('');
  expect(await screen.findByText('Please enter your email address')).toBeTruthy();
});
