/*
 * Runs the card against a real Apollo client whose link is under the test's control, so a request
 * stays open until the test answers it. The link counts requests in `requests` and leaves the
 * means to finish the latest one in `answer`; both are shared by all tests here. `show` supplies
 * the flag, the user and the toast function that decide what the card draws and where it reports.
 */
import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, screen, userEvent } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { LaunchDarklyFlag, LDContext } from '@/core/flags/flagContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { ToastContext } from '@/ui/toasts/toastContext';
import { AuthContext } from '../authContext';
import { VerifyEmailCard } from './VerifyEmailCard';

const createToast = jest.fn();
let requests = 0;
/**
 * Each new request overwrites this, so it must be called after the press it answers. Without data
 * it fails the request as a network error would.
 */
let answer: (data?: object) => void;
/**
 * The counter goes up when Apollo subscribes, that is, when an operation is really carried out.
 */
const link = new ApolloLink(
  () =>
    new Observable((observer) => {
      requests += 1;
      answer = (data) => {
        if (!data) return observer.error(new Error('offline'));
        observer.next({ data });
        observer.complete();
      };
    }),
);

/**
 * The contexts hold only the fields these tests need; the `as never` casts let such partial values
 * pass the type check.
 */
const show = (emailVerified: boolean, isFlagOn = true) =>
  renderWithProviders(
    <ApolloProvider client={new ApolloClient({ link, cache: new InMemoryCache() })}>
      <LDContext
        value={
          {
            flags: { [LaunchDarklyFlag.ENABLE_AUTO_SIGN_IN_ON_SIGN_UP]: isFlagOn },
            flagOverrides: {},
          } as never
        }
      >
        <AuthContext value={{ user: { details: { email: 'ann@example.com', emailVerified } } } as never}>
          <ToastContext value={{ createToast }}>
            <VerifyEmailCard />
          </ToastContext>
        </AuthContext>
      </LDContext>
    </ApolloProvider>,
  );

// Each row breaks one of the two conditions: the first has the flag on but a confirmed address,
// the second an unconfirmed address but the flag off.
it.each([
  ['a confirmed address', true, true],
  ['the flag off', false, false],
])('shows nothing with %s', async (_, emailVerified, isFlagOn) => {
  await show(emailVerified, isFlagOn);
  expect(screen.queryByTestId('verify-email-link')).toBeNull();
});

it.each([
  ['success', { resendVerificationEmail: true }, 'The email is on its way. Check your inbox.'],
  ['error', undefined, 'Something went wrong. Please try again.'],
])('sends the e-mail once and tells of %s', async (variant, data, text) => {
  // Keeps the expected failure of the second row out of the test output.
  jest.spyOn(defaultLogger, 'error').mockReturnValue(undefined);
  await show(false);
  expect(screen.getByText(/ann@example.com/)).toBeOnTheScreen();
  const button = screen.getByTestId('verify-email-link');
  await userEvent.press(button);
  // The request is still open here, because nothing has called `answer` yet.
  expect(button).toBeDisabled();
  await act(async () => answer(data));
  // The mock isn't cleared between rows, so only the last call counts. The slice compares variant
  // and text and ignores further arguments.
  expect(createToast.mock.lastCall?.slice(0, 2)).toEqual([variant, text]);
  expect(button).toBeEnabled();
});

it('sends one e-mail for a double tap', async () => {
  await show(false);
  // Earlier tests have raised the shared counter, so it starts again from zero here.
  requests = 0;
  const button = screen.getByTestId('verify-email-link');
  // Both presses happen in one `act`, before a render can disable the button. Calling the handler
  // directly gets round the wait between presses of `userEvent`, so the limit to one request can't
  // rest on `isDisabled` alone.
  await act(async () => {
    button.props.onClick({});
    button.props.onClick({});
  });
  expect(requests).toBe(1);
});
