import { getPermissionsAsync } from 'expo-notifications';
import { Platform } from 'react-native';
import { getPushPermission } from './pushPermission';

jest.mock('expo-notifications', () => ({ getPermissionsAsync: jest.fn() }));

test.each([
  ['android', true, 'undetermined'],
  ['android', false, 'denied'],
  ['ios', false, 'denied'],
] as const)('on %s, "denied" while the app may ask (%s) is %s', async (system, canAskAgain, status) => {
  jest.replaceProperty(Platform, 'OS', system);
  jest.mocked(getPermissionsAsync).mockResolvedValue({ status: 'denied', canAskAgain } as never);
  expect(await getPushPermission()).toMatchObject({ status });
});
