import { use, useMemo } from 'react';
import { type Account, AccountType } from '../api/table/banking/accounts';
import { AccountContext } from '../contexts/accountContext';

const RANK = { deposit: 0, credit: 1 };

const isOpen = ({ status }: Account) => status === 'OPEN';

export const useAccounts = () => use(AccountContext);

function useAccountsOfType(type: AccountType) {
  const { accounts } = useAccounts();
  return useMemo(() => accounts?.filter((account) => account.type === type) ?? [], [accounts, type]);
}

export const useDepositAccounts = () => useAccountsOfType(AccountType.deposit);

export const useCreditAccounts = () => useAccountsOfType(AccountType.credit);

/** The account whose cards the guest uses: the open one, or else one that may open. A closed one comes last. */
export function useAccount(type: AccountType): Account | undefined {
  const accounts = useAccountsOfType(type);
  return accounts.find(isOpen) ?? accounts.find(({ status }) => status !== 'CLOSED') ?? accounts[0];
}

export const useEverydayAccount = () => useDepositAccounts().find(isOpen);

export const useCreditAccount = () => useCreditAccounts().find(isOpen);

/** The open accounts, the everyday account first. */
export function useAccountCards() {
  const { accounts } = useAccounts();
  return useMemo(
    () => ({ accounts: (accounts ?? []).filter(isOpen).sort((a, b) => RANK[a.type] - RANK[b.type]) }),
    [accounts],
  );
}
