import { useEffect } from 'react';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useLogNavigation } from '@/ui/analytics/useLogNavigation';

/**
 * Logs page views of all navigators. It is a component because the navigation container stands outside the analytics
 * and store providers.
 */
export function PageViews() {
  const logNavigation = useLogNavigation();
  useEffect(
    () =>
      navigationRef.addListener('state', () =>
        logNavigation({ data: { state: navigationRef.getRootState() } }),
      ),
    [logNavigation],
  );
  return null;
}
