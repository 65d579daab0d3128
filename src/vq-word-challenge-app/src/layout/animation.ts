import { type WithTimingConfig, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

export const AnimationDurations = {
  cellFadeIn: 300,
  cellShake: 300,
  cellScale: 100,
  letterShuffle: 300,
  movablePowerUpIndicator: 700,
  powerUpShake: 450,
  powerUpEarnedBannerSlideUp: 700,
  powerUpIndicatorSizing: 50,
  odometer: 450,
  slideContent: 500,
};

export const AnimationDelays = {
  powerUpEarnedBannerSlideUp: 300,
  powerUpSummaryBanner: 500,
  powerUpIndicatorCountReveal: 200,
  slideContent: 100,
};

/** A timed move. `onFinished` runs when it has come to its end, never when it was cut off. */
export const moveTo = (target: number, config: WithTimingConfig, onFinished?: () => void) =>
  withTiming(target, config, (isFinished) => {
    'worklet';
    if (isFinished && onFinished) scheduleOnRN(onFinished);
  });
