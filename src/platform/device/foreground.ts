import { AppState } from 'react-native';

/** True also under the phone's own sheets and prompts, where the app can still be seen. */
export const isInForeground = () => AppState.currentState !== 'background';

/** Calls when the app may have gone to the background or come back; the function it gives ends that. */
export function onForegroundChange(listener: () => void) {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription?.remove();
}
