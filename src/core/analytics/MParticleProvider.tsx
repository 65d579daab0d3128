/*
 * Supplies the analytics functions to the tree below, together with the device id and a session id
 * that arrives later.
 */
import { type PropsWithChildren, useEffect, useState } from 'react';
import { deviceId } from '@/platform/device/deviceInfo';
import { useAppDependencies } from '../container/appContext';
import { useFlagsForUniversalAttributes } from '../flags/useFlagsForUniversalAttributes';
import { useLocale } from '../locale/intlContext';
import { MParticleContext } from './analyticsContext';
import { createAnalyticsFacade, createAnalyticsMemory } from './analyticsFacade';
import { inBackground } from './analyticsUtils';
import { getSessionId } from './userAttributes';

/** Stands inside the flag provider and the localisation provider: both have a say in every event. */
export function MParticleProvider({ children }: PropsWithChildren) {
  // Passed as an initialiser, so one memory is kept for the provider's life while facades are
  // replaced.
  const [memory] = useState(createAnalyticsMemory);
  const [sessionId, setSessionId] = useState<string>();
  const flags = useFlagsForUniversalAttributes();
  const { locale } = useLocale();
  const { logger } = useAppDependencies();
  // Also handed out through the context, so a caller can have the session id fetched again.
  const init = () => inBackground(getSessionId().then(setSessionId));

  useEffect(init, []);

  // Made while rendering, so that it holds the current flags and locale.
  const facade = createAnalyticsFacade({ memory, flags, locale, logger });
  return <MParticleContext value={{ ...facade, init, deviceId, sessionId }}>{children}</MParticleContext>;
}
