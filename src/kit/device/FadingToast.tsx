import type { PropsWithChildren } from 'react';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

export default function FadingToast({ children }: PropsWithChildren) {
  return (
    // "box-none" lets touches through to the screen in the space around the toast.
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
