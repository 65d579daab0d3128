import { SPLASH } from '../navigation/routes';
import { useFsNavigation } from '../navigation/useFsNavigation';
import { AuthFlowEmitterEvent, emitAuthFlow } from './authEmitter';

/** The splash screen starts nothing by itself, so whoever returns to it says what is to happen. */
export function useReturnToSplash() {
  const navigation = useFsNavigation();
  return (event: AuthFlowEmitterEvent = AuthFlowEmitterEvent.RequireSignIn) => {
    navigation.navigate(SPLASH);
    emitAuthFlow(event);
  };
}
