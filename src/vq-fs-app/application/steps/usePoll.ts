import { useEffect, useRef } from 'react';
import { useIsInSight } from '@/core/navigation/useIsInSight';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { logFsFailure } from '../../analytics/logFsFailure';
import { useFsNavigation } from '../../navigation/useFsNavigation';

const POLL_MS = 10_000;

export interface PollOptions {
  intervalMs?: number;
  checksAtOnce?: boolean;
  /**
   * Starts what the poll waits for. It is called before each check until it succeeds, and again when the guest
   * returns to the screen.
   */
  prepare?: () => Promise<unknown>;
}

/**
 * Repeats `check` while the screen is in sight, one call at a time. The poll ends when the check navigates away. If
 * that fails, it goes on.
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
