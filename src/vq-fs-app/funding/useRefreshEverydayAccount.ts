import { useAccounts } from '@/vq-fs-app/accounts/accountSelectors';
import { logFsFailure } from '@/vq-fs-app/analytics/logFsFailure';
import { accepted } from '@/vq-fs-app/api/answers';
import { getDepositAccount } from '@/vq-fs-app/api/banking/accounts';

/** For after a deposit, which has gone through whether or not the new balance can be read. */
export function useRefreshEverydayAccount() {
  const { updateAccount } = useAccounts();
  return (accountId: string) =>
    accepted(getDepositAccount(accountId)).then(
      (account) => updateAccount(accountId, account),
      logFsFailure('Unable to read the new balance'),
    );
}
