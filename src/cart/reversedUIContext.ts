import { createContext, useContext } from 'react';
import noop from '@/core/utils/noop';

export interface ReversedUIContextValue {
  /** The screen is dark, so the logo is drawn light. */
  reversedUI: boolean;
  setReversedUI: (isReversed: boolean) => void;
}

export const ReversedUIContext = createContext<ReversedUIContextValue>({
  reversedUI: false,
  setReversedUI: noop,
});

export const useReversedUIContext = () => useContext(ReversedUIContext);
