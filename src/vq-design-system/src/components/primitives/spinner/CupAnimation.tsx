/*
 * Draws a cup and, over it, layers that move for the current state: coffee and steam while
 * loading, or a tick or cross with confetti for an outcome. Each layer is a full-size drawing on
 * the same 24 by 24 grid, wrapped in a Keyframed that plays its tracks. Duration and loop number
 * are shared by the layers, so they start together and run equally long.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { Keyframed } from '@/kit/device/Keyframed';
import type { Tracks } from '@/kit/device/keyframes';
import { DURATIONS, type SpinnerState } from './spinnerStates';

interface CupAnimationProps {
  state: SpinnerState;
  /** A new number plays the animation again. */
  loop: number;
  cupColor: string;
  /** The colour of the steam, or of the tick or cross with what flies about it. */
  markColor: string;
}

/**
 * The common canvas. Since each layer uses the same viewBox, path coordinates of different layers
 * line up.
 */
const Drawing = ({ children }: PropsWithChildren) => (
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
);

/**
 * Times are fractions of the run and pair up with the values. In a loading run of 1400 ms the
 * coffee is full at 840, stays so until 1120 and is gone at 1400. First and last values look
 * alike, so that a replay doesn't jump.
 */
const motions = {
  /** Rises in the cup, and is drunk up again. */
  coffee: { scaleY: { at: [0, 0.6, 0.8, 1], values: [0, 1, 1, 0] } },
  steam: {
    opacity: { at: [0.25, 0.5, 0.8, 1], values: [0, 1, 1, 0] },
    translateY: { at: [0.25, 1], values: [8, -4] },
  },
  /** The outcome: there from the first frame, it swells and settles. */
  mark: { scale: { at: [0, 0.25, 0.5, 0.7], values: [1, 1.35, 0.92, 1] } },
  risingConfetti: confetti([12, -6]),
  fallingConfetti: confetti([-6, 10]),
} satisfies Record<string, Tracks>;

/**
 * Dots fade in, drift from the first to the second offset and fade out; a smaller translateY is
 * higher up. This must stay a function declaration, because motions calls it further up while the
 * module loads.
 */
function confetti(way: number[]): Tracks {
  return {
    opacity: { at: [0, 0.15, 0.6, 1], values: [0, 1, 1, 0] },
    translateY: { at: [0, 1], values: way },
    scaleX: { at: [0, 0.5], values: [0.6, 1.1] },
  };
}

/**
 * The origins are points of the 24-unit grid. 83% down is about 20, the bottom of the coffee, so
 * it rises from there; 42% by 60% is about (10, 14.4), the middle of tick and cross, so they swell
 * in place.
 */
const styles = StyleSheet.create({
  coffee: { ...StyleSheet.absoluteFill, transformOrigin: '50% 83%' },
  mark: { ...StyleSheet.absoluteFill, transformOrigin: '42% 60%' },
});

/**
 * cx also serves as the React key, so no two dots may share it.
 */
const CONFETTI = [
  { cx: 4, cy: 5.5 },
  { cx: 10, cy: 3.5 },
  { cx: 16, cy: 5.5 },
];
/**
 * Both marks are centred near x = 10, the middle of the cup's body without its handle.
 */
const TICK = 'M7 14.4l2.2 2.2 4-4.2';
const CROSS = 'M7.8 12.4l4.4 4.4M12.2 12.4l-4.4 4.4';

/** Plays one state's animation once. Its last picture is its first. */
export default function CupAnimation({ state, loop, cupColor, markColor }: CupAnimationProps) {
  // Spinner times its state changes by the same table, so picture and timer end together.
  const timing = { duration: DURATIONS[state], loop };
  const isFail = state === 'fail';
  return (
    <>
      <View style={StyleSheet.absoluteFill}>
        <Drawing>
          <Path d="M3.5 9h13v6.5a5 5 0 0 1-5 5h-3a5 5 0 0 1-5-5z" stroke={cupColor} strokeWidth={2} />
          <Path d="M16.5 11h1.25a2.75 2.75 0 0 1 0 5.5H16.3" stroke={cupColor} strokeWidth={2} />
        </Drawing>
      </View>
      {state === 'loading' ? (
        <>
          <Keyframed {...timing} tracks={motions.coffee} style={styles.coffee}>
            <Drawing>
              <Path d="M4 12h12v3.5a4.5 4.5 0 0 1-4.5 4.5h-3a4.5 4.5 0 0 1-4.5-4.5z" fill={cupColor} />
            </Drawing>
          </Keyframed>
          <Keyframed {...timing} tracks={motions.steam} style={StyleSheet.absoluteFill}>
            <Drawing>
              <Path
                d="M7.5 6c-1-1.2 1-2.2 0-3.5M12.5 6c-1-1.2 1-2.2 0-3.5"
                stroke={cupColor}
                strokeWidth={1.75}
              />
            </Drawing>
          </Keyframed>
        </>
      ) : (
        <>
          <Keyframed {...timing} tracks={motions.mark} style={styles.mark}>
            <Drawing>
              <Path d={isFail ? CROSS : TICK} stroke={markColor} strokeWidth={2} />
            </Drawing>
          </Keyframed>
          <Keyframed
            {...timing}
            tracks={isFail ? motions.fallingConfetti : motions.risingConfetti}
            style={StyleSheet.absoluteFill}
          >
            <Drawing>
              {CONFETTI.map((dot) => (
                <Circle key={dot.cx} {...dot} r={1.25} fill={markColor} />
              ))}
            </Drawing>
          </Keyframed>
        </>
      )}
    </>
  );
}
