/*
 * Draws the red backdrop of the games, with an optional burst of confetti between the gradient and
 * the content. `GameplayBackground` decides whether confetti may show and hands that to
 * `useBurst`, which turns one animated value into the scale and the shift of the confetti. The
 * confetti's box has no height and takes no touches, so the content keeps its place and stays
 * usable.
 */
import { type ComponentProps, type ReactNode, useEffect, useId, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { hasNativeDriver } from '@/kit/device/hasNativeDriver';
import Styles from '@/ui/legacy-styles/styles';
import { Box } from '@/universal-components';
import { DARK_BRAND_COLOR, LIGHT_BRAND_COLOR } from './colors';
import {
  ConfettiContainer,
  ConfettiDrawing,
  DefaultConfettiContainer,
  DefaultConfettiDrawing,
} from './confetti';

type GradientProps = Omit<ComponentProps<typeof Box>, 'children'> & { children?: ReactNode };

export function GameplayBackgroundGradient({ children, ...props }: GradientProps) {
  // `url(#…)` needs a plain id, and React's may hold colons: ':r1:' becomes 'gradientr1'. Being
  // unique, it keeps several gradients on one web page apart.
  const id = `gradient${useId().replace(/\W/g, '')}`;
  return (
    <Box width="full" bg={DARK_BRAND_COLOR} overflow="hidden" {...props}>
      <Box style={StyleSheet.absoluteFill} aria-hidden>
        <Svg width="100%" height="100%" viewBox="0 0 1 1" preserveAspectRatio="none">
          <Defs>
            <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
              <Stop offset="0" stopColor={DARK_BRAND_COLOR} />
              <Stop offset="0.5" stopColor={LIGHT_BRAND_COLOR} />
              <Stop offset="1" stopColor={DARK_BRAND_COLOR} />
            </LinearGradient>
          </Defs>
          <Rect width="1" height="1" fill={`url(#${id})`} />
        </Svg>
      </Box>
      {children}
    </Box>
  );
}

const BURST_MS = 1000;

/** Bursts at the first showing. Shown again, the confetti is where it landed. */
function useBurst(isShown: boolean) {
  const isStill = useReducedMotion();
  // With reduced motion the value starts at its end, so the confetti appears where it would have
  // landed.
  const [progress] = useState(() => new Animated.Value(isStill ? 1 : 0));
  useEffect(() => {
    if (!isShown) return;
    // The value outlives a hiding, as it belongs to the component. Once it is 1, a later run goes
    // from 1 to 1 and nothing moves.
    const burst = Animated.timing(progress, {
      toValue: 1,
      duration: BURST_MS,
      useNativeDriver: hasNativeDriver,
    });
    burst.start();
    // Stops the run on hiding or unmounting; the value stays where it was, and the next showing
    // goes on from there.
    return () => burst.stop();
  }, [isShown, progress]);
  const between = (...outputRange: number[]) => progress.interpolate({ inputRange: [0, 1], outputRange });
  // Halfway, at 0.5, the scale is 0.7 and the shift 9.75 points down.
  return [{ scale: between(0.3, 1.1) }, { translateY: between(-0.5, 20) }];
}

interface GameplayBackgroundProps extends GradientProps {
  showConfetti?: boolean;
  /** The taller confetti, on a background of full height. */
  showDefaultConfetti?: boolean;
  isLoading?: boolean;
}

export function GameplayBackground({
  showConfetti = true,
  showDefaultConfetti = false,
  isLoading,
  children,
  ...props
}: GameplayBackgroundProps) {
  // Loading holds back the burst as well as the drawing. Otherwise it would run unseen, and the
  // confetti would already lie still when it appears.
  const hasConfetti = showConfetti && !isLoading;
  const transform = useBurst(hasConfetti);
  return (
    <GameplayBackgroundGradient
      testID="gameplay-background"
      height={showDefaultConfetti ? 'full' : 'auto'}
      {...props}
    >
      {hasConfetti && (
        <Animated.View testID="gameplay-confetti" style={{ height: 0, pointerEvents: 'none', transform }}>
          {showDefaultConfetti ? (
            <DefaultConfettiContainer>
              <DefaultConfettiDrawing />
            </DefaultConfettiContainer>
          ) : (
            <ConfettiContainer>
              <ConfettiDrawing />
            </ConfettiContainer>
          )}
        </Animated.View>
      )}
      <Box flexGrow={1} flexShrink={1} _text={{ color: Styles.color.white }}>
        {children}
      </Box>
    </GameplayBackgroundGradient>
  );
}
