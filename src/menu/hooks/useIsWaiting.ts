import { useDeferredValue } from 'react';

/** Follows `isLoading`, but turns false in a deferred update: drawing the loaded content then blocks no touch. */
export function useIsWaiting(isLoading: boolean) {
  const wasLoading = useDeferredValue(isLoading);
  return isLoading || wasLoading;
}
