import { Platform } from 'react-native';
/** Whether the app may know the device's location, or nothing on a device that can't tell. */
export async function getNativeLocationPermissions(): Promise<string | undefined> {
  try {
    const { getForegroundPermissionsAsync } = await import('expo-location');
    return (await getForegroundPermissionsAsync()).status;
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
  return (await requestForegroundPermissionsAsync()).status;
}

export async function promptUserForLocationPermission(): Promise<'granted' | 'denied'> {
  const status = await requestNativeLocationPermission();
  return status === PromptState.GRANTED ? PromptState.GRANTED : PromptState.DENIED;
}

/** Every phone has one; a browser may not. */
export const hasGeolocationService = () => Platform.OS !== 'web' || 'geolocation' in navigator;
