import { useAccounts } from '../accounts/accountSelectors';
import { logFsFailure } from '../analytics/logFsFailure';
import { accepted } from '../api/answers';
import { getCreditAccount, getDepositAccount } from '../api/banking/accounts';
import { AccountType } from '../api/table/banking/accounts';

/** Of each account, so that a late answer never overwrites a newer one. */
const latestReads = new Map<string, object>();

/** Gives the function that reads an account again after money has moved. After a failure the held record stays. */
export function useRefreshAccount() {
  const { updateAccount } = useAccounts();
  return (type: AccountType, id: string) => {
    const read = accepted(type === AccountType.credit ? getCreditAccount(id) : getDepositAccount(id));
    latestReads.set(id, read);
    return read.then(
      (account) => {
        if (latestReads.get(id) !== read) return;
        latestReads.delete(id);
        updateAccount(id, account);
      },
      logFsFailure('An account could not be read again', 'warn'),
    );
  };
}
