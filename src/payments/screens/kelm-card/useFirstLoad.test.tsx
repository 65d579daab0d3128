/*
 * Holds back the answer to the request that stores the typed card, moves the clock on by three
 * hours, then lets the answer through. The guest must see the failure text, and no request that
 * makes a KelmCard may have gone out.
 */
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { findEnabled } from '#tests/findEnabled';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { settings } from '@/core/config/settings';
import { LaunchDarklyFlag } from '@/core/flags/flagContext';
import { routes } from '@/core/navigation/routes';
import { LoadPrepaidCard } from './LoadPrepaidCardModal';

const servers = setUpServers();

it('loads no KelmCard hours later, when the phone has slept while the typed card was being saved', async () => {
  await resetOrdering(servers);
  settings.config.urls = { firstData: `${servers.addresses.services}/card-vault` };
  const app = await renderWithOrdering({
    servers,
    email: 'camille@example.com',
    screens: { [routes.accountLoadPrepaidCard]: LoadPrepaidCard },
    flags: { [LaunchDarklyFlag.AUTO_FILL_TEST_CARD]: true },
  });
  await app.open(routes.accountLoadPrepaidCard);
  await fireEvent.changeText(await screen.findByTestId('expiry'), '1245');
  // Held before the press, or the card could be stored before the clock moves.
  const answer = await servers.hold({ operation: 'AddCreditAccount' });
  await userEvent.press(await findEnabled(() => screen.findByTestId('load-kelm-card')));
  // Once this request is out, `createCard` has already noted the time of the press, so the three
  // hours fall between the press and the load.
  await waitFor(() => expect(app.sent('AddCreditAccount')).toHaveLength(1));
  jest.setSystemTime(Date.now() + 3 * 60 * 60_000);
  await answer();
  expect(await screen.findByText(/^We couldn’t load your KelmCard/)).toBeOnTheScreen();
  expect(app.sent('AddGiftAccount')).toEqual([]);
});
