import { type EffectCallback, useEffect, useRef } from 'react';

/** Runs the effect after the first drawing in which the condition holds, and never again. */
export function useEffectOnceOnCondition(effect: EffectCallback, condition: () => boolean) {
  const hasRun = useRef(false);
  useEffect(() => {
    if (hasRun.current || !condition()) return;
    hasRun.current = true;
    return effect();
  }, [effect, condition]);
}
