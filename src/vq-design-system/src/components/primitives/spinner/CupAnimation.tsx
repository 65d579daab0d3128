import { type PropsWithChildren, useEffect } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Circle, Path } from 'react-native-svg';
import { DURATIONS, type SpinnerState } from './spinnerStates';

interface CupAnimationProps {
  state: SpinnerState;
  /** A new number plays the animation again. */
  loop: number;
  cupColor: string;
  /** The colour of the steam, or of the tick or cross with what flies about it. */
  markColor: string;
}

interface LayerProps extends PropsWithChildren {
  style?: ReturnType<typeof useAnimatedStyle<ViewStyle>>;
}

const Layer = ({ style, children }: LayerProps) => (
  <Animated.View style={[StyleSheet.absoluteFill, style]}>
    <Svg
      width="100%"
      height="100%"
      viewBox="0 0 24 24"
      fill="none"
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      {children}
    </Svg>
  </Animated.View>
);

interface PartProps {
  progress: SharedValue<number>;
  color: string;
}

const Cup = ({ color }: { color: string }) => (
  <Layer>
    <Path d="M3.5 9h13v6.5a5 5 0 0 1-5 5h-3a5 5 0 0 1-5-5z" stroke={color} strokeWidth={2} />
    <Path d="M16.5 11h1.25a2.75 2.75 0 0 1 0 5.5H16.3" stroke={color} strokeWidth={2} />
  </Layer>
);

/** Rises in the cup, and is drunk up again. */
function Coffee({ progress, color }: PartProps) {
  const style = useAnimatedStyle(() => ({
    transformOrigin: '50% 83%',
    transform: [{ scaleY: interpolate(progress.value, [0, 0.6, 0.8, 1], [0, 1, 1, 0]) }],
  }));
  return (
    <Layer style={style}>
      <Path d="M4 12h12v3.5a4.5 4.5 0 0 1-4.5 4.5h-3a4.5 4.5 0 0 1-4.5-4.5z" fill={color} />
    </Layer>
  );
}

function Steam({ progress, color }: PartProps) {
  const style = useAnimatedStyle(() => ({
    opacity: interpolate(progress.value, [0.25, 0.5, 0.8, 1], [0, 1, 1, 0], 'clamp'),
    transform: [{ translateY: `${interpolate(progress.value, [0.25, 1], [8, -4], 'clamp')}%` }],
  }));
  return (
    <Layer style={style}>
      <Path d="M7.5 6c-1-1.2 1-2.2 0-3.5M12.5 6c-1-1.2 1-2.2 0-3.5" stroke={color} strokeWidth={1.75} />
    </Layer>
  );
}

/** The outcome: there from the first frame, it swells and settles. */
function Mark({ progress, color, d }: PartProps & { d: string }) {
  const style = useAnimatedStyle(() => ({
    transformOrigin: '42% 60%',
    transform: [{ scale: interpolate(progress.value, [0, 0.25, 0.5, 0.7], [1, 1.35, 0.92, 1], 'clamp') }],
  }));
  return (
    <Layer style={style}>
      <Path d={d} stroke={color} strokeWidth={2} />
    </Layer>
  );
}

const CONFETTI = [
  { cx: 4, cy: 5.5 },
  { cx: 10, cy: 3.5 },
  { cx: 16, cy: 5.5 },
];

function Confetti({ progress, color, isFalling }: PartProps & { isFalling: boolean }) {
  const style = useAnimatedStyle(() => ({
    opacity: interpolate(progress.value, [0, 0.15, 0.6, 1], [0, 1, 1, 0]),
    transform: [
      { translateY: `${interpolate(progress.value, [0, 1], isFalling ? [-6, 10] : [12, -6])}%` },
      { scaleX: interpolate(progress.value, [0, 0.5], [0.6, 1.1], 'clamp') },
    ],
  }));
  return (
    <Layer style={style}>
      {CONFETTI.map((dot) => (
        <Circle key={dot.cx} {...dot} r={1.25} fill={color} />
      ))}
    </Layer>
  );
}

const TICK = 'M7 14.4l2.2 2.2 4-4.2';
const CROSS = 'M7.8 12.4l4.4 4.4M12.2 12.4l-4.4 4.4';

/** Plays one state's animation once. Its last picture is its first. */
export default function CupAnimation({ state, loop, cupColor, markColor }: CupAnimationProps) {
  const progress = useSharedValue(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each loop starts afresh
  useEffect(() => {
    progress.value = 0;
    progress.value = withTiming(1, { duration: DURATIONS[state], easing: Easing.linear });
  }, [progress, state, loop]);

  const isFail = state === 'fail';
  return (
    <>
      <Cup color={cupColor} />
      {state === 'loading' ? (
        <>
          <Coffee progress={progress} color={cupColor} />
          <Steam progress={progress} color={cupColor} />
        </>
      ) : (
        <>
          <Mark progress={progress} color={markColor} d={isFail ? CROSS : TICK} />
          <Confetti progress={progress} color={markColor} isFalling={isFail} />
        </>
      )}
    </>
  );
}
