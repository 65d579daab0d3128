/*
 * Covers the screen with the logo while the app loads, then lets it grow and fade, and finally
 * renders nothing. `isLoading` drives two hooks side by side. One gives the target values for the
 * two nested views and tells when the fade is over; the other tells the owner, once, that the
 * picture is up or need not be waited for.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { Image, StyleSheet } from 'react-native';
import { brandColors } from '@/brand/palette';
import { getConfigValue } from '@/core/config/environment';
import { GlidingView } from '@/kit/device/GlidingView';
import splashImage from '../assets/images/splash.png';
import { SPLASH_LOGO_SIZE } from './splashLogo';
import { FADE_OUT_MS, useSplashAnimation } from './useSplashAnimation';

interface SplashModalProps {
  isLoading: boolean;
  onAnimationEnd: () => void;
  /** Called once, when the picture is visible or has taken too long. */
  onImageSettled: () => void;
}

const PICTURE_WAIT_MS = 1000;

/**
 * Returns the picture's load handler. `onSettled` runs once: after loading, after a time limit, or when the splash
 * ends.
 */
function useOnceSettled(isLoading: boolean, onSettled: () => void) {
  // Shared by the load handler, the timer and the end of loading, so that whichever comes first
  // wins and the others do nothing.
  const hasSettled = useRef(false);
  const settle = () => {
    if (!hasSettled.current) onSettled();
    hasSettled.current = true;
  };
  const giveUp = useEffectEvent(settle);
  useEffect(() => {
    // When loading ends early, say after 400 ms, the cleanup has already cleared the timer, so the
    // settling must happen here.
    if (!isLoading) return giveUp();
    const timer = setTimeout(giveUp, PICTURE_WAIT_MS);
    return () => clearTimeout(timer);
  }, [isLoading]);
  return settle;
}

/** Lies over everything until the app has started. */
export function SplashModal({ isLoading, onAnimationEnd, onImageSettled }: SplashModalProps) {
  const { opacity, scale, fadeOutOpacity, animationFinished } = useSplashAnimation(
    isLoading,
    1,
    onAnimationEnd,
  );
  const settle = useOnceSettled(isLoading, onImageSettled);
  // Stays below both hooks, since they have to run at each render.
  if (animationFinished) return null;
  const backgroundColor = getConfigValue({
    key: 'splashBackgroundColor',
    defaultValue: brandColors.alwaysRed,
  });
  return (
    <GlidingView
      duration={FADE_OUT_MS}
      opacity={fadeOutOpacity}
      pointerEvents={isLoading ? 'auto' : 'none'}
      style={[styles.layer, { backgroundColor }]}
      testID="splash"
    >
      <GlidingView duration={FADE_OUT_MS} opacity={opacity} scale={scale}>
        <Image source={splashImage} resizeMode="contain" onLoadEnd={settle} style={styles.image} />
      </GlidingView>
    </GlidingView>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, zIndex: 99999, alignItems: 'center', justifyContent: 'center' },
  image: { width: SPLASH_LOGO_SIZE, height: SPLASH_LOGO_SIZE },
});
