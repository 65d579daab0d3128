import { useCallback, useRef, useState } from 'react';
import { useEverydayAccount } from '../accounts/accountSelectors';
import { useLatestLoad } from '../api/useLatestLoad';
import {
  getActivitiesWithProfileData,
  groupActivitiesByDate,
  type TransferWithProfiles,
} from '../p2p/model/transfers/activityService';
import { useClosedTransfers } from '../p2p/useClosedTransfers';
import { addActivityPage, noPages, type Pages } from './model/paging';

export function useActivities() {
  const account = useEverydayAccount();
  const accountId = account?.id;
  const finalBalance = account?.balances.available.valueCents;
  const [{ rows, hasNext, lastProcessedKey }, setPages] = useState<Pages<TransferWithProfiles>>(noPages);
  const { load, isLoading, isUnderWay } = useLatestLoad();

  const firstPage = useRef('');
  // It may stand on a later page.
  useClosedTransfers(() => {
    firstPage.current = '';
  });

  /** Changes with the balance, and is then called again by an effect. */
  const loadActivities = useCallback(async () => {
    if (!accountId || finalBalance === undefined) return;
    await load(getActivitiesWithProfileData(accountId, { finalBalance }), (page) => {
      const content = JSON.stringify(page);
      // Without news the later pages stay, or a guest who comes back to the list would lose their place.
      if (content === firstPage.current) return;
      firstPage.current = content;
      setPages(addActivityPage(noPages, page));
    });
  }, [accountId, finalBalance, load]);

  async function loadMoreActivities() {
    const last = rows.at(-1);
    if (!accountId || !last || !hasNext || isUnderWay()) return;
    const options = { finalBalance: last.runningBalance ?? 0, lastProcessedKey };
    await load(getActivitiesWithProfileData(accountId, options), (page) =>
      // If the list has changed since the request, this page doesn't fit any more.
      setPages((before) => (before.rows === rows ? addActivityPage(before, page) : before)),
    );
  }

  return {
    activities: rows,
    activityGroups: groupActivitiesByDate(rows),
    isLoading,
    hasNext,
    loadActivities,
    loadMoreActivities,
  };
}
