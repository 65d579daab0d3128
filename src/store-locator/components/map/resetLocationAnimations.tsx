/*
 * Holds the three looks of the reset button's icon: fading in, turning and pulsing. They share one
 * crosshair drawing and differ only in the wrapper that moves it.
 */
import { Animated } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { theme } from '@/universal-components';
import { FadeIn, Pulse, useProgress } from '../motion';

/**
 * The default tint also applies when a wrapper passes on an undefined `tint`.
 */
const Crosshair = ({ tint = theme.token('icon-default') }: { tint?: string }) => (
  <Svg aria-hidden width={24} height={24} viewBox="0 0 24 24" fill="none">
    <Circle cx={12} cy={12} r={7} stroke={tint} strokeWidth={2} />
    <Circle cx={12} cy={12} r={3} fill={tint} />
    <Path d="M12 2v3m0 14v3M2 12h3m14 0h3" stroke={tint} strokeWidth={2} strokeLinecap="round" />
  </Svg>
);

export const InitialAnimation = ({ tint }: { tint?: string }) => (
  <FadeIn testID="reset-location-initial-animation">
    <Crosshair tint={tint} />
  </FadeIn>
);

export function TransitionAnimation({ onComplete, tint }: { onComplete: () => void; tint?: string }) {
  // A quarter turn in 250 ms, so 45 degrees after 125 ms. The crosshair looks the same after 90
  // degrees, so the swap to an unturned icon shows no jump. `onComplete` fires only if the turn
  // runs to its end.
  const rotate = useProgress({ duration: 250, onComplete }).interpolate({
    inputRange: [0, 1],
    outputRange: ['0deg', '90deg'],
  });
  return (
    <Animated.View style={{ transform: [{ rotate }] }} testID="reset-location-transition-animation">
      <Crosshair tint={tint} />
    </Animated.View>
  );
}

export const LoadingAnimation = ({ tint }: { tint?: string }) => (
  <Pulse testID="reset-location-loading-animation">
    <Crosshair tint={tint} />
  </Pulse>
);
