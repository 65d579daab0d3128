import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Leads the guest on from a screen that has nothing for them: at once, or when they come back to it. */
export function useRedirect(isDue: boolean, leadOn: () => void) {
  const isFocused = useIsFocused();
  const onDue = useEffectEvent(leadOn);
  const isNow = isDue && isFocused;
  useEffect(() => {
    if (isNow) onDue();
  }, [isNow]);
}
