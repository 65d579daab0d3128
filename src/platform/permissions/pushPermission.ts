import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications';
import { Platform } from 'react-native';
import type { PushPermissionSettings } from './pushPermissionSettings';

/** What the guest allows. Android says "denied" already before anybody has been asked. */
export async function getPushPermission(): Promise<PushPermissionSettings> {
  const settings = await getPermissionsAsync();
  const isOpen = Platform.OS === 'android' && settings.status === 'denied' && settings.canAskAgain;
  return isOpen ? { ...settings, status: 'undetermined' } : settings;
}

/** Asks the guest, when the device still lets the app ask. */
export const requestPushPermission = (): Promise<PushPermissionSettings> => requestPermissionsAsync();
