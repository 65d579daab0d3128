/*
 * Draws a track circle with a second circle over it whose visible arc grows to the share given by
 * getRingFill. That share is animated in a shared value, which the dash offset follows without a
 * new render. A change of fill starts a new timing from the arc's present length.
 */
import { type ComponentProps, useEffect, useEffectEvent } from 'react';
import Animated, { Easing, useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';
import { kit } from '../../../kit';
import { Box } from '../layout/Box';
import { getRingFill, PRE_FILL } from './ringFill';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);
/**
 * Half a second for each change, however many steps it spans.
 */
const FILLING = { duration: 500, easing: Easing.inOut(Easing.quad) };

export type ProgressCircleProps = Omit<ComponentProps<typeof Box>, 'size'> & {
  steps?: number;
  currentStep?: number;
  /** A step of the space scale, or pixels. */
  size?: string | number;
  strokeWidth?: number;
  progressColor?: string;
  backgroundColor?: string;
  /** Called when the whole ring is drawn. */
  onAnimationComplete?: () => void;
};

/** A ring that fills as steps are done. */
export function ProgressCircle({
  steps,
  currentStep = 0,
  size = '4.5',
  strokeWidth = 6,
  progressColor = 'primary',
  backgroundColor = 'secondary_6',
  onAnimationComplete,
  testID = 'progress-circle',
  ...props
}: ProgressCircleProps) {
  // If the space scale has no such key, the size itself is taken as pixels.
  const extent = Number(kit.useToken('space', size) ?? size);
  const track = kit.useColor(backgroundColor);
  const tint = kit.useColor(progressColor);
  // Throws while rendering if the step counts are out of range.
  const fill = getRingFill(steps, currentStep);

  const drawn = useSharedValue(PRE_FILL);
  // An effect event sees the props of the latest render, so the callback and counts are current
  // when the animation ends, yet don't restart it.
  const handleEnd = useEffectEvent(() => {
    if (currentStep === steps) onAnimationComplete?.();
  });
  useEffect(() => {
    const finish = () => handleEnd();
    // The timing callback runs on the UI thread, so the end is scheduled back to the JavaScript
    // one. A timing that a newer one cuts short reports isComplete as false and stays silent.
    drawn.value = withTiming(fill, FILLING, (isComplete) => {
      if (isComplete) scheduleOnRN(finish);
    });
  }, [fill, drawn]);

  // A stroke straddles its circle's edge, so the radius leaves half a stroke free on either side:
  // extent 46 and stroke 6 give 20.
  const radius = (extent - strokeWidth) / 2;
  const length = 2 * Math.PI * radius;
  const ring = { cx: extent / 2, cy: extent / 2, r: radius, strokeWidth, fill: 'none' };
  // The one dash is as long as the ring, and the offset hides its undrawn part. With a length of
  // about 126 and 25 percent drawn, about 94 is hidden.
  const animatedProps = useAnimatedProps(() => ({ strokeDashoffset: length * (1 - drawn.value / 100) }));
  // SVG circles start at three o'clock; the quarter turn back makes the arc start at the top. The
  // backgroundColor prop colours the track, so the box itself stays transparent.
  return (
    <Box testID={testID} {...props} backgroundColor="transparent">
      <Svg width={extent} height={extent}>
        <Circle {...ring} stroke={track} />
        <AnimatedCircle
          {...ring}
          stroke={tint}
          strokeLinecap="round"
          strokeDasharray={length}
          transform={`rotate(-90 ${extent / 2} ${extent / 2})`}
          animatedProps={animatedProps}
        />
      </Svg>
    </Box>
  );
}
