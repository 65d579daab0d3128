import { useEffect } from 'react';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useAccounts, useEverydayAccount } from '../accounts/accountSelectors';
import { logFsFailure } from '../analytics/logFsFailure';
import { accepted } from '../api/answers';
import { getAccountsNoFilter, getDepositAccount } from '../api/banking/accounts';

/** Reads the everyday account again; after a link, which skips the home screen, for the first time. */
export function useBalanceRefresh() {
  const { setAccounts, updateAccount } = useAccounts();
  const accountId = useEverydayAccount()?.id;
  return useStableCallback(() => {
    const read = accountId
      ? accepted(getDepositAccount(accountId)).then((account) => updateAccount(accountId, account))
      : accepted(getAccountsNoFilter()).then(setAccounts);
    read.catch(logFsFailure('The everyday account was not read again', 'warn'));
  });
}

/** Others pay the guest at any time, so a screen from which money moves begins with the present balance. */
export function useFreshBalance() {
  const refreshBalance = useBalanceRefresh();
  useEffect(() => refreshBalance(), [refreshBalance]);
}
