import { SPLASH } from '../navigation/routes';
import { useFsNavigation } from '../navigation/useFsNavigation';
import { AuthFlowEmitterEvent, emitAuthFlow } from './authEmitter';

/** Returns a function that opens the splash screen and tells it what to do there. */
export function useReturnToSplash() {
  const navigation = useFsNavigation();
  return (event: AuthFlowEmitterEvent = AuthFlowEmitterEvent.RequireSignIn) => {
    navigation.navigate(SPLASH);
    emitAuthFlow(event);
  };
}
