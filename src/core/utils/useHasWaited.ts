import { useState } from 'react';
import { useTimeout } from './useTimeout';

/** Turns true, for good, once `isWaiting` has held for so long. */
export function useHasWaited(ms: number, isWaiting = true) {
  const [hasWaited, setHasWaited] = useState(false);
  useTimeout(() => setHasWaited(true), isWaiting && ms);
  return hasWaited;
}
