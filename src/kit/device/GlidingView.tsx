/*
 * Drives a view's opacity and scale with two animated values that start at the first props. Each
 * change of target or duration runs both timings in parallel with the native driver.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import type { GlidingViewProps } from './glidingViewProps';

/** Takes its time to reach a new opacity and scale. */
export function GlidingView({ opacity, scale = 1, duration, style, ...props }: GlidingViewProps) {
  const [current] = useState(() => ({
    opacity: new Animated.Value(opacity),
    scale: new Animated.Value(scale),
  }));
  useEffect(() => {
    const options = { duration, useNativeDriver: true };
    const glide = Animated.parallel([
      Animated.timing(current.opacity, { toValue: opacity, ...options }),
      Animated.timing(current.scale, { toValue: scale, ...options }),
    ]);
    glide.start();
    // A new target stops the running glide, and the next one sets out from wherever the values
    // stand.
    return () => glide.stop();
  }, [current, opacity, scale, duration]);
  return (
    <Animated.View
      {...props}
      style={[style, { opacity: current.opacity, transform: [{ scale: current.scale }] }]}
    />
  );
}
