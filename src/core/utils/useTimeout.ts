import { useEffect, useEffectEvent } from 'react';

/** Calls `onTime` once after `ms`, unless the component unmounts first. `false` pauses; a new value starts over. */
export function useTimeout(onTime: () => void, ms: number | false) {
  const fire = useEffectEvent(onTime);
  useEffect(() => {
    if (ms === false) return;
    const timer = setTimeout(fire, ms);
    return () => clearTimeout(timer);
  }, [ms]);
}
