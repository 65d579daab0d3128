import { useRef } from 'react';

const PAUSE_MS = 500;

/** Answers the first of several quick presses at once and ignores the rest. */
export function useSinglePress<Arguments extends unknown[]>(onPress: (...args: Arguments) => void) {
  const answeredAt = useRef(Number.NEGATIVE_INFINITY);
  return (...args: Arguments) => {
    const now = Date.now();
    if (now - answeredAt.current < PAUSE_MS) return;
    answeredAt.current = now;
    onPress(...args);
  };
}
