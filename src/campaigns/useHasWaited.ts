import { useEffect, useState } from 'react';

/** Turns true, for good, once `isWaiting` has held for so long. */
export function useHasWaited(ms: number, isWaiting = true) {
  const [hasWaited, setHasWaited] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setHasWaited(true), ms);
    return () => clearTimeout(timer);
  }, [ms, isWaiting]);
  return hasWaited;
}
