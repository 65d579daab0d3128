import { useState } from 'react';
import type { Account } from '../api/table/banking/accounts';
import { useWhenOnTop } from '../navigation/useWhenOnTop';
import { useReadAccounts } from './useReadAccounts';

/**
 * Reads the account of a screen whenever that comes to the top, because money moves elsewhere too. Returns false until
 * the first answer: a list of transactions loaded before then could be newer than the balance beside it.
 */
export function useFreshAccount(account?: Account) {
  const { refreshAccount } = useReadAccounts();
  const [isRead, setIsRead] = useState(false);
  useWhenOnTop(() => {
    if (account) refreshAccount(account.type, account.id).then(() => setIsRead(true));
    else setIsRead(true);
  });
  return isRead;
}
