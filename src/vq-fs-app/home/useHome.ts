/*
 * Supplies the home screen's state: whether accounts are known, whether the latest read failed,
 * and which cards await activation. Coming to the top and refreshing by hand run the same reload,
 * which numbers its requests so that an overtaken one can't change the outcome. A successful read
 * goes on to fetch the cards.
 */
import { useRef, useState } from 'react';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useAccounts } from '../accounts/accountSelectors';
import { usePendingActivationCard } from '../accounts/cardSelectors';
import { useFetchCards } from '../accounts/useFetchCards';
import { useReadAccounts } from '../accounts/useReadAccounts';
import { logFsFailure } from '../analytics/logFsFailure';
import { AccountType } from '../api/table/banking/accounts';
import { useWhenOnTop } from '../navigation/useWhenOnTop';

/** Reads the accounts and their cards whenever the screen comes to the top: balances change above it and elsewhere. */
export function useHome() {
  const { accounts, setHomePageInitialLoadCompleted } = useAccounts();
  const { readAccounts } = useReadAccounts();
  const { fetchAndSetAllCards } = useFetchCards();
  const [hasFailed, setHasFailed] = useState(false);
  // A ref, because counting requests needs no render and an answer must compare with the current
  // number.
  const latestRequest = useRef(0);

  const reload = useStableCallback(() => {
    latestRequest.current += 1;
    const request = latestRequest.current;
    return readAccounts().then(
      (loaded) => {
        // If request 1 answers after request 2 has started, it stops here and leaves the flags and
        // cards to request 2.
        if (request !== latestRequest.current) return;
        setHasFailed(false);
        setHomePageInitialLoadCompleted(true);
        // Not returned, so a refresh counts as finished without waiting for the cards.
        fetchAndSetAllCards(loaded);
      },
      (error: unknown) => {
        // Logged even for an overtaken request; only the newest may show the failure.
        logFsFailure('The accounts could not be loaded')(error);
        if (request === latestRequest.current) setHasFailed(true);
      },
    );
  });
  useWhenOnTop(reload);
  // Only reads started through this wrapper set the busy flag; those on coming to the top call the
  // reload directly.
  const [refresh, isRefreshing] = useBusyAction(reload);

  const cardsToActivate = [
    usePendingActivationCard(AccountType.deposit),
    usePendingActivationCard(AccountType.credit),
  ].filter((card) => card !== undefined);
  return { isLoaded: accounts !== undefined, hasFailed, refresh, isRefreshing, cardsToActivate };
}
