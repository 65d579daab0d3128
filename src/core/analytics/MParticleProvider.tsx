import { type PropsWithChildren, useEffect, useState } from 'react';
import { useAppDependencies } from '@/core/container/appContext';
import { useFlagsForUniversalAttributes } from '@/core/flags/useFlagsForUniversalAttributes';
import { useLocale } from '@/core/locale/intlContext';
import { deviceId } from '@/platform/device/deviceInfo';
import { MParticleContext } from './analyticsContext';
import { createAnalyticsFacade, createAnalyticsMemory } from './analyticsFacade';
import { inBackground } from './analyticsUtils';
import { getSessionId } from './userAttributes';

/** Stands inside the flag provider and the localisation provider: both have a say in every event. */
export function MParticleProvider({ children }: PropsWithChildren) {
  const [memory] = useState(createAnalyticsMemory);
  const [sessionId, setSessionId] = useState<string>();
  const flags = useFlagsForUniversalAttributes();
  const { locale } = useLocale();
  const { logger } = useAppDependencies();
  const init = () => inBackground(getSessionId().then(setSessionId));

  useEffect(init, []);

  const facade = createAnalyticsFacade({ memory, flags, locale, logger });
  return <MParticleContext value={{ ...facade, init, deviceId, sessionId }}>{children}</MParticleContext>;
}
