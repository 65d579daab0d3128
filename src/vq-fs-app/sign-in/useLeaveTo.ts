import { type FsRoute, SPLASH } from '../navigation/routes';
import { navigateTo, useFsNavigation } from '../navigation/useFsNavigation';
import type { AuthFlowEmitterEvent } from '../session/authEmitter';
import { useReturnToSplash } from '../session/useReturnToSplash';

/** Ends a flow at a route that its caller chose. If that is the splash screen, start-up runs again. */
export function useLeaveTo() {
  const navigation = useFsNavigation();
  const returnToSplash = useReturnToSplash();
  return (route: FsRoute, event?: AuthFlowEmitterEvent) =>
    route === SPLASH ? returnToSplash(event) : navigateTo(navigation, { route });
}
