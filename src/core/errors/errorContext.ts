import { createContext, useContext } from 'react';
import noop from '../utils/noop';

export interface ErrorContextValue {
  /** Logs a failure with the page, the order and the content that the guest was at. */
  handleError: (failure: unknown, extraFields?: Record<string, unknown>) => void;
  setCurrentOrderId: (orxOrderId: string) => void;
  /** Adds content data to the next log record only. */
  setSanityDataRef: (data?: Record<string, unknown> | null) => void;
}

export const ErrorContext = createContext<ErrorContextValue>({
  handleError: noop,
  setCurrentOrderId: noop,
  setSanityDataRef: noop,
});

export const useErrorContext = () => useContext(ErrorContext);
