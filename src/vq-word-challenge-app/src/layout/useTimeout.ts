import { useEffect, useEffectEvent } from 'react';

/** Calls once, `ms` after they were given; never without them, or once the caller is gone. */
export function useTimeout(onTime: () => void, ms: number | false) {
  const fire = useEffectEvent(onTime);
  useEffect(() => {
    if (ms === false) return;
    const timer = setTimeout(fire, ms);
    return () => clearTimeout(timer);
  }, [ms]);
}
