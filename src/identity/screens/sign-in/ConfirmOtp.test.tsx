import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithIdentity } from '#tests/renderWithIdentity';
import { ROUTES } from '@/core/navigation/routes';
import { Cognito } from '@/core/session/session';
import type { AuthContextValue } from '../../authContext';
import { ConfirmOtp } from './ConfirmOtp';

const servers = setUpServers();
let auth: AuthContextValue;

afterEach(() => Cognito.signOut());

const entry = () => screen.findByTestId('OTP-code-input');
const type = async (text: string) => fireEvent.changeText(await entry(), text);
const refuse = (operation: string) =>
  servers.control('failure', { server: 'main', operation, code: 'TOO_MANY_REQUESTS', status: 429 });

beforeEach(async () => {
  await servers.control('reset', {});
  await renderWithIdentity({
    servers,
    screens: { [ROUTES.SIGNUP]: ConfirmOtp, [ROUTES.HOME]: () => null },
    onAuth: (value) => {
      auth = value;
    },
  });
  await act(() => auth.signIn({ email: 'robin@example.com', navigateOnSuccess: false }));
});

it('takes nothing but the digits of a code, and checks a complete one by itself', async () => {
  await type('12');
  for (const text of ['12a', '123 456', '1234567']) {
    await type(text);
    expect(await entry()).toHaveDisplayValue('12');
  }
  await type('');
  expect(await entry()).toHaveDisplayValue('');

  const [{ code = '' } = {}] = await servers.readOutbox();
  await type(code === '111111' ? '222222' : '111111');
  expect(await screen.findByText(/not the code we sent/)).toBeTruthy();
  expect(await entry()).toHaveDisplayValue(/^(1|2){6}$/);
  await type(code);
  await waitFor(() => expect(auth.isAuthenticated).toBe(true));
});

it('checks a code once more after a failure of the servers', async () => {
  const [{ code = '' } = {}] = await servers.readOutbox();
  await servers.control('failure', { server: 'main', operation: 'ValidateOtp', status: 503 });
  await type(code);
  expect(await screen.findByText(/couldn’t sign you in/)).toBeTruthy();
  await userEvent.press(screen.getByText('Try again'));
  await waitFor(() => expect(auth.isAuthenticated).toBe(true));
});

it('says when too many codes were asked for, and forgets it with the next attempt', async () => {
  await type('000000');
  const sendAgain = await screen.findByText('Send the code again');
  await refuse('ResendCurrentLoginOtp');
  await userEvent.press(sendAgain);
  expect(await screen.findByText('Please try again later.')).toBeTruthy();
  expect(screen.queryByText(/not the code we sent/)).toBeNull();

  await refuse('CreateOtp');
  await userEvent.press(await screen.findByText('Get a new code'));
  expect(await screen.findByText(/^You’ve reached the number of tries/)).toBeTruthy();

  await userEvent.press(await screen.findByText('Get a new code'));
  expect(await screen.findByText('We’ve sent you a new code.')).toBeTruthy();
  expect(screen.queryByText(/number of tries/)).toBeNull();
});
