import { useEffect, useEffectEvent, useState } from 'react';

export const FADE_OUT_MS = 300;

/** Rests at the given scale while the app loads, then grows a little and fades out, once. */
export function useSplashAnimation(isLoading: boolean, restingScale: number, onAnimationEnd: () => void) {
  const [animationFinished, setAnimationFinished] = useState(false);
  const finish = useEffectEvent(() => {
    setAnimationFinished(true);
    onAnimationEnd();
  });

  useEffect(() => {
    if (isLoading) return;
    const timer = setTimeout(finish, FADE_OUT_MS);
    return () => clearTimeout(timer);
  }, [isLoading]);

  return {
    opacity: Number(isLoading),
    scale: isLoading ? restingScale : restingScale * 1.15,
    fadeOutOpacity: Number(isLoading),
    animationFinished,
  };
}
