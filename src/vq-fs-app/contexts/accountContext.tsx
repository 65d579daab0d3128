/*
 * Holds the customer's accounts for the components below, along with two loading flags that are
 * set by hand. Nothing is fetched here: whoever loads the accounts stores them with `setAccounts`,
 * and later changes to one of them go through `updateAccount`.
 */
import {
  createContext,
  type Dispatch,
  type PropsWithChildren,
  type SetStateAction,
  useCallback,
  useState,
} from 'react';
import noop from '@/core/utils/noop';
import type { Account } from '../api/table/banking/accounts';

interface AccountValue {
  /** Undefined until they have been loaded. */
  accounts?: Account[];
  setAccounts: Dispatch<SetStateAction<Account[] | undefined>>;
  updateAccount: (accountId: string, changes: Partial<Account>) => void;
  isHomePageInitialLoadCompleted: boolean;
  setHomePageInitialLoadCompleted: (isCompleted: boolean) => void;
  isLoading: boolean;
  setIsLoading: (isLoading: boolean) => void;
}

/**
 * Outside the provider the setters do nothing and `accounts` stays undefined, so a missing
 * provider raises no error.
 */
export const AccountContext = createContext<AccountValue>({
  setAccounts: noop,
  updateAccount: noop,
  isHomePageInitialLoadCompleted: false,
  setHomePageInitialLoadCompleted: noop,
  isLoading: false,
  setIsLoading: noop,
});

export function AccountProvider({ children }: PropsWithChildren) {
  const [accounts, setAccounts] = useState<Account[]>();
  const [isHomePageInitialLoadCompleted, setHomePageInitialLoadCompleted] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  // Works from the latest queued state, so several updates in a row build on each other. Before
  // loading, the list stays undefined and the change is dropped. An unknown ID changes no account.
  // The merge is shallow: `{ status: 'CLOSED' }` replaces the status and keeps the other fields.
  const updateAccount = useCallback(
    (accountId: string, changes: Partial<Account>) =>
      setAccounts((latest) =>
        latest?.map((account) =>
          account.id === accountId ? ({ ...account, ...changes } as Account) : account,
        ),
      ),
    [],
  );

  const value = {
    accounts,
    setAccounts,
    updateAccount,
    isHomePageInitialLoadCompleted,
    setHomePageInitialLoadCompleted,
    isLoading,
    setIsLoading,
  };
  return <AccountContext value={value}>{children}</AccountContext>;
}
