import { type PropsWithChildren, useMemo, useReducer } from 'react';
import { initialState, SplitTransactionReducer } from './model/composer/composerStore';
import { TransactionContext } from './transactionContext';

/** Holds the bill that is being split. Stands outside the sheet's provider, since the sheets read and write it. */
export function TransactionProvider({ children }: PropsWithChildren) {
  const [store, dispatch] = useReducer(SplitTransactionReducer, initialState);
  const value = useMemo(() => ({ store, dispatch }), [store]);
  return <TransactionContext value={value}>{children}</TransactionContext>;
}
