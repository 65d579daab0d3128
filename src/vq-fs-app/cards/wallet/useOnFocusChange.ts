import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Runs once there is a subject, for each new one, and whenever the screen gains or loses the focus. */
export function useOnFocusChange(subject: string | false | undefined, action: () => void) {
  const isFocused = useIsFocused();
  const run = useEffectEvent(action);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the change of focus is the occasion
  useEffect(() => {
    if (subject) run();
  }, [subject, isFocused]);
}
