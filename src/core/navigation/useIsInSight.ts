import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';
import { isInForeground, onForegroundChange } from '@/platform/device/foreground';

export const useIsInForeground = () => useSyncExternalStore(onForegroundChange, isInForeground);

/** The calling screen is on top and the app in the foreground. Whatever polls does so only then. */
export function useIsInSight() {
  const isFocused = useIsFocused();
  return useIsInForeground() && isFocused;
}

/** For a screen that catches up with what happened while the guest was elsewhere. */
export function useOnReturnToSight(catchUp: () => void) {
  const isInSight = useIsInSight();
  const wasAway = useRef(false);
  const onReturn = useEffectEvent(catchUp);
  useEffect(() => {
    if (isInSight && wasAway.current) onReturn();
    wasAway.current = !isInSight;
  }, [isInSight]);
}
