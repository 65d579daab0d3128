import { useEffect, useEffectEvent } from 'react';
import { useIsInForeground } from '@/core/navigation/useIsInSight';
import noop from '@/core/utils/noop';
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

interface RepeatableQuery {
  error?: unknown;
  refetch: () => Promise<unknown>;
}

/**
 * Repeats a query that has failed. Its options must hold `notifyOnNetworkStatusChange: false`: otherwise each try takes
 * the error back, so that the next one follows at once, and tells the screens that the query is loading.
 */
export const useQueryRetries = ({ error, refetch }: RepeatableQuery, isWanted = true) =>
  useRetries(isWanted && error !== undefined, () => refetch().then(noop, noop));
