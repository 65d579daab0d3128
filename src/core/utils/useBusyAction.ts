import { useRef, useState } from 'react';

/** Ignores calls while the action runs. For payments and whatever else must not happen twice. */
export function useBusyAction<Arguments extends unknown[]>(action: (...args: Arguments) => Promise<unknown>) {
  const [isBusy, setIsBusy] = useState(false);
  // A second press can come before the first has been drawn.
  const isRunning = useRef(false);
  const run = async (...args: Arguments) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsBusy(true);
    await action(...args).finally(() => {
      isRunning.current = false;
      setIsBusy(false);
    });
  };
  return [run, isBusy] as const;
}
