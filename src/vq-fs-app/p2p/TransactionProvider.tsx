import { type PropsWithChildren, useReducer } from 'react';
import { initialState, SplitTransactionReducer } from './model/composer/composerStore';
import { TransactionContext } from './transactionContext';

/** Holds the bill that is being split. Stands outside the sheet's provider, since the sheets read and write it. */
export function TransactionProvider({ children }: PropsWithChildren) {
  const [store, dispatch] = useReducer(SplitTransactionReducer, initialState);
  return <TransactionContext value={{ store, dispatch }}>{children}</TransactionContext>;
}
