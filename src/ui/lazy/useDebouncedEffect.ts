import { type DependencyList, useEffect, useEffectEvent } from 'react';

/** Runs the action once the watched values have stayed the same for the delay. */
export function useDebouncedEffect(action: () => void, delayMs: number, watched: DependencyList) {
  const run = useEffectEvent(action);
  useEffect(() => {
    const timer = setTimeout(() => run(), delayMs);
    return () => clearTimeout(timer);
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller says what is watched
  }, watched);
}
