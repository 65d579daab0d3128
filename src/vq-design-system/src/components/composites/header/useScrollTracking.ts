import { type Ref, useImperativeHandle } from 'react';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import type { HeaderHandle, ScrollMemory } from './headerProps';
import { type ScrollTracking, trackOffset } from './scrollTracking';

/** The tracked offset. The scroll handler that keeps it up to date on the interface thread goes to the header's ref. */
export function useScrollTracking(tracking: ScrollTracking, ref?: Ref<HeaderHandle>) {
  const scrollClamp = useSharedValue(0);
  const scrollHandler = useAnimatedScrollHandler<ScrollMemory>({
    onBeginDrag: ({ contentOffset }, memory) => {
      memory.prevY = contentOffset.y;
    },
    onScroll: ({ contentOffset, contentSize, layoutMeasurement }, memory) => {
      const y = Math.max(contentOffset.y, 0);
      const distance = contentSize.height - layoutMeasurement.height;
      scrollClamp.set(trackOffset({ y, prevY: memory.prevY, distance }, tracking));
      memory.prevY = y;
    },
  });
  useImperativeHandle(ref, () => ({ scrollHandler }), [scrollHandler]);
  return scrollClamp;
}
