/*
 * Gives a function that logs the reload event first and only then requests the reload, which may
 * end the running code.
 */
import { useMParticleContext } from '../analytics/analyticsContext';
import { CustomEventNames, EventTypes } from '../analytics/eventVocabulary';

export function useReload(requestReload: () => void) {
  const { logEvent } = useMParticleContext();
  return () => {
    logEvent(CustomEventNames.APP_ERROR_RELOAD, EventTypes.Other);
    requestReload();
  };
}
