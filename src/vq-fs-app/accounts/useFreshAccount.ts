import { useState } from 'react';
import type { Account } from '../api/table/banking/accounts';
import { useLatestLoad } from '../api/useLatestLoad';
import { useWhenOnTop } from '../navigation/useWhenOnTop';
import { useReadAccounts } from './useReadAccounts';

/**
 * Reads the account of a screen whenever that comes to the top, because money moves elsewhere too. `readings` is 0 until
 * the first answer and then changes with each new record. What stands beside the balance is to be loaded after each
 * change, not before: it could be newer than the balance. If a later reading fails, both stay as they are.
 */
export function useFreshAccount(account?: Account) {
  const { refreshAccount } = useReadAccounts();
  const { load } = useLatestLoad();
  const [{ readings, hasFailed }, setState] = useState({ readings: 0, hasFailed: false });

  function readAgain() {
    const answer = account ? refreshAccount(account.type, account.id) : Promise.resolve(true);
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
