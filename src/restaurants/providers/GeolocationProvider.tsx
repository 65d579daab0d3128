/*
 * Provides the guest's position, taken from the device or from a place they name, with the named
 * place first. Device readings go through `loadCurrentPosition`, which numbers its requests so
 * that an outdated one is dropped, and then through `take`, which ignores small moves and reports
 * the reading. Named places have a counter of their own, so a slow lookup can't undo a later
 * choice. Refs hold the counters and what replaced requests had wished for, while the reducer
 * holds what is rendered.
 */
import { type PropsWithChildren, useReducer, useRef } from 'react';
import { isIOS } from '@/core/config/environment';
import { getServiceAddress } from '@/core/config/settings';
import { useApiKey } from '@/core/config/useApiKey';
import { announceToast } from '@/core/events/toastChannel';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { logFailure } from '@/core/logging/logFailure';
import { useSignOutTask } from '@/core/storage/useSignOutTask';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useAuthContext } from '@/identity/authContext';
import { deviceId } from '@/platform/device/deviceInfo';
import { type DevicePosition, getUsersCurrentPosition, PermissionState } from '@/platform/device/position';
import { createTrackingService } from '@/platform/services/trackingService';
import { GeolocationContext, type PositionRequest } from '../location/geolocationContext';
import { usePlaceIdDetails } from '../location/usePlaceIdDetails';
import { type Coordinates, convertMilesToMeters, milesBetweenCoordinates } from '../model/distance';
import { useLocationPermission } from './useLocationPermission';

interface Positions {
  /**
   * Kept apart from `manual`, so clearing the named place brings the device's position back
   * without a new reading.
   */
  user: Coordinates | null;
  manual: Coordinates | null;
  manualAddress: string;
  loadingUserCoordinates: boolean;
}

const noPositions: Positions = { user: null, manual: null, manualAddress: '', loadingUserCoordinates: false };
/**
 * Changes only the keys that are given, so a reading and a lookup that end close together don't
 * overwrite each other.
 */
const merge = (positions: Positions, changes: Partial<Positions>) => ({ ...positions, ...changes });

/**
 * Used when a request names no distance. The comparison is strict: a move of 24 metres returns the
 * held object itself, one of exactly 25 is taken.
 */
const SAME_PLACE_METERS = 25;

/**
 * Keeps the old position if the new one is nearly the same. Otherwise every reading would start a new search for
 * stores.
 */
const settle = (held: Coordinates | null, { lat, lng }: Coordinates, minMeters: number) =>
  held && convertMilesToMeters(milesBetweenCoordinates(held, { lat, lng })) < minMeters ? held : { lat, lng };

const { radarTrackOnce } = createTrackingService(() => getServiceAddress('tracking'));

/**
 * A refusal is the guest's answer and not a fault, so it leaves no warning.
 */
function logMissingPosition(reason: 1 | 2 | 3) {
  if (reason !== PermissionState.DENIED) defaultLogger.warn(`No position: ${PermissionState[reason]}`);
}

/** Only a signed-in guest's positions are reported. */
function useReportPosition() {
  const userId = useAuthContext().user?.cognitoId;
  const key = useApiKey({ key: 'radar' });
  return useStableCallback((position: DevicePosition) => {
    if (!userId) return;
    // Nothing waits for the report, and a failure ends in a warning without touching the position.
    radarTrackOnce(position, userId, deviceId, isIOS() ? 'iOS' : 'Android', key)?.catch(
      logFailure('The position could not be reported', 'warn'),
    );
  });
}

/** Where the guest is, by the device or by their own word. Stands inside identity and the flags. */
export function GeolocationProvider({ children }: PropsWithChildren) {
  const [{ user, manual, ...positions }, update] = useReducer(merge, noPositions);
  const getPlace = usePlaceIdDetails();
  const report = useReportPosition();
  // Each load takes the next number. After an await, a number that is no longer the latest marks
  // the request as replaced.
  const lastPositionRequest = useRef(0);
  const lastManualChange = useRef(0);
  // Both also hold for a request that replaces the one which they came with.
  const isAwaited = useRef(false);
  // Infinity means that no request has named a distance yet, so `Math.min` takes the first one as
  // it is.
  const leastMeters = useRef(Number.POSITIVE_INFINITY);
  const stopWaiting = () => {
    isAwaited.current = false;
    leastMeters.current = Number.POSITIVE_INFINITY;
  };

  const take = useStableCallback((position: DevicePosition) => {
    // Must run before `stopWaiting`, which sets the distance back to Infinity; every move would
    // then be too small, and the held position would never change.
    update({ user: settle(user, position, leastMeters.current) });
    stopWaiting();
    report(position);
  });
  const tellIfAwaited = () => {
    if (isAwaited.current) announceToast({ variant: 'error', messageId: 'positionNotFound' });
    stopWaiting();
  };
  const loadCurrentPosition = useStableCallback(async (wanted: PositionRequest = {}) => {
    const { isAskedFor, minMeters = SAME_PLACE_METERS } = wanted;
    lastPositionRequest.current += 1;
    const request = lastPositionRequest.current;
    if (isAskedFor) isAwaited.current = true;
    // The smallest distance among overlapping requests counts. If one asks for 0 and the next for
    // the default 25, 0 remains and any reading is taken.
    leastMeters.current = Math.min(leastMeters.current, minMeters);
    const read = async () => {
      const position = await getUsersCurrentPosition({ mayOfferToSwitchOn: isAskedFor });
      if (request === lastPositionRequest.current) take(position);
    };
    update({ loadingUserCoordinates: true });
    // Turns a failure into a value. The reasons 1 to 3 are all truthy, so an undefined `reason`
    // means success.
    const reason = await read().catch((failure: 1 | 2 | 3) => failure);
    // A newer request now owns the loading state, so a replaced one must not end it.
    if (request !== lastPositionRequest.current) return;
    update({ loadingUserCoordinates: false });
    if (!reason) return;
    logMissingPosition(reason);
    // Only a timeout gets a second try. For other reasons a guest who asked is told at once. After
    // a timeout `isAwaited` stays set, so the second failure can still be announced.
    if (reason !== PermissionState.TIMEOUT) return tellIfAwaited();
    // The first reading often takes longer indoors, so it is tried once more in the background.
    void read().catch(() => request === lastPositionRequest.current && tellIfAwaited());
  });

  // Moving the counter on makes any lookup still under way outdated, so changes that should win
  // over a lookup must come through here.
  const changeManual = useStableCallback((changes: Partial<Positions>) => {
    lastManualChange.current += 1;
    update(changes);
  });
  const resetCoordinatesManual = useStableCallback(() => changeManual({ manual: null, manualAddress: '' }));

  const updateManualCoordinates = useStableCallback(async (address: string, placeId?: string) => {
    if (!address) return void resetCoordinatesManual();
    // The text shows at once, and the coordinates follow when the lookup ends. Until then the
    // earlier ones stay in place.
    changeManual({ manualAddress: address });
    if (!placeId) return undefined;
    // Who has named a place needn't hear any more that the phone finds none.
    isAwaited.current = false;
    // Read after `changeManual` has moved the counter and before the wait, so a difference
    // afterwards means that a later change came in between.
    const change = lastManualChange.current;
    const place = await getPlace(placeId).catch(logFailure('The place could not be looked up', 'warn'));
    if (place && change === lastManualChange.current) update({ manual: place.coordinates });
    // The caller gets the coordinates even if a later change has kept them out of the state.
    return place?.coordinates;
  });

  useSignOutTask(resetCoordinatesManual);

  // Gets the loader, so that a permission just granted can lead straight to a reading.
  const permission = useLocationPermission(loadCurrentPosition);
  const activeCoordinates = manual ?? user;
  // `setManualAddress` goes past the counter, so a new text alone doesn't cancel a lookup, whereas
  // `setCoordinatesManual` does.
  const value = {
    ...positions,
    ...permission,
    activeCoordinates,
    coordinatesAvailable: activeCoordinates !== null,
    loadCurrentPosition,
    updateManualCoordinates,
    resetCoordinatesManual,
    setManualAddress: useStableCallback((manualAddress: string) => update({ manualAddress })),
    setCoordinatesManual: useStableCallback((coordinates: Coordinates) =>
      changeManual({ manual: coordinates }),
    ),
    resetCoordinatesUser: useStableCallback(() => update({ user: null })),
    resetCoordsAndLoadCurrentPosition: useStableCallback(() => {
      // With no held position, `settle` has nothing to compare with, so the next reading is taken
      // however near it is.
      changeManual({ user: null, manual: null, manualAddress: '' });
      return loadCurrentPosition({ isAskedFor: true });
    }),
  };
  return <GeolocationContext value={value}>{children}</GeolocationContext>;
}
