/*
 * Sends the onboarding events to the logger under common attributes, either on demand or once on
 * mount.
 */
import { useEffect, useEffectEvent } from 'react';
import { useAppDependencies } from '@/core/container/appContext';
import { useNavigation } from '@/core/navigation/useNavigation';

type Attributes = Record<string, unknown>;

export function useOnboardingLog() {
  const { logger } = useAppDependencies();
  const { routeName } = useNavigation();
  // Later attributes win, which lets logClick replace the general element_name with that of the
  // button. The route is read at each call.
  const log = (event: string, attributes?: Attributes) =>
    logger.event(event, { path: routeName(), element_name: 'onboarding_signed_out', ...attributes }, [
      'analytics',
    ]);
  return {
    log,
    logClick: (name: string, element = 'button') => log('element_clicked', { element_name: name, element }),
  };
}

export function useLogOnMount(event: string, attributes?: Attributes) {
  const { log } = useOnboardingLog();
  // Uses the values current when the effect runs, without making them dependencies.
  const logOnce = useEffectEvent(() => log(event, attributes));
  useEffect(() => {
    logOnce();
  }, []);
}
