import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';

const FADE_OUT_MS = 300;
const useNativeDriver = Platform.OS !== 'web';

/** Rests at the given scale while the app loads, then grows a little and fades out, once. */
export function useSplashAnimation(isLoading: boolean, restingScale: number, onAnimationEnd: () => void) {
  const [progress] = useState(() => new Animated.Value(0));
  const [animationFinished, setAnimationFinished] = useState(false);
  const finish = useEffectEvent(() => {
    setAnimationFinished(true);
    onAnimationEnd();
  });

  useEffect(() => {
    if (isLoading) return;
    const fade = Animated.timing(progress, {
      toValue: 1,
      duration: FADE_OUT_MS,
      easing: Easing.out(Easing.quad),
      useNativeDriver,
    });
    fade.start(({ finished }) => finished && finish());
    return () => fade.stop();
  }, [isLoading, progress]);

  const follow = (from: number, to: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  return {
    opacity: follow(1, 0),
    scale: follow(restingScale, restingScale * 1.15),
    fadeOutOpacity: follow(1, 0),
    animationFinished,
  };
}
