/*
 * Asks for the location permission by mounting a component that draws nothing. It is mounted only
 * while the permission is not yet known and the experiment's variant is on.
 */
import { useEffect, useEffectEvent } from 'react';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { RunningExperiments, useExperiments } from '@/core/experiments/experimentsContext';
import { checkForOSPrompts, OsPrompts } from '@/core/prompts/osPrompts';
import { useGeolocation } from '@/restaurants/location/geolocationContext';

function Prompt() {
  const { logEvent, logORXEvent } = useMParticleContext();
  const ask = useEffectEvent(
    () => void checkForOSPrompts(`/OS/${OsPrompts.location}`, logEvent, logORXEvent),
  );
  // The empty list keeps later renders from asking again, while the effect event still supplies
  // the current log functions.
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
