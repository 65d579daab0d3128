import { useEffect, useEffectEvent } from 'react';
import { RunningExperiments, useExperiments } from '@/core/experiments/experimentsContext';
import { useGeolocation } from '@/restaurants/location/geolocationContext';

function Prompt() {
  const { setPermissionChecking } = useGeolocation();
  const ask = useEffectEvent(() => void setPermissionChecking());
  useEffect(() => ask(), []);
  return null;
}

/** In the experiment, the phone asks for the location as soon as the locator opens. */
export function AutoPromptLocationPermission__Experiment() {
  const { isPermissionKnown } = useGeolocation();
  const { variant } = useExperiments();
  if (isPermissionKnown) return null;
  return variant(RunningExperiments.GrowthNativeLocator, 'native-location-prompt') ? <Prompt /> : null;
}
