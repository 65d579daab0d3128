/*
 * Draws a power-up icon with its count and can count up, report its position or fly.
 * PowerUpIndicator is the base: given a revealCount it grows, lets PowerUpCount roll to the new
 * number, then shrinks and reports. The other two wrap it and use its ref to measure where it
 * stands in the window. The positions from PositionedPowerUpIndicator are in the same coordinates
 * that MovablePowerUpIndicator expects as its target.
 */
import { type Ref, useEffect, useEffectEvent, useRef } from 'react';
import { type HostInstance, StyleSheet, View, type ViewProps } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { getPowerUpIcon } from '../../../assets/imageContext';
import { AnimationDelays, AnimationDurations, moveTo } from '../../../layout/animation';
import { AdjustedFontSize, AdjustedIconSize, square } from '../../../layout/sizes';
import type { PowerUpType } from '../../../model/enums';
import type { PowerUpGain } from '../../../model/gains';
import type { Point } from '../../../model/wheel';
import { GameImage } from '../../atoms/GameImage';
import { ResponsiveText } from '../../atoms/ResponsiveText';
import { badgeText, CountBadge } from './CountBadge';
import { PowerUpCount } from './PowerUpCount';

interface PowerUpIndicatorProps extends Pick<ViewProps, 'style'> {
  ref?: Ref<HostInstance>;
  powerUp: PowerUpGain;
  /** Counts up to this. */
  revealCount?: number;
  /** Shows what was gained, not what was held before. */
  showDiff?: boolean;
  onPowerUpCountShown?: () => void;
}

const sizing = { duration: AnimationDurations.powerUpIndicatorSizing };

export function PowerUpIndicator({
  ref,
  powerUp,
  revealCount,
  showDiff,
  style,
  onPowerUpCountShown,
}: PowerUpIndicatorProps) {
  // With a quantity of 5 and a diff of 2, this is 2 for showDiff and otherwise 3, the number held
  // before the gain.
  const count = showDiff ? powerUp.diff : powerUp.quantity - powerUp.diff;
  const scale = useSharedValue(1);
  const report = useStableCallback(() => onPowerUpCountShown?.());
  useEffect(() => {
    // Undefined and 0 both mean that there is nothing to reveal, here and in the choice between
    // still and rolling count below.
    if (revealCount) scale.set(withTiming(1.2, sizing));
  }, [revealCount, scale]);
  // Runs when PowerUpCount has finished its shake. The new number stays enlarged for the delay,
  // and report is passed to the move back to normal size.
  const shrink = () =>
    scale.set(withDelay(AnimationDelays.powerUpIndicatorCountReveal, moveTo(1, sizing, report)));
  const sized = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));

  // collapsable={false} keeps Android from flattening the view away, which would leave nothing to
  // measure. The badge is sized for the larger of both counts, so it does not change width while
  // rolling from 8 to 12.
  return (
    <View ref={ref} collapsable={false} style={[styles.indicator, style]}>
      <Animated.View style={sized}>
        <GameImage name={getPowerUpIcon(powerUp.type)} size={AdjustedIconSize.xxxLarge} />
        <CountBadge isStretched={Math.max(count, revealCount ?? 0) > 9}>
          {revealCount ? (
            <PowerUpCount
              startNumber={count}
              endNumber={revealCount}
              letterSize={AdjustedFontSize.h3}
              letterStyle={badgeText}
              onAnimationComplete={shrink}
            />
          ) : (
            <ResponsiveText allowFontScaling={false} style={badgeText}>
              {count}
            </ResponsiveText>
          )}
        </CountBadge>
      </Animated.View>
    </View>
  );
}

export interface PositionReport {
  type: PowerUpType;
  /** Of the top left corner, on the page. */
  position: Point;
}

export interface Positioned {
  shouldReportPosition?: boolean;
  onScreenPosUpdate?: (report: PositionReport) => void;
}

/**
 * Measures once shouldReportPosition turns true, so the parent can wait until the layout has
 * settled. onScreenPosUpdate is a dependency of the effect: a callback made anew on each render
 * would measure and report again each time.
 */
export function PositionedPowerUpIndicator({
  shouldReportPosition,
  onScreenPosUpdate,
  ...indicator
}: PowerUpIndicatorProps & Positioned) {
  const view = useRef<HostInstance>(null);
  const { type } = indicator.powerUp;
  useEffect(() => {
    if (shouldReportPosition)
      view.current?.measureInWindow((x, y) => onScreenPosUpdate?.({ type, position: { x, y } }));
  }, [shouldReportPosition, type, onScreenPosUpdate]);
  return <PowerUpIndicator {...indicator} ref={view} />;
}

/** Flies to the first place on the page that it is given. */
export function MovablePowerUpIndicator({
  animateTo,
  onAnimateToComplete,
  style,
  ...indicator
}: PowerUpIndicatorProps & { animateTo?: Point; onAnimateToComplete?: () => void }) {
  const view = useRef<HostInstance>(null);
  // The whole distance to the target. It is scaled by progress, so the indicator rests in its own
  // place while progress is 0.
  const way = useSharedValue({ x: 0, y: 0 });
  const progress = useSharedValue(0);
  const arrive = useStableCallback(() => onAnimateToComplete?.());
  // An effect event reads the latest animateTo without being a dependency of the effect that calls
  // it.
  const takeOff = useEffectEvent(() => {
    if (!animateTo) return;
    // Measured before the flight starts, while the view is still at rest. From (50, 100) to (200,
    // 500) the way is (150, 400), so halfway it is shifted by (75, 200).
    view.current?.measureInWindow((x, y) => way.set({ x: animateTo.x - x, y: animateTo.y - y }));
    progress.set(moveTo(1, { duration: AnimationDurations.movablePowerUpIndicator }, arrive));
  });
  // Only the step from no target to a target starts a flight; a later change of the point does
  // not.
  const hasTarget = animateTo !== undefined;
  useEffect(() => {
    if (hasTarget) takeOff();
  }, [hasTarget]);
  const flying = useAnimatedStyle(() => ({
    transform: [{ translateX: progress.get() * way.get().x }, { translateY: progress.get() * way.get().y }],
  }));
  return (
    <Animated.View style={[styles.above, style, flying]}>
      <PowerUpIndicator {...indicator} ref={view} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ indicator: square(AdjustedIconSize.xxxLarge), above: { zIndex: 1000 } });
