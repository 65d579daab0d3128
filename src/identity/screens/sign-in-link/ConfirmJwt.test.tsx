/*
 * Follows a sign-in link from the e-mail to the screen that confirms it, against miniature
 * servers. Each case asks for a link, opens it and compares the toasts with those expected, then
 * opens the same link again. The guest is either signed in already or signed in by the link.
 */
import { act, waitFor } from '@testing-library/react-native';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { addToastListener } from '@/core/events/toastChannel';
import { ROUTES } from '@/core/navigation/routes';
import { requestJson } from '@/platform/services/http';
import { ConfirmJwt } from './ConfirmJwt';

const servers = setUpServers();
beforeEach(() => resetOrdering(servers));

const ROBIN = 'robin@example.com';

it.each([
  ['tells a guest who is signed in', ROBIN, [{ variant: 'success', messageId: 'userEmailVerified' }]],
  ['doesn’t tell one whom the link signs in', null, []],
])('%s that their address is verified', async (_, email, expected) => {
  const screens = { [ROUTES.CONFIRM_JWT]: ConfirmJwt, [ROUTES.HOME_TAB]: () => null };
  const app = await renderWithOrdering({ servers, storeNumber: null, email, screens });
  // Asks the server directly for the e-mail; the link is then read from the outbox, and its search
  // parameters become those of the screen.
  const query = `mutation { signInJwt(input: { email: "${ROBIN}" }) }`;
  await requestJson(`${servers.addresses.main}/graphql`, { body: { query } });
  const [{ link = '' }] = (await servers.readOutbox()) as { link?: string }[];
  const toasts = jest.fn();
  const stop = addToastListener(toasts);

  await app.open(ROUTES.CONFIRM_JWT, Object.fromEntries(new URL(link).searchParams));
  await waitFor(() => expect(app.auth.user?.details.emailVerified).toBe(true));
  // An unwanted toast could still come after the address counts as verified. The pause gives it
  // time, or the empty list would prove little.
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(toasts.mock.calls.flat()).toEqual(expected);

  // The link has been used by now.
  await app.open(ROUTES.CONFIRM_JWT, Object.fromEntries(new URL(link).searchParams));
  // The listener still counts the earlier toasts, so one more is expected: 2 calls in the first
  // case, 1 in the second, where the first visit has signed the guest in.
  await waitFor(() => expect(toasts).toHaveBeenCalledTimes(expected.length + 1));
  stop();
  expect(toasts).toHaveBeenLastCalledWith({ variant: 'success', messageId: 'userEmailVerified' });
});
