/*
 * Logs the unknown path to analytics, then navigates home, once per mount. It draws nothing
 * itself.
 */
import { useEffect, useEffectEvent } from 'react';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useRoute } from '@/core/navigation/useRoute';
import { useRumPageView } from '@/core/performance/useRumPageView';

/** Records that a path leads nowhere, and takes the guest home. */
export function NotFound() {
  const { logEvent } = useMParticleContext();
  const { navigate } = useNavigation();
  const { pathname } = useRoute();
  useRumPageView('not-found', 'Not Found');

  // An effect event reads the current path and callbacks without being a dependency. The effect
  // can thus keep an empty list and does not run again when navigation changes the path.
  const leave = useEffectEvent(() => {
    logEvent(CustomEventNames.PAGE_NOT_FOUND, EventTypes.Other, { path: pathname });
    navigate(routes.baseHome);
  });
  useEffect(() => leave(), []);
  return null;
}
