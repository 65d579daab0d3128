import { checkIfLocationPermissionIsPreapproved, PromptState } from '../permissions/locationPermission';

export const GET_CURRENT_POSITION_TIMEOUT = 5000;

/** Why there is no position; each number also leads back to its name. */
export const PermissionState = {
  DENIED: 1,
  UNAVAILABLE: 2,
  TIMEOUT: 3,
  1: 'DENIED',
  2: 'UNAVAILABLE',
  3: 'TIMEOUT',
} as const;

export interface DevicePosition {
  lat: number;
  lng: number;
  /** In metres. */
  accuracy?: number | null;
}

async function readPosition(): Promise<DevicePosition | undefined> {
  // The permission is checked first, because a browser would ask for it here.
  if ((await checkIfLocationPermissionIsPreapproved()) !== PromptState.GRANTED) return undefined;
  const { getCurrentPositionAsync } = await import('expo-location');
  const { coords } = await getCurrentPositionAsync();
  return { lat: coords.latitude, lng: coords.longitude, accuracy: coords.accuracy };
}

/** Rejects with a number of `PermissionState`. */
export const getUsersCurrentPosition = () =>
  new Promise<DevicePosition>((resolve, reject) => {
    const timer = setTimeout(() => reject(PermissionState.TIMEOUT), GET_CURRENT_POSITION_TIMEOUT);
    readPosition()
      .then(
        (position) => (position ? resolve(position) : reject(PermissionState.DENIED)),
        () => reject(PermissionState.UNAVAILABLE),
      )
      .finally(() => clearTimeout(timer));
  });
