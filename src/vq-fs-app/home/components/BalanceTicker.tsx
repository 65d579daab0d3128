/*
 * Shows a text and, when it changes, fades the new one in while it moves up a short way. A ref
 * remembers the text shown last, an effect compares it with the new one, and a shared value
 * running from 0 to 1 drives the animated style.
 */
import { useEffect, useRef } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Text } from '@/vq-design-system/src';

interface BalanceTickerProps {
  children: string;
  duration: number;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

const RISE = 12;

/** Lets a changed text rise into place. It never shows an amount in between, and the first text just stands. */
export function BalanceTicker({ children, duration, textStyle, containerStyle }: BalanceTickerProps) {
  // Starting at 1 means at rest: fully opaque and not shifted.
  const progress = useSharedValue(1);
  const shown = useRef(children);
  useEffect(() => {
    // Skips the first run, and a run that only a new duration has caused.
    if (shown.current === children) return;
    shown.current = children;
    // Back to the start first; otherwise a value already at 1 would have nowhere to go.
    progress.set(0);
    progress.set(withTiming(1, { duration, easing: Easing.out(Easing.exp) }));
  }, [children, duration, progress]);
  // At progress 0.25 the text has opacity 0.25 and sits 12 * 0.75 = 9 points below its place.
  const rising = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: RISE * (1 - progress.get()) }],
  }));

  return (
    <View style={containerStyle}>
      <Animated.View style={rising}>
        <Text fontWeight="500" style={textStyle}>
          {children}
        </Text>
      </Animated.View>
    </View>
  );
}
