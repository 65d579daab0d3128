import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import type { ScrollMemory } from './headerProps';
import { type ScrollTracking, trackOffset } from './scrollTracking';

/** The tracked offset, and the scroll handler that keeps it up to date on the interface thread. */
export function useScrollTracking(tracking: ScrollTracking) {
  const scrollClamp = useSharedValue(0);
  const scrollHandler = useAnimatedScrollHandler<ScrollMemory>({
    onBeginDrag: ({ contentOffset }, memory) => {
      memory.prevY = contentOffset.y;
    },
    onScroll: ({ contentOffset, contentSize, layoutMeasurement }, memory) => {
      const y = Math.max(contentOffset.y, 0);
      // Browsers repeat the last event when the content comes to rest, which is no way back.
      if (y === memory.prevY) return;
      const distance = contentSize.height - layoutMeasurement.height;
      scrollClamp.set(trackOffset({ y, prevY: memory.prevY, distance }, tracking));
      memory.prevY = y;
    },
  });
  return { scrollClamp, scrollHandler };
}
