import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { CustomEventNames, EventTypes } from '@/core/analytics/eventVocabulary';

export function useReload(requestReload: () => void) {
  const { logEvent } = useMParticleContext();
  return () => {
    logEvent(CustomEventNames.APP_ERROR_RELOAD, EventTypes.Other);
    requestReload();
  };
}
