import { useEffect, useRef, useState } from 'react';
import { type PlainRequest, useNetworkContext } from '@/api/network/networkContext';
import { useIsInSight } from '@/core/navigation/useIsInSight';

export interface PollingOptions<Answer, Result> {
  queryOptions: PlainRequest<Answer, Result>;
  /** The wait before each attempt, in milliseconds. */
  interval?: number;
  /** How many failures are tolerated in total before polling ends. */
  retry?: number;
  onResponse: (result: Result) => void;
  /** Called with the error that has ended polling. */
  onError: (error: unknown) => void;
}

const DEFAULT_INTERVAL_MS = 5000;

function createPoller<Result>(
  send: () => Promise<Result>,
  { interval, retry = 0, onResponse, onError }: Omit<PollingOptions<unknown, Result>, 'queryOptions'>,
) {
  let retriesLeft = retry;
  let state: 'on' | 'paused' | 'stopped' = 'paused';
  let isAsking = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const isOn = () => state === 'on';
  const wait = () => {
    if (isOn()) timer = setTimeout(attempt, interval || DEFAULT_INTERVAL_MS);
  };
  function turn(next: typeof state) {
    clearTimeout(timer);
    if (state !== 'stopped') state = next;
  }
  async function attempt() {
    isAsking = true;
    try {
      const result = await send();
      if (isOn()) onResponse(result);
    } catch (error) {
      if (isOn() && retriesLeft-- <= 0) {
        turn('stopped');
        onError(error);
      }
    }
    isAsking = false;
    wait();
  }

  return {
    start({ atOnce }: { atOnce: boolean }) {
      turn('on');
      if (!isOn() || isAsking) return;
      if (atOnce) void attempt();
      else wait();
    },
    pause: () => turn('paused'),
    stop: () => turn('stopped'),
  };
}

/**
 * Repeats a request that doesn't go through the GraphQL client. The options are read only once. Polling pauses while
 * the screen is out of sight, and continues at once when it returns.
 */
export function usePolling<Answer, Result>(options: PollingOptions<Answer, Result>) {
  const { query } = useNetworkContext();
  const [poller] = useState(() => createPoller(() => query(options.queryOptions), options));
  const isInSight = useIsInSight();
  const wasOutOfSight = useRef(false);
  useEffect(() => {
    if (isInSight) poller.start({ atOnce: wasOutOfSight.current });
    wasOutOfSight.current = !isInSight;
    return poller.pause;
  }, [isInSight, poller]);
  return { stopPolling: poller.stop };
}
