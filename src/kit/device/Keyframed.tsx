import { useEffect } from 'react';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { frameAt, type KeyframedProps } from './keyframes';

/** Plays the keyframes once, outside the JavaScript thread, and stays at the last one. */
export function Keyframed({ tracks, duration, loop, style, testID, children }: KeyframedProps) {
  const time = useSharedValue(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each loop starts afresh
  useEffect(() => {
    time.value = 0;
    time.value = withTiming(1, { duration, easing: Easing.linear });
  }, [time, duration, loop]);
  const moving = useAnimatedStyle(() => {
    const { opacity, translateY, scaleX, scaleY } = frameAt(time.value, tracks);
    return { opacity, transform: [{ translateY }, { scaleX }, { scaleY }] };
  });
  return (
    <Animated.View style={[style, moving]} testID={testID}>
      {children}
    </Animated.View>
  );
}
