import { useEffect, useEffectEvent, useState } from 'react';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { whenFirstPageStands } from '@/core/utils/firstPage';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { isInForeground, onForegroundChange } from '@/platform/device/foreground';
import {
  checkIfLocationPermissionIsPreapproved,
  promptUserForLocationPermission,
} from '@/platform/permissions/locationPermission';
import { GeolocationPermissionStates, type PositionRequest } from '../location/geolocationContext';

const { CHECKING, DENIED, GRANTED, PROMPT } = GeolocationPermissionStates;

/** The location permission. `onGranted` is called when the guest gives it, in the prompt or in the settings. */
export function useLocationPermission(onGranted: (request?: PositionRequest) => void) {
  const [state, setState] = useState<GeolocationPermissionStates>(PROMPT);
  const [isLoadingPermission, setIsLoadingPermission] = useState(true);
  const { updateUserLocationPermissionStatus } = useMParticleContext();

  const takeDevicesAnswer = useEffectEvent((answer: GeolocationPermissionStates) => {
    setIsLoadingPermission(false);
    if (state === CHECKING || state === answer) return;
    setState(answer);
    if (isLoadingPermission) return;
    updateUserLocationPermissionStatus();
    if (answer === GRANTED) onGranted();
  });
  useEffect(() => {
    const read = () =>
      void checkIfLocationPermissionIsPreapproved().then((answer) => takeDevicesAnswer(answer));
    void whenFirstPageStands().then(read);
    return onForegroundChange(() => isInForeground() && read());
  }, []);

  const setPermissionChecking = useStableCallback(async () => {
    if (state === CHECKING) return;
    setState(CHECKING);
    const answer = await promptUserForLocationPermission().catch((error: unknown) => {
      defaultLogger.warn({ error, message: 'The device could not ask for the location permission' });
      return DENIED;
    });
    setState(answer);
    updateUserLocationPermissionStatus();
    if (answer === GRANTED) onGranted({ isAskedFor: true });
  });

  return {
    isLoadingPermission,
    isPermissionPrompt: state === PROMPT,
    isPermissionChecking: state === CHECKING,
    isPermissionGranted: state === GRANTED,
    isPermissionDenied: state === DENIED,
    isPermissionKnown: state === GRANTED || state === DENIED,
    setPermissionChecking,
    setPermissionPrompt: useStableCallback(() => setState(PROMPT)),
    setPermissionDenied: useStableCallback(() => setState(DENIED)),
  };
}
