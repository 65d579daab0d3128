/*
 * Shows a text that shakes from side to side on mount, comes to rest and then calls back. The
 * effect builds the whole shake as one sequence on a shared offset, which the style reads.
 */
import { useEffect, useEffectEvent } from 'react';
import type { TextProps } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { moveTo } from '../../layout/animation';
import { scaled } from '../../layout/sizes';
import { ResponsiveText } from './ResponsiveText';

interface RevealTextProps extends TextProps {
  /** Of one leg. */
  shakeDuration?: number;
  /**
   * Counts legs, not full swings: 5 goes right, left, right, left, right.
   */
  shakeReps?: number;
  shakeOffset?: number;
  onAnimationComplete?: () => void;
}

const USUAL_OFFSET = scaled(5);

/** A text that shakes once, when it comes. */
export function RevealText({
  shakeDuration = 85,
  shakeReps = 5,
  shakeOffset = USUAL_OFFSET,
  onAnimationComplete,
  ...text
}: RevealTextProps) {
  // Begins at the left end, so that the first leg is as long as the others.
  const offset = useSharedValue(-shakeOffset);
  const finish = useStableCallback(() => onAnimationComplete?.());
  const shake = useEffectEvent(() => {
    const legs = Array.from({ length: shakeReps }, (_, leg) =>
      withTiming(leg % 2 === 0 ? shakeOffset : -shakeOffset, {
        duration: shakeDuration,
        easing: Easing.inOut(Easing.quad),
      }),
    );
    // With the defaults the legs take 5 × 85 = 425 ms. Then the text jumps to 0, and the end of
    // that move calls finish.
    offset.set(withSequence(...legs, moveTo(0, { duration: 0 }, finish)));
  });
  // Runs on mount only, so props that change later don't start another shake.
  useEffect(() => shake(), []);
  const shaken = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  return (
    <Animated.View style={shaken}>
      <ResponsiveText {...text} />
    </Animated.View>
  );
}
