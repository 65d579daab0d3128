import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

const NEAR_THE_END = 20;

/** Whether a text has been seen to its end, with the three handlers for the view that scrolls it. */
export function useScrollToEnd() {
  const heights = useRef({ content: 2000, viewport: 500 });
  const [scrollEndReached, setScrollEndReached] = useState(false);

  const measure = (change: Partial<typeof heights.current>) => {
    heights.current = { ...heights.current, ...change };
    setScrollEndReached(heights.current.viewport >= heights.current.content);
  };

  return {
    scrollEndReached,
    scrollViewOnLayout: ({ nativeEvent }: LayoutChangeEvent) =>
      measure({ viewport: nativeEvent.layout.height }),
    scrollViewOnContentSizeChange: (_width: number, height: number) => measure({ content: height }),
    hasScrolledToEnd: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { viewport, content } = heights.current;
      if (viewport + nativeEvent.contentOffset.y >= content - NEAR_THE_END) setScrollEndReached(true);
    },
  };
}
