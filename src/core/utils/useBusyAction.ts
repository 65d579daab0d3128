import { useRef, useState } from 'react';

/** For what must not happen twice, such as a payment: while the action runs, further calls do nothing. */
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
