/*
 * Rolls a number up like an odometer, one strip of digits per place, and then shakes it.
 * rollingDigits works out the strips, and OdometerText shows one of them through a window a single
 * digit high. The shared value roll drives all strips from 0 to 1; its end starts the shake, and
 * the end of the shake calls onAnimationComplete.
 */
import { useEffect } from 'react';
import { StyleSheet, type TextProps, View, type ViewProps } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { AnimationDurations, moveTo } from '../../../layout/animation';
import { AdjustedFontSize } from '../../../layout/sizes';
import { ResponsiveText } from '../../atoms/ResponsiveText';

interface PowerUpCountProps extends Pick<ViewProps, 'style'> {
  startNumber: number;
  endNumber: number;
  letterSize?: number;
  letterStyle?: TextProps['style'];
  shakeDuration?: number;
  shakeOffset?: number;
  onAnimationComplete?: () => void;
}

/** For each place, the digits that roll by. A place that the start lacks begins empty. */
export function rollingDigits(start: number, end: number) {
  // Padding with spaces lines up the places from the right: from 8 to 12, the start becomes a
  // space and an 8.
  const from = String(start).padStart(String(end).length);
  return [...String(end)].map((digit, index) => {
    // A space converts to 0, so an empty place counts on from there.
    const first = Number(from[index]);
    // Adding 10 before the remainder lets a digit roll on past 9. From 8 to 2 is 4 steps: 8, 9, 0,
    // 1, 2. Equal digits take no step and stand still. With at most 9 steps no digit repeats in a
    // strip, so the digit can serve as its key.
    const steps = (Number(digit) - first + 10) % 10;
    return [from[index], ...Array.from({ length: steps }, (_, step) => String((first + step + 1) % 10))];
  });
}

function OdometerText({
  digits,
  roll,
  size,
  style,
}: {
  digits: string[];
  roll: SharedValue<number>;
  size: number;
  style: TextProps['style'];
}) {
  // The strip travels its length less the digit already in view. As each strip scales the same
  // roll by its own way, long and short ones arrive together.
  const way = (digits.length - 1) * size;
  const rolled = useAnimatedStyle(() => ({ transform: [{ translateY: -roll.get() * way }] }));
  return (
    <View style={{ height: size, overflow: 'hidden' }}>
      <Animated.View style={rolled}>
        {digits.map((digit) => (
          <ResponsiveText
            key={digit}
            allowFontScaling={false}
            style={[style, { fontSize: size, lineHeight: size, height: size }]}
          >
            {digit}
          </ResponsiveText>
        ))}
      </Animated.View>
    </View>
  );
}

/** Rolls up to a number, then shakes. It never counts down. */
export function PowerUpCount({
  startNumber,
  endNumber,
  letterSize = AdjustedFontSize.h5,
  letterStyle,
  shakeDuration = AnimationDurations.powerUpShake,
  shakeOffset,
  style,
  onAnimationComplete,
}: PowerUpCountProps) {
  const roll = useSharedValue(0);
  const shift = useSharedValue(0);
  const isUpward = startNumber <= endNumber;
  const finish = useStableCallback(() => onAnimationComplete?.());
  const shake = useStableCallback(() => {
    // The middle leg covers twice the distance and gets twice the time. A letter size of 20 swings
    // 4 up, then 8 down, then 4 back.
    const [offset, quarter] = [shakeOffset ?? letterSize * 0.2, shakeDuration / 4];
    shift.set(
      withSequence(
        withTiming(-offset, { duration: quarter }),
        withTiming(offset, { duration: 2 * quarter }),
        moveTo(0, { duration: quarter, easing: Easing.linear }, finish),
      ),
    );
  });
  useEffect(() => {
    // For a falling count nothing is rolled or drawn, and onAnimationComplete is not called. Equal
    // numbers pass, so they still shake and report.
    if (startNumber > endNumber) return;
    // Back to the top first, so that a change of numbers rolls its new strips from their start.
    roll.set(0);
    roll.set(moveTo(1, { duration: AnimationDurations.odometer }, shake));
  }, [startNumber, endNumber, roll, shake]);
  const shaken = useAnimatedStyle(() => ({ transform: [{ translateY: shift.get() }] }));

  return (
    <View style={[{ height: letterSize, width: letterSize * String(endNumber).length }, style]}>
      <Animated.View style={[styles.row, shaken]}>
        {isUpward &&
          rollingDigits(startNumber, endNumber).map((digits, index) => (
            <OdometerText key={index} digits={digits} roll={roll} size={letterSize} style={letterStyle} />
          ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'center' } });
