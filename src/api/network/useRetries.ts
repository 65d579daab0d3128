import { useEffect, useEffectEvent } from 'react';
import { useIsInForeground } from '@/core/navigation/useIsInSight';
import { useNetworkContext } from './networkContext';

const FIRST_WAIT_MS = 500;
const LONGEST_WAIT_MS = 30_000;

/** Repeats the attempt for as long as it is needed, ever more rarely, and afresh when app or connection come back. */
export function useRetries(isNeeded: boolean, attempt: () => void | Promise<void>) {
  const { connection } = useNetworkContext();
  const isInForeground = useIsInForeground();
  const tryAgain = useEffectEvent(attempt);
  const mayTry = isNeeded && isInForeground && connection.connected;

  useEffect(() => {
    if (!mayTry) return;
    let isOver = false;
    let timer: ReturnType<typeof setTimeout>;
    const tryAfter = (waitMs: number) => {
      timer = setTimeout(async () => {
        await tryAgain();
        if (!isOver) tryAfter(Math.min(waitMs * 2, LONGEST_WAIT_MS));
      }, waitMs);
    };
    tryAfter(FIRST_WAIT_MS);
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [mayTry]);
}
