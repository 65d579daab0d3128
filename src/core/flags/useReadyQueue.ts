import { useState } from 'react';
import { defaultLogger } from '../logging/defaultLogger';

type Call = () => unknown;

async function runGuarded(call: Call) {
  try {
    await call();
  } catch (error) {
    defaultLogger.error({ error, message: 'A call from the ready queue failed' });
  }
}

export function createReadyQueue() {
  let pending: Call[] = [];
  let drained = false;

  return {
    /** Wraps a function so that its calls wait until the queue is drained. */
    enqueueIfNotDrained:
      <Arguments extends unknown[]>(run: (...args: Arguments) => unknown) =>
      (...args: Arguments) => {
        const call = () => run(...args);
        if (drained) void runGuarded(call);
        else pending.push(call);
      },
    /** Runs the calls that have waited, in their order. Later calls run at once. */
    drainQueue() {
      if (drained) return;
      drained = true;
      const calls = pending;
      pending = [];
      for (const call of calls) void runGuarded(call);
    },
  };
}

export type ReadyQueue = ReturnType<typeof createReadyQueue>;

/** Holds calls until the component that owns the queue is ready for them. */
export function useReadyQueue() {
  const [queue] = useState(createReadyQueue);
  return queue;
}
