import { useCallback, useInsertionEffect, useRef } from 'react';

/** A function that keeps its identity and runs the latest one given. Not to be called while drawing. */
export function useStableCallback<Arguments extends unknown[], Result>(run: (...args: Arguments) => Result) {
  const latest = useRef(run);
  // An insertion effect, because the effects of children may already call the function.
  useInsertionEffect(() => {
    latest.current = run;
  });
  return useCallback((...args: Arguments) => latest.current(...args), []);
}
