import { useEffect } from 'react';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useLogNavigation } from '@/ui/analytics/useLogNavigation';

/** Hears every navigator, nested ones too. It stands inside the analytics and store providers, which the container doesn't. */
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
