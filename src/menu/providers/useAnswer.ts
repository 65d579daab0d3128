/*
 * Turns a loading function into state for rendering. Each answer is stored with the question and
 * attempt it belongs to, and `loading` and `hasFailed` come from comparing those with the current
 * ones. A reload or `forget` raises `attempt`, which runs the effect again.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useStableCallback } from '@/core/utils/useStableCallback';

interface Settled<Data> {
  question: string;
  attempt: number;
  data?: Data;
  hasFailed: boolean;
}

/**
 * Loads whenever `question` changes; null loads nothing. The last answer stays during a reload and if that fails, but
 * never for another question.
 */
export function useAnswer<Data>(question: string | null, load: () => Promise<Data>, failureMessage: string) {
  const [settled, setSettled] = useState<Settled<Data>>();
  const [attempt, setAttempt] = useState(0);
  const [isQuiet, setIsQuiet] = useState(false);
  // Calls the latest `load` without making it a dependency; otherwise a new function in each
  // render would start a new request each time.
  const ask = useEffectEvent(load);

  useEffect(() => {
    if (question === null) return;
    // The cleanup sets this to false when the question or attempt changes or the component
    // unmounts. A late answer is then ignored, and a late failure isn't even logged.
    let isCurrent = true;
    ask().then(
      (data) => isCurrent && setSettled({ question, attempt, data, hasFailed: false }),
      (error: unknown) => {
        if (!isCurrent) return;
        defaultLogger.warn({ message: failureMessage, error });
        setSettled((last) => {
          const data = last?.question === question ? last.data : undefined;
          return { question, attempt, data, hasFailed: true };
        });
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [question, attempt, failureMessage]);

  const held = settled?.question === question ? settled : undefined;
  // True already in the render where the question or attempt changes, before the effect has run.
  // An answer from attempt 0 counts as outdated once `attempt` is 1.
  const isAsking = question !== null && held?.attempt !== attempt;
  const loading = isAsking && !(isQuiet && held);
  const askAgain = (quietly: boolean) => {
    // A running request is not doubled. A loud reload only makes a quiet one visible, and a quiet
    // reload doesn't hide one already on show.
    if (!isAsking) setAttempt(attempt + 1);
    setIsQuiet(quietly && !loading);
  };
  const reload = useStableCallback(() => askAgain(false));
  /** The last answer, or its failure, stays on show meanwhile. */
  const reloadQuietly = useStableCallback(() => askAgain(true));
  const forget = useStableCallback(() => {
    setSettled(undefined);
    // Raised even during a request, unlike in `askAgain`, so that the answer under way is dropped
    // as well.
    setAttempt(attempt + 1);
  });
  return {
    data: held?.data,
    loading,
    hasFailed: !loading && Boolean(held?.hasFailed),
    reload,
    reloadQuietly,
    forget,
  };
}
