/*
 * Tests two pages inside the app against miniature servers: the phone number filled in from a
 * marketing link, and the retry on the support page. The servers start once for the whole file and
 * are reset before each test.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { startMiniatureServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { routes } from '@/core/navigation/routes';
import { Support } from '../../support/screens/Support';
import { BRAZE_ID_PARAM } from '../sign-up-home/campaign';
import { CompletePhoneFromBrazeId } from './info/CompletePhoneFromBrazeId';

let servers: Awaited<ReturnType<typeof startMiniatureServers>>;
beforeAll(async () => {
  servers = await startMiniatureServers();
});
beforeEach(() => resetOrdering(servers));
afterAll(() => servers.stop());

it('fills in the phone number that a marketing link stands for', async () => {
  const setFieldValue = jest.fn();
  const screens = { [routes.info]: () => <CompletePhoneFromBrazeId setFieldValue={setFieldValue} /> };
  const app = await renderWithOrdering({ servers, screens, storeNumber: null });
  // The signed-in guest's own id serves as the id in the link.
  await app.open(routes.info, { [BRAZE_ID_PARAM]: app.auth.user?.cognitoId });
  // Compares the whole list of calls, so a second call or another field would fail the test too.
  await waitFor(() => expect(setFieldValue.mock.calls).toEqual([['phoneNumber', '+14165550123']]));
});

it('offers another try when the support topics don’t come', async () => {
  const app = await renderWithOrdering({
    servers,
    screens: { [routes.support]: Support },
    storeNumber: null,
  });
  // Set up before the page opens, so that its first request meets the failure. Nothing lifts it
  // afterwards: the test counts on the retry getting through.
  await act(() =>
    servers.control('failure', { operation: 'GetSupportData', code: 'BAD_USER_INPUT', status: 400 }),
  );
  await app.open(routes.support);
  await fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('An order')).toBeOnTheScreen();
});
