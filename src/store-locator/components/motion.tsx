/*
 * Supplies the small motions of the store locator. `useProgress` runs a linear value from 0 to 1,
 * and callers map it to a scale or an angle. `FadeIn` works without it, through keyframes.
 */
import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { hasNativeDriver } from '@/kit/device/hasNativeDriver';
import { Keyframed } from '@/kit/device/Keyframed';

interface Run {
  duration: number;
  loops?: boolean;
  onComplete?: () => void;
}

/** Goes from 0 to 1 when the caller is first shown. */
export function useProgress({ duration, loops = false, onComplete }: Run) {
  const [progress] = useState(() => new Animated.Value(0));
  // Reads the latest `onComplete`, so a new callback on each render does not restart the
  // animation.
  const complete = useEffectEvent(() => onComplete?.());
  useEffect(() => {
    const once = Animated.timing(progress, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      useNativeDriver: hasNativeDriver,
    });
    const animation = loops ? Animated.loop(once) : once;
    // Stopping the animation on unmount also calls this, with `finished` false, so `onComplete` is
    // not called then.
    animation.start(({ finished }) => finished && complete());
    return () => animation.stop();
  }, [progress, duration, loops]);
  return progress;
}

const appearing = { opacity: { at: [0, 1], values: [0, 1] } };

export const FadeIn = (props: PropsWithChildren<{ testID?: string }>) => (
  <Keyframed tracks={appearing} duration={200} loop={0} {...props} />
);

export function Pulse({ children, testID }: PropsWithChildren<{ testID?: string }>) {
  // Grows from 0.75 to 1.1 in 350 ms and shrinks back in the next 350. Both ends are 0.75, so the
  // loop restarts without a jump.
  const scale = useProgress({ duration: 700, loops: true }).interpolate({
    inputRange: [0, 0.5, 1],
    outputRange: [0.75, 1.1, 0.75],
  });
  return (
    <Animated.View style={{ transform: [{ scale }] }} testID={testID}>
      {children}
    </Animated.View>
  );
}
