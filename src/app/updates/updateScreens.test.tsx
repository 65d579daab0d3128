/*
 * Presses the buttons of the two update screens and counts what follows: a store page opened or a
 * restart. `reloadAsync` is replaced, so nothing really restarts, while the screens themselves are
 * rendered with their providers.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { NetworkContext } from '@/api/network/networkContext';
import { settings } from '@/core/config/settings';
import { AppflowUpdateProgress } from './AppflowUpdateProgress';
import { AppUpdateSheet } from './AppUpdateSheet';
import { VersionUpdateVariations } from './appVersions';
import { reloadAsync } from './reloadAsync';

jest.mock('./reloadAsync', () => ({ reloadAsync: jest.fn(async () => {}) }));
jest.mock('@/loyalty/useLoyaltyActiveCard', () => ({ useLoyaltyActiveCard: () => ({}) }));

// Clears the recorded calls but keeps the implementations, so each case counts its restarts from
// zero.
beforeEach(() => jest.clearAllMocks());

it.each([
  [{ iosStorePage: 'https://store.example/kelm' }, [['https://store.example/kelm']], 0],
  [{}, [], 1],
])('gets an update from the store, or without one by a restart: %j', async (services, opened, restarts) => {
  // Replaces the shared settings for this case: with a store page one address is opened and
  // nothing restarts, without one it is the other way round.
  settings.services = services;
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await renderWithProviders(
    <AppUpdateSheet variation={VersionUpdateVariations.REQUIRED} onDecline={jest.fn()} />,
  );
  await fireEvent.press(screen.getByText('Update now'));
  expect(openURL.mock.calls).toEqual(opened);
  expect(reloadAsync).toHaveBeenCalledTimes(restarts);
});

it.each([true, false])('tries a failed update again only with a connection: %s', async (connected) => {
  await renderWithProviders(
    <NetworkContext value={{ connection: { connected } } as never}>
      <AppflowUpdateProgress hasError extractingUpdate={false} progress={40} />
    </NetworkContext>,
  );
  await fireEvent.press(screen.getByText('Try again'));
  // `Number` turns the case's flag into the expected count: one restart when connected, none when
  // not.
  expect(reloadAsync).toHaveBeenCalledTimes(Number(connected));
});
