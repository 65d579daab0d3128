/*
 * Drives the provider inside a small component tree, with `expo-location` mocked and miniature
 * servers behind the place lookup and the position reports. `start` sets the permission, mounts
 * the tree and waits until the permission is known. `Reader` then hands the context value to
 * `location`, on which the tests act. Single tests replace the device's reading with one that
 * hangs, fails or comes late, to try out timeouts, repeats and overlapping requests.
 */
import { act, waitFor } from '@testing-library/react-native';
import * as Location from 'expo-location';
import { useEffect } from 'react';
import { type Servers, startMiniatureServers } from '#tests/miniatureServers';
import { renderWithProviders } from '#tests/renderWithProviders';
import { settings } from '@/core/config/settings';
import * as toasts from '@/core/events/toastChannel';
import { AuthContext, type AuthContextValue, useAuthContext } from '@/identity/authContext';
import { requestJson } from '@/platform/services/http';
import { type GeolocationContextValue, useGeolocation } from '../location/geolocationContext';
import { GeolocationProvider } from './GeolocationProvider';

// Jest hoists this call above the imports, so the provider's code gets the mocks too. They give no
// answers until `start` sets them.
jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
  getCurrentPositionAsync: jest.fn(),
}));
const device = jest.mocked(Location);

const here = { lat: 43.6, lng: -79.4 };
let servers: Servers;
let location: GeolocationContextValue;

beforeAll(async () => {
  servers = await startMiniatureServers();
  // The addresses are known only once the servers run, so the settings can't be filled in earlier.
  settings.services = {
    maps: servers.addresses.services,
    tracking: `${servers.addresses.services}/tracking`,
  };
  settings.apiKeys = { googleMaps: 'key', googleMapsIOS: 'key', radar: 'key' };
});
afterEach(() => servers.stop());

function Reader() {
  const value = useGeolocation();
  // Without a dependency list the effect runs after each render of `Reader`, so `location` follows
  // the latest value it has seen.
  useEffect(() => {
    location = value;
  });
  return null;
}

function App() {
  // Positions are reported only for a user with a `cognitoId`, so the tree needs one. The rest of
  // the identity context stays as it is.
  const user = { cognitoId: 'guest-1' } as AuthContextValue['user'];
  return (
    <AuthContext value={{ ...useAuthContext(), user }}>
      <GeolocationProvider>
        <Reader />
      </GeolocationProvider>
    </AuthContext>
  );
}

/**
 * `held` is the permission before the guest is asked, and `answer` is what the request yields.
 * With one argument, asking changes nothing.
 */
async function start(held: string, answer = held) {
  let status = held;
  // Clears the recorded calls but not the implementations, which is why the answers are set again
  // below.
  jest.clearAllMocks();
  device.getForegroundPermissionsAsync.mockImplementation(async () => ({ status }) as never);
  device.requestForegroundPermissionsAsync.mockImplementation(async () => {
    // Later reads of the permission must agree with the guest's answer, so the request changes the
    // shared `status`.
    status = answer;
    return { status } as never;
  });
  // The negative accuracy matters to the first test, which expects 0 in the report.
  const coords = { latitude: here.lat, longitude: here.lng, accuracy: -5 };
  device.getCurrentPositionAsync.mockResolvedValue({ coords } as never);
  await renderWithProviders(<App />);
  await waitFor(() => expect(location.isLoadingPermission).toBe(false));
}

it('loads and reports the position once the guest allows it', async () => {
  await start('undetermined', 'granted');
  await act(() => location.loadCurrentPosition());
  // Loading before the guest has decided yields no position and leaves the permission at the
  // prompt.
  expect([location.isPermissionPrompt, location.activeCoordinates]).toEqual([true, null]);

  // The answer turns 'undetermined' into 'granted', and the position then arrives without another
  // call to load it.
  await act(() => location.setPermissionChecking());
  await waitFor(() => expect(location.activeCoordinates).toEqual(here));
  // The provider doesn't wait for its report, so the server may receive it after the position is
  // already shown.
  await waitFor(async () =>
    expect(await requestJson(`${servers.addresses.services}/collect/tracking`)).toMatchObject([
      { latitude: here.lat, accuracy: 0, userId: 'guest-1', sdkVersion: '3.0.1' },
    ]),
  );
});

it('holds its position until the guest has really moved', async () => {
  await start('granted');
  const readAt = (latitude: number) => {
    device.getCurrentPositionAsync.mockResolvedValue({ coords: { latitude, longitude: here.lng } } as never);
    return act(() => location.loadCurrentPosition());
  };
  await readAt(43.6);
  const held = location.activeCoordinates;
  // 0.0001 degrees of latitude are about 11 metres, less than the 25 that count as a move. `toBe`
  // checks that the very same object is kept. The next reading, 0.001 degrees away, is about 111
  // metres off and is taken.
  await readAt(43.6001);
  expect(location.activeCoordinates).toBe(held);
  await readAt(43.601);
  expect(location.activeCoordinates?.lat).toBe(43.601);
});

it('asks for no position after a refusal', async () => {
  await start('undetermined', 'denied');
  await act(() => location.setPermissionChecking());
  // A refusal is an answer too, so the permission counts as known.
  expect([location.isPermissionDenied, location.isPermissionKnown]).toEqual([true, true]);
  expect(device.getCurrentPositionAsync).not.toHaveBeenCalled();
});

it('gives up on a device that does not answer, and still takes the position that it finds later', async () => {
  await start('granted');
  expect(location.isPermissionGranted).toBe(true);
  const found = { coords: { latitude: here.lat, longitude: here.lng } } as never;
  // The first reading never settles, so only a time limit can end it. The later ones answer after
  // 2 seconds.
  device.getCurrentPositionAsync
    .mockReturnValueOnce(new Promise(() => undefined))
    .mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 2000, found)));
  jest.useFakeTimers();
  const tell = jest.spyOn(toasts, 'announceToast');
  // `void` keeps the promise from `act`, which would otherwise wait for a load that can't end
  // before the clock is moved.
  await act(() => void location.loadCurrentPosition({ isAskedFor: true }));
  expect(location.loadingUserCoordinates).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(5000));
  // The first try has been given up and the loading state has ended, while the second goes on in
  // the background.
  expect([location.loadingUserCoordinates, location.coordinatesAvailable]).toEqual([false, false]);

  // The second reading began within the first 5 seconds and takes 2, so 3 more are enough.
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(location.activeCoordinates).toEqual(here);
  // The guest asked for this position, but the second try found it, so there is nothing to
  // announce.
  expect(tell).not.toHaveBeenCalled();
  jest.useRealTimers();
});

it('tells a guest who has asked once the second try has failed too, though the app asked again itself', async () => {
  await start('granted');
  const tell = jest.spyOn(toasts, 'announceToast');
  device.getCurrentPositionAsync.mockReturnValue(new Promise(() => undefined));
  jest.useFakeTimers();
  await act(() => void location.loadCurrentPosition({ isAskedFor: true }));
  // This request replaces the guest's own and isn't marked as asked for, yet the guest must still
  // hear of the failure.
  await act(() => void location.loadCurrentPosition());
  // Both tries together end between 9 and 11 seconds: no message at 9, and exactly one at 11,
  // although two loads were started.
  await act(() => jest.advanceTimersByTimeAsync(9000));
  expect(tell).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(tell.mock.calls).toEqual([[{ variant: 'error', messageId: 'positionNotFound' }]]);
  jest.useRealTimers();
});

it('doesn’t tell a guest who has named a place meanwhile that they couldn’t be found', async () => {
  await start('granted');
  const tell = jest.spyOn(toasts, 'announceToast');
  let fail = () => {};
  device.getCurrentPositionAsync.mockReturnValue(
    new Promise((_, reject) => {
      // Hands the rejection out of the promise, so that the test decides when the device fails.
      fail = () => reject(new Error('No position'));
    }),
  );
  await act(async () => {
    const search = location.loadCurrentPosition({ isAskedFor: true });
    // Awaited before `fail`, because the place must be named by the time the device gives up.
    await location.updateManualCoordinates('Ottawa', btoa('Ottawa||'));
    fail();
    await search;
  });
  expect([location.activeCoordinates?.lat, tell.mock.calls]).toEqual([45.4276, []]);
});

it('prefers a chosen place to the device until it is cleared, also when its lookup is still under way', async () => {
  await start('granted');
  await act(() => location.loadCurrentPosition());
  await act(() => location.updateManualCoordinates('Ottawa', btoa('Ottawa||')));
  expect(location.activeCoordinates).toEqual({ lat: 45.4276, lng: -75.6922 });
  // A failed lookup resolves to undefined instead of rejecting.
  expect(await act(() => location.updateManualCoordinates('Nowhere', 'unknown'))).toBeUndefined();

  // Both calls start together, so the address is cleared while Kingston is still being looked up.
  // The late result must be dropped, which leaves the device's position active.
  await act(() =>
    Promise.all([
      location.updateManualCoordinates('Kingston', 'Kingston||'),
      location.updateManualCoordinates(''),
    ]),
  );
  expect([location.activeCoordinates, location.manualAddress]).toEqual([here, '']);
});
