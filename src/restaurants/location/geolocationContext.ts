import noop, { asyncNoop } from '@/core/utils/noop';
import { createQuietContext } from '@/core/utils/quietContext';
import type { Coordinates } from '../model/distance';

export const CoordinateTypes = { USER: 0, MANUAL: 1, 0: 'USER', 1: 'MANUAL' } as const;

export const GeolocationPermissionStates = {
  GRANTED: 'granted',
  DENIED: 'denied',
  PROMPT: 'prompt',
  CHECKING: 'checking',
} as const;
export type GeolocationPermissionStates =
  (typeof GeolocationPermissionStates)[keyof typeof GeolocationPermissionStates];

export interface PositionRequest {
  /** If true, the phone may offer to switch its location on, and the guest is told when it finds no position. */
  isAskedFor?: boolean;
  /** How far the guest must have moved for the new position to count. */
  minMeters?: number;
}

export interface GeolocationContextValue {
  /** Never asks for the permission, and never rejects. */
  loadCurrentPosition: (request?: PositionRequest) => Promise<void>;
  loadingUserCoordinates: boolean;
  manualAddress: string;
  setManualAddress: (address: string) => void;
  /** Makes a place the guest's position. An empty address gives the device's position back. */
  updateManualCoordinates: (address: string, placeId?: string) => Promise<Coordinates | undefined>;
  setCoordinatesManual: (coordinates: Coordinates) => void;
  resetCoordinatesManual: () => void;
  resetCoordinatesUser: () => void;
  resetCoordsAndLoadCurrentPosition: () => Promise<void>;
  /** The position that the guest chose, else the device's. */
  activeCoordinates: Coordinates | null;
  coordinatesAvailable: boolean;
  isLoadingPermission: boolean;
  isPermissionPrompt: boolean;
  isPermissionChecking: boolean;
  isPermissionGranted: boolean;
  isPermissionDenied: boolean;
  isPermissionKnown: boolean;
  setPermissionPrompt: () => void;
  /** Shows the device's prompt. */
  setPermissionChecking: () => void;
  setPermissionDenied: () => void;
}

const context = createQuietContext<GeolocationContextValue>({
  loadCurrentPosition: asyncNoop,
  loadingUserCoordinates: false,
  manualAddress: '',
  setManualAddress: noop,
  updateManualCoordinates: asyncNoop,
  setCoordinatesManual: noop,
  resetCoordinatesManual: noop,
  resetCoordinatesUser: noop,
  resetCoordsAndLoadCurrentPosition: asyncNoop,
  activeCoordinates: null,
  coordinatesAvailable: false,
  isLoadingPermission: false,
  isPermissionPrompt: true,
  isPermissionChecking: false,
  isPermissionGranted: false,
  isPermissionDenied: false,
  isPermissionKnown: false,
  setPermissionPrompt: noop,
  setPermissionChecking: noop,
  setPermissionDenied: noop,
});

export const GeolocationContext = context.Provider;
export const useGeolocation = context.useMembers;
