/*
 * Pulses a filled heart between 0.75 and 1.15 of its size for as long as it is mounted.
 */
import { useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import { Icon } from '@/universal-components';

const BEAT_MS = 350;

/** A beating heart, while a favourite is being saved or removed. */
export default function Animation() {
  const scale = useSharedValue(0.75);
  // -1 repeats without end and true plays each second run backwards, so a full beat there and back
  // takes 700 ms.
  useEffect(() => scale.set(withRepeat(withTiming(1.15, { duration: BEAT_MS }), -1, true)), [scale]);
  const beat = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  return (
    <Animated.View style={beat} testID="favorite-animation">
      <Icon variant="favoriteFill" color="token.icon-active" size="$6" />
    </Animated.View>
  );
}
