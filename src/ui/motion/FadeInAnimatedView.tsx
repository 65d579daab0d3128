import type { PropsWithChildren } from 'react';
import { Animated } from 'react-native';
import { useFlagAnimation } from '@/kit/device/useFlagAnimation';
import { makeUclComponent } from '@/universal-components';

interface Fade {
  isVisible?: boolean;
}

/** An opacity that follows the flag. */
export const useFadeInAnimation = ({ isVisible = false }: Fade) => useFlagAnimation(isVisible);

function PlainFadeInAnimatedView({ isVisible = false, children }: PropsWithChildren<Fade>) {
  const opacity = useFadeInAnimation({ isVisible });
  return (
    <Animated.View style={{ opacity, ...(!isVisible && { height: 0, overflow: 'hidden' }) }}>
      {children}
    </Animated.View>
  );
}

/** Keeps its content mounted, but without room, while the flag is off. */
export const FadeInAnimatedView = makeUclComponent(PlainFadeInAnimatedView);
