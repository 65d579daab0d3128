/*
 * Checks and requests the location and tracking permissions, translates the device's statuses into
 * one set of states, and reads the position once location is granted. Requests run through follow,
 * which holds CHECKING while one is open and its result afterwards. A failed tracking request is
 * logged and becomes UNDETERMINED, whereas a failed location request rejects.
 */
import { useState } from 'react';
import { useAppDependencies } from '@/core/container/appContext';
import { getTrackingPermission, requestTrackingPermission } from '@/platform/permissions/trackingPermission';
import {
  getNativeLocationPermissions,
  getUsersCurrentPosition,
  requestNativeLocationPermission,
} from '../location';

export type PermissionState = 'PROMPT' | 'CHECKING' | 'GRANTED' | 'DENIED' | 'UNDETERMINED';
type PermissionKind = 'LOCATION' | 'APP_TRACKING' | (string & {});

const states: Partial<Record<string, PermissionState>> = {
  denied: 'DENIED',
  granted: 'GRANTED',
  undetermined: 'PROMPT',
};

/**
 * A missing or unlisted status gives the caller's fallback: 'granted' is GRANTED whatever the
 * fallback, and undefined with 'DENIED' is DENIED.
 */
const toState = (status: string | undefined, otherwise: PermissionState) => states[status ?? ''] ?? otherwise;

async function askForTracking() {
  const { granted, canAskAgain, status } = await getTrackingPermission();
  // Asking again would be pointless or impossible here, so the known status is the answer.
  if (granted || !canAskAgain) return toState(status, 'DENIED');
  return toState((await requestTrackingPermission()).status, 'UNDETERMINED');
}

/** Each caller holds its own two states, which are "PROMPT" until it has checked or asked. */
export function useDevicePermissions() {
  const { logger } = useAppDependencies();
  const [held, setHeld] = useState<Partial<Record<PermissionKind, PermissionState>>>({
    LOCATION: 'PROMPT',
    APP_TRACKING: 'PROMPT',
  });

  const follow = async (kind: PermissionKind, request: Promise<PermissionState>) => {
    // The updater form keeps the other permission's state when two requests overlap.
    const hold = (state: PermissionState) => setHeld((others) => ({ ...others, [kind]: state }));
    hold('CHECKING');
    // Goes back to PROMPT so that the state doesn't stay at CHECKING, then passes the error on to
    // the caller.
    const state = await request.catch((error: unknown) => {
      hold('PROMPT');
      return Promise.reject(error);
    });
    hold(state);
    return state;
  };

  const checkLocationPermission = () =>
    follow(
      'LOCATION',
      getNativeLocationPermissions().then((status) => toState(status, 'PROMPT')),
    );

  const promptForLocation = async () => {
    const known = await checkLocationPermission();
    // The guest has already decided, so no dialog is requested. Other states lead to a second
    // round through CHECKING.
    if (known === 'GRANTED' || known === 'DENIED') return known;
    return follow(
      'LOCATION',
      requestNativeLocationPermission().then((status) => toState(status, 'PROMPT')),
    );
  };

  const reportTrackingFailure = (error: unknown): PermissionState => {
    logger.warn({
      error,
      message: 'Error in fetching user App Tracking Transparency status',
      requestPermission: true,
    });
    return 'UNDETERMINED';
  };

  // Null stands for a permission that wasn't granted as well as for a position that couldn't be
  // read. An error while checking or asking isn't caught here.
  const getPosition = async () =>
    (await promptForLocation()) === 'GRANTED' ? getUsersCurrentPosition().catch(() => null) : null;

  return {
    /** Asks the device, not the guest. */
    checkLocationPermission,
    permissionStatus: (kind: PermissionKind) => held[kind] ?? 'UNDETERMINED',
    promptForPermission: async (kind: PermissionKind): Promise<PermissionState> => {
      if (kind === 'LOCATION') return promptForLocation();
      return kind === 'APP_TRACKING'
        ? follow(kind, askForTracking().catch(reportTrackingFailure))
        : 'UNDETERMINED';
    },
    // Kinds other than GEOLOCATION give null directly and not a promise, so callers should await
    // the result and not chain on it.
    getDeviceData: (kind: 'GEOLOCATION' | (string & {})) => (kind === 'GEOLOCATION' ? getPosition() : null),
  };
}
