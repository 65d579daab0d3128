/*
 * Turns a navigator's state events into page views: the active route's pathname goes out on the
 * event bus, then to analytics with the current store.
 */
import { useCallback, useRef } from 'react';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { emitEvent } from '@/core/events/eventBus';
import { AppEventName } from '@/core/events/eventNames';
import { getActiveRoute, type RouteState } from '@/core/navigation/activeRoute';
import { routes } from '@/core/navigation/routes';
import { useStoreContext } from '@/restaurants/storeContext';

interface NavigationEvent {
  data?: { state?: RouteState };
}

/** Gives a listener for a navigator's state, which tells of each page that the guest comes to. */
export function useLogNavigation() {
  const { logPageView } = useMParticleContext();
  const { store } = useStoreContext();
  // A ref outlives the listener, which is made anew when the store changes, so the same page isn't
  // told twice.
  const lastPathname = useRef<string>(undefined);

  return useCallback(
    ({ data }: NavigationEvent) => {
      if (!data?.state) return;
      const pathname = getActiveRoute(data.state)?.pathname ?? routes.base;
      // Names without a leading slash aren't pages, and leave the last pathname as it was.
      if (pathname === lastPathname.current || !pathname.startsWith('/')) return;
      emitEvent(AppEventName.NAVIGATION_STATE_CHANGED, { pathname });
      logPageView(pathname, store);
      lastPathname.current = pathname;
    },
    [logPageView, store],
  );
}
