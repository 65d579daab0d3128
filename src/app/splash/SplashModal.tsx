import { Animated, StyleSheet } from 'react-native';
import { brandColors } from '@/brand/palette';
import { getConfigValue } from '@/core/config/environment';
import splashImage from '../assets/images/splash.png';
import { useSplashAnimation } from './useSplashAnimation';

interface SplashModalProps {
  isLoading: boolean;
  onAnimationEnd: () => void;
  /** The picture can be seen, or never will be. */
  onImageSettled: () => void;
}

/** Lies over everything until the app has started. */
export function SplashModal({ isLoading, onAnimationEnd, onImageSettled }: SplashModalProps) {
  const { opacity, scale, fadeOutOpacity, animationFinished } = useSplashAnimation(
    isLoading,
    1,
    onAnimationEnd,
  );
  if (animationFinished) return null;
  const backgroundColor = getConfigValue({
    key: 'splashBackgroundColor',
    defaultValue: brandColors.alwaysRed,
  });
  return (
    <Animated.View
      pointerEvents={isLoading ? 'auto' : 'none'}
      style={[styles.layer, { backgroundColor, opacity: fadeOutOpacity }]}
      testID="splash"
    >
      <Animated.Image
        source={splashImage}
        resizeMode="contain"
        onLoadEnd={onImageSettled}
        style={[styles.image, { opacity, transform: [{ scale }] }]}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, zIndex: 99999 },
  image: { width: '100%', height: '100%' },
});
