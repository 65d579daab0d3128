import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import type { HeaderProps } from './headerProps';
import { BAR_TRACKING, valueAt } from './scrollTracking';
import { useScrollTracking } from './useScrollTracking';

/** Appears while the content scrolls. In a file of its own, so that a bar without it loads no animation library. */
export function HeaderBackdrop({ ref, style }: Pick<HeaderProps, 'ref' | 'style'>) {
  const scrollClamp = useScrollTracking(BAR_TRACKING, ref);
  const appearing = useAnimatedStyle(() => ({
    opacity: valueAt(scrollClamp.get(), BAR_TRACKING, [0, 1]),
  }));
  return style ? <Animated.View style={[StyleSheet.absoluteFill, style, appearing]} /> : null;
}
