import { useAccounts } from '../accounts/accountSelectors';
import { logFsFailure } from '../analytics/logFsFailure';
import { accepted } from '../api/answers';
import { getCreditAccount, getDepositAccount } from '../api/banking/accounts';
import { AccountType } from '../api/table/banking/accounts';

/** The latest request for each account. Answers to earlier ones are ignored. */
const latestReads = new Map<string, object>();

/** Returns a function that reloads an account, for use after money has moved. A failure keeps the known record. */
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
