import { useEffect, useEffectEvent } from 'react';

/** Repeats the latest callback for as long as the caller lives. */
export function useInterval(callback: () => void, delayMs: number) {
  const tick = useEffectEvent(callback);
  useEffect(() => {
    const timer = setInterval(() => tick(), delayMs);
    return () => clearInterval(timer);
  }, [delayMs]);
}
