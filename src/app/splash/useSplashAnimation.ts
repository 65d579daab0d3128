import { useState } from 'react';
import { useTimeout } from '@/core/utils/useTimeout';

export const FADE_OUT_MS = 300;

/** Rests at the given scale while the app loads, then grows a little and fades out, once. */
export function useSplashAnimation(isLoading: boolean, restingScale: number, onAnimationEnd: () => void) {
  const [animationFinished, setAnimationFinished] = useState(false);
  const finish = () => {
    setAnimationFinished(true);
    onAnimationEnd();
  };
  useTimeout(finish, !isLoading && FADE_OUT_MS);

  return {
    opacity: Number(isLoading),
    scale: isLoading ? restingScale : restingScale * 1.15,
    fadeOutOpacity: Number(isLoading),
    animationFinished,
  };
}
