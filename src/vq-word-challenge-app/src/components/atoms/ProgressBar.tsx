/*
 * Draws a track whose fill moves to the given percentage, and tells the caller when the move is
 * done. A new progress starts the move in an effect, and the shared width drives the fill's style.
 */
import { useEffect } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { moveTo } from '../../layout/animation';
import { BaseColour, CustomColour } from '../../layout/colours';
import { isAndroid } from '../../layout/platform';
import { scaled, vScaled } from '../../layout/sizes';

interface ProgressBarProps extends ViewProps {
  /** Percent. */
  progress: number;
  /** After each move that wasn't overtaken by the next. */
  onProgressCompleted?: (progress: number) => void;
}

export function ProgressBar({ progress, onProgressCompleted, style, children, ...track }: ProgressBarProps) {
  const width = useSharedValue(0);
  // Kept stable because the effect depends on it: a new callback from the parent must not start
  // the move again.
  const report = useStableCallback((reached: number) => onProgressCompleted?.(reached));
  // A progress of NaN or infinity, as from a division by zero, leaves the fill where it is and
  // reports nothing. On Android 100 moves the fill to 101 %, which the track's hidden overflow
  // cuts off, while the caller is still told 100.
  useEffect(() => {
    // On Android 100 % leaves a gap at the end.
    if (Number.isFinite(progress))
      width.set(moveTo(progress + (isAndroid ? 1 : 0), { duration: 500 }, () => report(progress)));
  }, [progress, width, report]);
  const filled = useAnimatedStyle(() => ({ width: `${width.get()}%` }));
  return (
    <View
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(progress)}
      {...track}
      style={[styles.track, style]}
    >
      <Animated.View style={[styles.fill, filled]} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    width: '100%',
    height: vScaled(15),
    borderRadius: scaled(15),
    borderWidth: scaled(1),
    borderColor: BaseColour.FRESH_WHITE,
    backgroundColor: CustomColour.RedShade,
    overflow: 'hidden',
  },
  fill: { height: '100%', backgroundColor: BaseColour.FRESH_WHITE },
});
