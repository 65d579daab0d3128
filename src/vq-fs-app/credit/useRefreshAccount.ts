import { useAccounts } from '../accounts/accountSelectors';
import { logFsFailure } from '../analytics/logFsFailure';
import { getCreditAccount, getDepositAccount } from '../api/accounts';
import { accepted } from '../api/answers';
import { AccountType } from '../api/table/accounts';

/** Gives the function that reads an account again after money has moved. After a failure the held record stays. */
export function useRefreshAccount() {
  const { updateAccount } = useAccounts();
  return (type: AccountType, id: string) =>
    accepted(type === AccountType.credit ? getCreditAccount(id) : getDepositAccount(id)).then(
      (account) => updateAccount(id, account),
      logFsFailure('An account could not be read again', 'warn'),
    );
}
