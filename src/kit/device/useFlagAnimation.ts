/*
 * Keeps one animated value for the component's lifetime and sends it towards 0 or 1 when the flag
 * flips.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { hasNativeDriver } from './hasNativeDriver';

/** Runs between 0, while the flag is off, and 1. It starts at rest. */
export function useFlagAnimation(isOn: boolean, duration = 200) {
  const [progress] = useState(() => new Animated.Value(Number(isOn)));
  const wasOn = useRef(isOn);
  useEffect(() => {
    // On the first run the value already stands at its target.
    if (wasOn.current === isOn) return;
    wasOn.current = isOn;
    const run = { toValue: Number(isOn), duration, useNativeDriver: hasNativeDriver };
    const animation = Animated.timing(progress, run);
    animation.start();
    // A flip in mid-run stops this animation, and the next starts from the value reached.
    return () => animation.stop();
  }, [isOn, duration, progress]);
  return progress;
}
