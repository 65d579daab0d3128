import { useEffect, useEffectEvent } from 'react';

/** Calls once after `ms`, unless the caller is gone by then. `false` holds the timer, and a new value restarts it. */
export function useTimeout(onTime: () => void, ms: number | false) {
  const fire = useEffectEvent(onTime);
  useEffect(() => {
    if (ms === false) return;
    const timer = setTimeout(fire, ms);
    return () => clearTimeout(timer);
  }, [ms]);
}
