import { useDeferredValue } from 'react';

/** Stays true a moment longer than `isLoading`, in which React draws in slices what takes the placeholders' place. */
export function useIsWaiting(isLoading: boolean) {
  const wasLoading = useDeferredValue(isLoading);
  return isLoading || wasLoading;
}
