import { useEffect, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useScrollContext } from '@/ui/scroll/scrollContext';

/** Props for the screen's scroll view, which then comes back where it was under each key while the caller lives. */
export function useScrollRestoration(key: string) {
  const { scrollTo } = useScrollContext();
  const [positions] = useState(() => new Map<string, number>());
  const y = positions.get(key) ?? 0;

  // Browsers don't know `contentOffset`.
  useEffect(() => {
    const remembered = positions.get(key);
    if (remembered) scrollTo({ y: remembered, animated: false });
  }, [key, positions, scrollTo]);

  return {
    contentOffset: { x: 0, y },
    scrollEventThrottle: 64,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      positions.set(key, nativeEvent.contentOffset.y);
    },
  };
}
