import { useEffect, useState } from 'react';

const FOR_NOW_MS = 1000;

/**
 * `showForNow` shows a value for a moment in place of the current one. A list from which a press takes something stays
 * as it is that way, and nothing else slides under the finger.
 */
export function useForNow<Value>(current: Value): [shown: Value, showForNow: (value: Value) => void] {
  const [kept, setKept] = useState<{ value: Value }>();
  useEffect(() => {
    if (!kept) return undefined;
    const timer = setTimeout(() => setKept(undefined), FOR_NOW_MS);
    return () => clearTimeout(timer);
  }, [kept]);
  return [kept ? kept.value : current, (value) => setKept({ value })];
}
