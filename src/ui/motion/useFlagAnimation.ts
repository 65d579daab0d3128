/*
 * Turns a boolean into an animated number that is eased towards 0 or 1 whenever the flag changes.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';

const DURATION_MS = 200;

/** Runs between 0, while the flag is off, and 1. It starts at rest. */
export function useFlagAnimation(isOn: boolean) {
  const [progress] = useState(() => new Animated.Value(isOn ? 1 : 0));
  const wasOn = useRef(isOn);
  useEffect(() => {
    // The first run of the effect stops here, because the value already starts at the flag's end.
    if (wasOn.current === isOn) return;
    wasOn.current = isOn;
    const animation = Animated.timing(progress, {
      toValue: isOn ? 1 : 0,
      duration: DURATION_MS,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: Platform.OS !== 'web',
    });
    animation.start();
    return () => animation.stop();
  }, [isOn, progress]);
  return progress;
}
