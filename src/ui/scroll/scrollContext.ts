import { createContext, createRef, type RefObject, useContext } from 'react';
import noop from '@/core/utils/noop';

interface ScrollTarget {
  x?: number;
  y?: number;
  animated?: boolean;
}

export interface ScrollableView {
  scrollTo: (target: ScrollTarget) => void;
}

export interface ScrollContextValue {
  /** For the scroll view of the screen that is open. */
  scrollRef: RefObject<ScrollableView | null>;
  /** Without a position it goes to the top. */
  scrollTo: (target: ScrollTarget) => void;
}

export const ScrollContext = createContext<ScrollContextValue>({ scrollRef: createRef(), scrollTo: noop });

export const useScrollContext = () => useContext(ScrollContext);
