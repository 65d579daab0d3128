/*
 * Turns a promise-returning function into render state. The key and a reload counter name an
 * attempt, each outcome is stored under its attempt's name, and loading means that the stored name
 * isn't the current one. That holds from the very render in which the key changes.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { logFsFailure } from '../analytics/logFsFailure';

interface Outcome<Value> {
  attempt: string;
  value?: Value;
  error?: unknown;
  hasFailed?: boolean;
}

/** Loads on mount and whenever `key` changes. The result isn't cached, and a failure is logged. */
export function useLoaded<Value>(key: string, load: () => Promise<Value>) {
  const [reloads, setReloads] = useState(0);
  const [outcome, setOutcome] = useState<Outcome<Value>>();
  const attempt = `${key}/${reloads}`;
  // Calls the `load` of the latest render without being a dependency, so an inline function
  // doesn't start a new load each time.
  const start = useEffectEvent(load);

  useEffect(() => {
    let isWanted = true;
    start().then(
      (value) => isWanted && setOutcome({ attempt, value }),
      (error: unknown) => {
        logFsFailure('A screen’s data could not be loaded', 'warn')(error);
        // The earlier value stays, so a failed reload doesn't empty the screen.
        if (isWanted) setOutcome((earlier) => ({ attempt, value: earlier?.value, error, hasFailed: true }));
      },
    );
    return () => {
      isWanted = false;
    };
  }, [attempt]);

  const isLoading = outcome?.attempt !== attempt;
  return {
    /** Of the last load that succeeded. */
    value: outcome?.value,
    error: outcome?.error,
    hasFailed: !isLoading && Boolean(outcome?.hasFailed),
    isLoading,
    reload: () => setReloads((count) => count + 1),
  };
}
