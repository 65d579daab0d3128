/*
 * Keeps the pending money requests of the everyday account, with their count and paging. A list
 * can be loaded whole with the count, or page by page, and the answers go into one state. The
 * loads share one `load`, so a newer one displaces an older one. Requests that were dealt with are
 * hidden by id on top of the loaded rows, and the count is lowered to match.
 */
import { useCallback, useState } from 'react';
import { useEverydayAccount } from '../accounts/accountSelectors';
import { accepted } from '../api/answers';
import { getPendingTransactionCount } from '../api/banking/p2p';
import { useLatestLoad } from '../api/useLatestLoad';
import {
  getRequestsWithProfileData,
  type TransferWithProfiles,
} from '../p2p/model/transfers/activityService';
import { useClosedTransfers } from '../p2p/useClosedTransfers';
import { addRequestPage, noPages, type Pages } from './model/paging';

type Requests = Pages<TransferWithProfiles> & { total: number };

export function useRequests() {
  const accountId = useEverydayAccount()?.id;
  const [{ rows, hasNext, lastProcessedKey, total }, setRequests] = useState<Requests>({
    ...noPages,
    total: 0,
  });
  // Kept separately, since a list that was requested earlier may still contain them.
  const [removed, setRemoved] = useState<string[]>([]);
  const { load, isLoading, isUnderWay } = useLatestLoad();
  const pendingRequests = rows.filter(({ transactionId }) => !removed.includes(transactionId));

  const loadPendingRequestWithCount = useCallback(async () => {
    if (!accountId) return;
    // Both are started at once and count as a single load. If either fails, neither the list nor
    // the count is changed.
    const answers = Promise.all([
      accepted(getPendingTransactionCount(accountId)),
      getRequestsWithProfileData(accountId),
    ]);
    await load(answers, ([{ count }, list]) =>
      setRequests((before) => ({ ...before, rows: list, total: count })),
    );
  }, [accountId, load]);

  const loadPendingRequests = useCallback(async () => {
    if (!accountId) return;
    // A first page with rows replaces the old list, since it is added to `noPages`. `total`
    // survives through the spread.
    await load(getRequestsWithProfileData(accountId, { paginated: true }), (page) =>
      setRequests((before) => ({ ...before, ...addRequestPage(page.length > 0 ? noPages : before, page) })),
    );
  }, [accountId, load]);

  async function loadMorePendingRequests() {
    // `isUnderWay` keeps a further page from displacing a load that is still running, as reaching
    // the end can be reported repeatedly.
    if (!accountId || !hasNext || isUnderWay()) return;
    await load(getRequestsWithProfileData(accountId, { paginated: true, lastProcessedKey }), (page) =>
      setRequests((before) =>
        before.lastProcessedKey === lastProcessedKey
          ? { ...before, ...addRequestPage(before, page) }
          : before,
      ),
    );
  }

  const removeRequest = useCallback(
    (transactionId: string) => setRemoved((before) => [...before, transactionId]),
    [],
  );

  // Transfers that are closed elsewhere disappear here without a new load.
  useClosedTransfers(removeRequest);

  return {
    pendingRequests,
    totalNumberOfRequests: total - (rows.length - pendingRequests.length),
    isLoading,
    hasNext,
    lastProcessedKey,
    loadPendingRequestWithCount,
    loadPendingRequests,
    loadMorePendingRequests,
    removeRequest,
  };
}
