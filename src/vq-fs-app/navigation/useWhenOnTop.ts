import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { isInForeground, onForegroundChange } from '@/platform/device/foreground';

/** Runs whenever the screen comes to the top, and when the guest returns to the app while it is there. */
export function useWhenOnTop(action: () => void) {
  const run = useStableCallback(action);
  useFocusEffect(
    useCallback(() => {
      let wasInForeground = true;
      run();
      return onForegroundChange(() => {
        const hasReturned = isInForeground() && !wasInForeground;
        wasInForeground = isInForeground();
        if (hasReturned) run();
      });
    }, [run]),
  );
}
