import { useEffect, useRef } from 'react';

/** How long one sheet is given to close before the next opens. */
export const HAND_OVER_MS = 400;

/** Opens the next sheet after a moment, because the current one has to close first. */
export function useHandOver() {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return (open: () => void) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(open, HAND_OVER_MS);
  };
}
