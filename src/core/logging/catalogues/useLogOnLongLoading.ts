/*
 * Measures loading from the component's first render and warns through `defaultLogger`. A timer
 * started on mount reports loading that is still on at the threshold, and an effect on `isLoading`
 * reports the first end if it came later than that. Both warnings carry the same correlation id,
 * so they can be matched in the log.
 */
import { randomUUID } from 'expo-crypto';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useRoute } from '../../navigation/useRoute';
import { defaultLogger } from '../defaultLogger';

interface LoadingToWatch {
  /** What is loading. */
  name: string;
  isLoading: boolean;
  logIfLoadingLongerThanMs?: number;
  additionalContext?: Record<string, unknown>;
}

/** Warns when something loads for too long, and again when it is there at last. */
export function useLogOnLongLoading({
  name,
  isLoading,
  logIfLoadingLongerThanMs = 10_000,
  additionalContext,
}: LoadingToWatch) {
  const { pathname } = useRoute();
  const [{ startedAt, correlationId }] = useState(() => ({
    startedAt: Date.now(),
    correlationId: randomUUID(),
  }));
  const hasEnded = useRef(false);

  const warn = useEffectEvent((message: string, more?: Record<string, unknown>) =>
    defaultLogger.warn({
      message,
      context: {
        ...additionalContext,
        name,
        isLoading,
        currentRoutePathname: pathname,
        longLoadingCorrelationId: correlationId,
        logIfLoadingLongerThanMs,
        isLongLoadingEvent: true,
        ...more,
      },
    }),
  );

  const warnIfLoading = useEffectEvent((thresholdMs: number) => {
    if (isLoading) warn(`[LongLoading] ${name} - still loading after ${thresholdMs}ms`);
  });
  const startTimer = useEffectEvent(() =>
    setTimeout(() => warnIfLoading(logIfLoadingLongerThanMs), logIfLoadingLongerThanMs),
  );
  // The threshold is read when the timer starts. A later change of the prop affects the check at
  // the end, but not this timer.
  useEffect(() => {
    const timer = startTimer();
    return () => clearTimeout(timer);
  }, []);

  const noteEnd = useEffectEvent(() => {
    const finalLoadingMs = Date.now() - startedAt;
    // With the default threshold, an end at exactly 10000 ms logs nothing and one at 12000 ms is
    // reported.
    if (finalLoadingMs <= logIfLoadingLongerThanMs) return;
    warn(`[LongLoadingComplete] ${name} - loaded after ${finalLoadingMs}ms`, {
      isLongLoadingCompleteEvent: true,
      finalLoadingMs,
    });
  });
  useEffect(() => {
    if (isLoading || hasEnded.current) return;
    // Set after a quick end too, so a second phase of loading is not measured from the first
    // render.
    hasEnded.current = true;
    noteEnd();
  }, [isLoading]);
}
