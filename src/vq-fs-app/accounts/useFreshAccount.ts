import { useState } from 'react';
import type { Account } from '../api/table/banking/accounts';
import { useLatestLoad } from '../api/useLatestLoad';
import { useWhenOnTop } from '../navigation/useWhenOnTop';
import { useFetchCards } from './useFetchCards';
import { useReadAccounts } from './useReadAccounts';

/**
 * Reads the account of a screen and its cards whenever that comes to the top, because money moves elsewhere too, and cards
 * are frozen there. `readings` is 0 until the first answer and then changes with each new record. What stands beside the
 * balance is to be loaded after each change, not before: it could be newer than the balance. If a later reading fails, all
 * stays as it is.
 */
export function useFreshAccount(account?: Account) {
  const { refreshAccount } = useReadAccounts();
  const { fetchAndSetAccountCards } = useFetchCards();
  const { load } = useLatestLoad();
  const [{ readings, hasFailed }, setState] = useState({ readings: 0, hasFailed: false });

  function readAgain() {
    const answer = account ? refreshAccount(account.type, account.id) : Promise.resolve(true);
    if (account) fetchAndSetAccountCards(account.type, account.id);
    load(answer, (isRead) =>
      setState((before) => ({
        readings: isRead ? before.readings + 1 : before.readings || 1,
        hasFailed: !isRead,
      })),
    );
  }
  useWhenOnTop(readAgain);
  return { readings, hasFailed, readAgain };
}
