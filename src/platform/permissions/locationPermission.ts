import { Platform } from 'react-native';
import { deviceStore } from '../storage/deviceStore';

/** Set while the guest's last answer was to allow it. */
const ALLOWED = 'locationAllowed';

/** Android reports a permission that was given "only this time" as denied afterwards, just like a refusal. */
async function hasRunOut() {
  const [[, allowed] = []] = await deviceStore.getMany([ALLOWED]);
  return allowed === 'true';
}

/** Whether the app may know the device's location, or nothing on a device that can't tell. */
export async function getNativeLocationPermissions(): Promise<string | undefined> {
  try {
    const { getForegroundPermissionsAsync } = await import('expo-location');
    const { status, canAskAgain } = await getForegroundPermissionsAsync();
    const mayBeOpen = Platform.OS === 'android' && status === 'denied' && canAskAgain;
    return mayBeOpen && (await hasRunOut()) ? 'undetermined' : status;
  } catch {
    return undefined;
  }
}

export const PromptState = { DENIED: 'denied', PROMPT: 'prompt', GRANTED: 'granted' } as const;
export type PromptState = (typeof PromptState)[keyof typeof PromptState];

/** The answer that the device already holds. Nobody is asked. */
export async function checkIfLocationPermissionIsPreapproved(): Promise<PromptState> {
  const status = await getNativeLocationPermissions();
  return status === PromptState.GRANTED || status === PromptState.DENIED ? status : PromptState.PROMPT;
}

export async function requestNativeLocationPermission(): Promise<string> {
  const { requestForegroundPermissionsAsync } = await import('expo-location');
  const { status } = await requestForegroundPermissionsAsync();
  if (Platform.OS === 'android')
    await deviceStore
      .set(ALLOWED, String(status === 'granted'))
      // The answer holds, even if a full phone can't note it.
      .catch((error) => console.error('The answer about the location could not be stored', error));
  return status;
}

export async function promptUserForLocationPermission(): Promise<'granted' | 'denied'> {
  const status = await requestNativeLocationPermission();
  return status === PromptState.GRANTED ? PromptState.GRANTED : PromptState.DENIED;
}

/** Every phone has one; a browser may not. */
export const hasGeolocationService = () => Platform.OS !== 'web' || 'geolocation' in navigator;
