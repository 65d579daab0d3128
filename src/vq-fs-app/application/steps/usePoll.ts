import { useEffect, useRef } from 'react';
import { useIsInSight } from '@/core/navigation/useIsInSight';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { logFsFailure } from '../../analytics/logFsFailure';
import { useFsNavigation } from '../../navigation/useFsNavigation';

const POLL_MS = 10_000;

export interface PollOptions {
  intervalMs?: number;
  checksAtOnce?: boolean;
  /** Starts what is waited for. It runs before each check until it has succeeded, and anew on a return. */
  prepare?: () => Promise<unknown>;
}

/**
 * Repeats a check while the screen is in sight, never two at once. An outcome ends the poll by leaving the screen; if
 * leaving fails, the next tick tries again.
 */
export function usePoll(
  check: () => Promise<unknown>,
  { intervalMs = POLL_MS, checksAtOnce = false, prepare }: PollOptions = {},
) {
  const navigation = useFsNavigation();
  const isInSight = useIsInSight();
  const isChecking = useRef(false);
  const isPrepared = useRef(false);

  const prepareAndCheck = async () => {
    if (!isPrepared.current) await prepare?.();
    isPrepared.current = true;
    if (navigation.isFocused()) await check();
  };
  const tick = useStableCallback(async () => {
    if (isChecking.current) return;
    isChecking.current = true;
    await prepareAndCheck().catch(logFsFailure('The status of an application was not read'));
    isChecking.current = false;
  });

  useEffect(() => {
    if (!isInSight) return undefined;
    isPrepared.current = false;
    if (checksAtOnce) void tick();
    const timer = setInterval(tick, intervalMs);
    return () => clearInterval(timer);
  }, [isInSight, checksAtOnce, intervalMs, tick]);
}
