import type { PropsWithChildren } from 'react';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

export default function FadingToast({ children }: PropsWithChildren) {
  return (
    // A toast that keeps its distance from the edge must not take the touches of what lies in that space.
    <Animated.View
      pointerEvents="box-none"
      entering={FadeIn}
      exiting={FadeOut}
      accessibilityLiveRegion="polite"
    >
      {children}
    </Animated.View>
  );
}
