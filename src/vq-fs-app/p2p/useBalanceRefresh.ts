import { useStableCallback } from '@/core/utils/useStableCallback';
import { useEverydayAccount } from '../accounts/accountSelectors';
import { useReadAccounts } from '../accounts/useReadAccounts';
import { logFsFailure } from '../analytics/logFsFailure';
import { useWhenOnTop } from '../navigation/useWhenOnTop';

/** Reads the everyday account again; after a link, which skips the home screen, for the first time. */
export function useBalanceRefresh() {
  const { readAccounts, refreshAccount } = useReadAccounts();
  const account = useEverydayAccount();
  return useStableCallback(() => {
    if (account) refreshAccount(account.type, account.id);
    else readAccounts().catch(logFsFailure('The accounts could not be loaded', 'warn'));
  });
}

/** Others pay the guest at any time, so a screen from which money moves shows the present balance. */
export const useFreshBalance = () => useWhenOnTop(useBalanceRefresh());
