import { AppState } from 'react-native';

/** Also true while one of the phone's own dialogs covers the app ("inactive"). */
export const isInForeground = () => AppState.currentState !== 'background';

/**
 * Calls the listener when the app may have changed between foreground and background. Returns a function that removes
 * it.
 */
export function onForegroundChange(listener: () => void) {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription?.remove();
}

/** Calls the listener each time that the app comes back. Returns a function that removes it. */
export function onReturnToApp(listener: () => void) {
  let wasAway = !isInForeground();
  return onForegroundChange(() => {
    if (wasAway && isInForeground()) listener();
    wasAway = !isInForeground();
  });
}
