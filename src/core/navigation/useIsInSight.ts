import { useIsFocused } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { isInForeground, onForegroundChange } from '@/platform/device/foreground';

export const useIsInForeground = () => useSyncExternalStore(onForegroundChange, isInForeground);

/** The calling screen is on top and the app in the foreground. Whatever polls does so only then. */
export function useIsInSight() {
  const isFocused = useIsFocused();
  return useIsInForeground() && isFocused;
}
