import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

const NEAR_THE_END = 20;

/** Whether a text has been seen to its end, with the three handlers for the view that scrolls it. */
export function useScrollToEnd() {
  /** `read` is the height of the text when it was last scrolled to its end. */
  const heights = useRef({ content: 2000, viewport: 500, read: 0 });
  const [scrollEndReached, setScrollEndReached] = useState(false);

  const update = (change: Partial<typeof heights.current>) => {
    heights.current = { ...heights.current, ...change };
    const { content, viewport, read } = heights.current;
    // A covered screen is measured again when it returns. The text counts as read unless it has become longer.
    setScrollEndReached(Math.max(viewport, read) >= content);
  };

  return {
    scrollEndReached,
    scrollViewOnLayout: ({ nativeEvent }: LayoutChangeEvent) =>
      update({ viewport: nativeEvent.layout.height }),
    scrollViewOnContentSizeChange: (_width: number, height: number) => update({ content: height }),
    hasScrolledToEnd: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { content, viewport, read } = heights.current;
      if (viewport + nativeEvent.contentOffset.y >= content - NEAR_THE_END)
        update({ read: Math.max(read, content) });
    },
  };
}
