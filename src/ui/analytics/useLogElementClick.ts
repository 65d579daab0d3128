import type { ServiceMode } from '@/core/constants/ordering';
import { useAppDependencies } from '@/core/container/appContext';
import type { EventDestination } from '@/core/container/appServices';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';

interface ElementClick {
  element_name: string;
  /** What kind of thing was pressed: "icon", "bottom_tab". */
  element: string;
  element_action?: string;
  /** In place of the current screen's. */
  path?: string;
  service_mode?: ServiceMode | null;
}

/** Static pages share one route, so they go by their path. */
function getCurrentPath() {
  const route = navigationRef.current?.getCurrentRoute();
  return (route?.name === ROUTES.STATIC ? route.path : route?.name) ?? ROUTES.HOME;
}

/** Logs a press on a part of the interface, with the screen on which it happened. */
export function useLogElementClick() {
  const { logger } = useAppDependencies();
  return (click: ElementClick, destinations: readonly EventDestination[] = ['analytics']) =>
    logger.event('element_clicked', { path: getCurrentPath(), ...click }, destinations);
}
