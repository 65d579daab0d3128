import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications';
import type { PushPermissionSettings } from './pushPermissionSettings';

/** What the guest allows. */
export const getPushPermission = (): Promise<PushPermissionSettings> => getPermissionsAsync();

/** Asks the guest, when the device still lets the app ask. */
export const requestPushPermission = (): Promise<PushPermissionSettings> => requestPermissionsAsync();
