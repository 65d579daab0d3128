/*
 * Shares the loading flag, its setter and the bar component between the screens that load and the
 * place that draws the bar.
 */
import { type ComponentType, createContext, useContext, useEffect } from 'react';
import noop from '@/core/utils/noop';
import { LoadingIndicatorBar } from './LoadingIndicatorBar';

export interface LoadingContextValue {
  loading: boolean;
  setLoading: (isLoading: boolean) => void;
  /** Draws the bar while something loads. */
  LoadingIndicator: ComponentType;
}

/**
 * Without a provider the bar gets no `show`, which defaults to false, so nothing is drawn.
 */
export const LoadingContext = createContext<LoadingContextValue>({
  loading: false,
  setLoading: noop,
  LoadingIndicator: LoadingIndicatorBar,
});

export const useLoadingContext = () => useContext(LoadingContext);

export const useLoadingIndicator = () => useLoadingContext().LoadingIndicator;

/** The mark falls back when the calling screen goes. */
export function useLoadingState() {
  const { loading, setLoading } = useLoadingContext();
  // The provider's setter keeps its identity, so this cleanup runs at unmount and not between
  // renders.
  useEffect(() => () => setLoading(false), [setLoading]);
  return { loading, setLoading };
}
