/*
 * Shares the composer's store and its `dispatch` with the components below a provider.
 */
import { createContext, type Dispatch, use } from 'react';
import noop from '@/core/utils/noop';
import { type ComposerAction, type ComposerStore, initialState } from './model/composer/composerStore';

interface TransactionContextValue {
  store: ComposerStore;
  dispatch: Dispatch<ComposerAction>;
}

/**
 * Without a provider, readers get the initial state and their actions are dropped without an
 * error.
 */
export const TransactionContext = createContext<TransactionContextValue>({
  store: initialState,
  dispatch: noop,
});

export const useTransactionHook = () => use(TransactionContext);
