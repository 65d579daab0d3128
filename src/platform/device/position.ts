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

async function readPosition(mayShowUserSettingsDialog: boolean): Promise<DevicePosition | undefined> {
  // The permission is checked first, because a browser would ask for it here.
  if ((await checkIfLocationPermissionIsPreapproved()) !== PromptState.GRANTED) return undefined;
  const { getCurrentPositionAsync } = await import('expo-location');
  const { coords } = await getCurrentPositionAsync({ mayShowUserSettingsDialog });
  return { lat: coords.latitude, lng: coords.longitude, accuracy: coords.accuracy };
}

/**
 * Rejects with a number of `PermissionState`. An Android phone whose location is off can offer to switch it on. That
 * covers the app, so it looks as if the guest had left and returned.
 */
export const getUsersCurrentPosition = ({ mayOfferToSwitchOn = false } = {}) =>
  new Promise<DevicePosition>((resolve, reject) => {
    const timer = setTimeout(() => reject(PermissionState.TIMEOUT), GET_CURRENT_POSITION_TIMEOUT);
    readPosition(mayOfferToSwitchOn)
      .then(
        (position) => (position ? resolve(position) : reject(PermissionState.DENIED)),
        () => reject(PermissionState.UNAVAILABLE),
      )
      .finally(() => clearTimeout(timer));
  });
