import { createRef, type PropsWithChildren, useState } from 'react';
import { type ScrollableView, ScrollContext, type ScrollContextValue } from './scrollContext';

function createScroller(): ScrollContextValue {
  const scrollRef = createRef<ScrollableView>();
  return {
    scrollRef,
    scrollTo: ({ x = 0, y = 0, animated }) => scrollRef.current?.scrollTo({ x, y, animated }),
  };
}

/** Lets a screen's parts scroll the view that the screen has handed in. */
export function ScrollProvider({ children }: PropsWithChildren) {
  const [scroller] = useState(createScroller);
  return <ScrollContext value={scroller}>{children}</ScrollContext>;
}
