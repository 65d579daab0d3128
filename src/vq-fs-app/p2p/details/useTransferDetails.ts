/*
 * Fetches a transfer and gives its caller the record, a failure flag and a way to retry. First
 * load, refresh and retry share one function, and a counter of started loads lets only the newest
 * of them write its result.
 */
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { logFsFailure } from '../../analytics/logFsFailure';
import { NavigationContext } from '../../contexts/navigationContext';
import { getTransferWithProfileData, type TransferWithProfiles } from '../model/transfers/activityService';

/**
 * Loads a transfer, and reloads it when `shouldRefreshPreviousScreen` is set. If reloading fails, the last record
 * stays.
 */
export function useTransferDetails(type: string, transactionId: string) {
  const { shouldRefreshPreviousScreen, setShouldRefreshPreviousScreen } = use(NavigationContext);
  const [transfer, setTransfer] = useState<TransferWithProfiles>();
  const [hasFailed, setHasFailed] = useState(false);
  const loads = useRef(0);

  async function load() {
    loads.current += 1;
    const number = loads.current;
    setHasFailed(false);
    const loaded = await getTransferWithProfileData(type, transactionId).catch(
      logFsFailure('A transfer was not loaded'),
    );
    // A later load has begun meanwhile, so this answer is dropped, whether it succeeded or failed.
    if (number !== loads.current) return;
    if (loaded) setTransfer(loaded);
    else setHasFailed(true);
  }

  const loadIfDue = useEffectEvent(async (isRefresh: boolean) => {
    // The effect also runs when the flag falls back to false after a refresh; without this check
    // that would load once more.
    if (loads.current > 0 && !isRefresh) return;
    await load();
    if (isRefresh) setShouldRefreshPreviousScreen(false);
  });
  useEffect(() => void loadIfDue(shouldRefreshPreviousScreen), [shouldRefreshPreviousScreen]);

  return { transfer, hasFailed: hasFailed && !transfer, retry: load };
}
