/*
 * Checks how Android's ambiguous "denied" is read for pushes and for the location. Pushes go by
 * `canAskAgain` alone; the location also needs the guest's stored last answer.
 */
import * as Location from 'expo-location';
import { getPermissionsAsync } from 'expo-notifications';
import { Platform } from 'react-native';
import { getNativeLocationPermissions, requestNativeLocationPermission } from './locationPermission';
import { getPushPermission } from './pushPermission';

jest.mock('expo-notifications', () => ({ getPermissionsAsync: jest.fn() }));
jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
}));

// Only the first row is changed to "undetermined": both the system and `canAskAgain` must fit.
test.each([
  ['android', true, 'undetermined'],
  ['android', false, 'denied'],
  ['ios', false, 'denied'],
] as const)('on %s, "denied" while the app may ask (%s) is %s', async (system, canAskAgain, status) => {
  jest.replaceProperty(Platform, 'OS', system);
  jest.mocked(getPermissionsAsync).mockResolvedValue({ status: 'denied', canAskAgain } as never);
  expect(await getPushPermission()).toMatchObject({ status });
});

test.each([
  ['only this time', 'granted', 'undetermined'],
  ['not at all', 'denied', 'denied'],
])('a location allowed %s on Android is %s, and later %s', async (_, answer, later) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.mocked(Location.requestForegroundPermissionsAsync).mockResolvedValue({ status: answer } as never);
  // Stores the answer that the later check reads: "granted" is kept as "true", "denied" as
  // "false".
  await requestNativeLocationPermission();
  // The same report follows both answers, so only the stored value can make the results differ.
  const denied = { status: 'denied', canAskAgain: true };
  jest.mocked(Location.getForegroundPermissionsAsync).mockResolvedValue(denied as never);
  expect(await getNativeLocationPermissions()).toBe(later);
});
