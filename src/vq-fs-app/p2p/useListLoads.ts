/*
 * Keeps the outcome of a list's first page apart from that of its further pages. The first page
 * loads in an effect, and a retry sets the state back to 'due', which changes `hasFailed` and so
 * runs the effect again. Further pages load when the caller asks.
 */
import { useEffect, useState } from 'react';
import { logFsFailure } from '../analytics/logFsFailure';

/** Loads a list's first page, anew whenever `loadFirst` changes, and tells how that and the latest further page went. */
export function useListLoads(what: string, loadFirst: () => Promise<void>, loadNext: () => Promise<void>) {
  const [firstLoad, setFirstLoad] = useState<'due' | 'done' | 'failed'>('due');
  const [hasMoreFailed, setHasMoreFailed] = useState(false);
  const hasFailed = firstLoad === 'failed';

  // `loadFirst` must keep its identity between renders, or every render would load again.
  useEffect(() => {
    // A failure changes `hasFailed` and so reruns this effect; without the return, it would load
    // again after each failure without end.
    if (hasFailed) return;
    loadFirst().then(
      () => setFirstLoad('done'),
      (error: unknown) => {
        logFsFailure(`The ${what} were not loaded`)(error);
        setFirstLoad('failed');
      },
    );
  }, [what, hasFailed, loadFirst]);

  function loadMore() {
    setHasMoreFailed(false);
    loadNext().catch((error: unknown) => {
      logFsFailure(`More ${what} were not loaded`)(error);
      setHasMoreFailed(true);
    });
  }

  return { firstLoad, retry: () => setFirstLoad('due'), loadMore, hasMoreFailed };
}
