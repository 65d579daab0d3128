import type { PropsWithChildren } from 'react';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

export default function FadingToast({ children }: PropsWithChildren) {
  return (
    <Animated.View entering={FadeIn} exiting={FadeOut} accessibilityLiveRegion="polite">
      {children}
    </Animated.View>
  );
}
