/*
 * Hooks that pick accounts out of the account context. While the accounts are unknown, the lists
 * are empty and the single accounts undefined.
 */
import { use, useMemo } from 'react';
import { type Account, AccountType } from '../api/table/banking/accounts';
import { AccountContext } from '../contexts/accountContext';
import { findAccountInUse, isOpen } from './accountInUse';

const RANK = { deposit: 0, credit: 1 };

export const useAccounts = () => use(AccountContext);

/**
 * The memo keeps the same array until the accounts or the type change, so it can stand in
 * dependency lists.
 */
function useAccountsOfType(type: AccountType) {
  const { accounts } = useAccounts();
  return useMemo(() => accounts?.filter((account) => account.type === type) ?? [], [accounts, type]);
}

export const useDepositAccounts = () => useAccountsOfType(AccountType.deposit);

export const useCreditAccounts = () => useAccountsOfType(AccountType.credit);

/**
 * Unlike the two hooks below, this also returns an account that isn't open, if the type has no
 * open one.
 */
export const useAccount = (type: AccountType): Account | undefined =>
  findAccountInUse(useAccounts().accounts ?? [], type);

export const useEverydayAccount = () => useDepositAccounts().find(isOpen);

export const useCreditAccount = () => useCreditAccounts().find(isOpen);

/** The open accounts, the everyday account first. */
export function useAccountCards() {
  const { accounts } = useAccounts();
  // `filter` makes a new array, so `sort` doesn't reorder the list in the context.
  return useMemo(
    () => ({ accounts: (accounts ?? []).filter(isOpen).sort((a, b) => RANK[a.type] - RANK[b.type]) }),
    [accounts],
  );
}
