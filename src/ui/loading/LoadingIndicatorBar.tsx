/*
 * Draws a loading bar from one animated value that loops from 0 to 1 while `show` is true. The
 * value drives both the position and the opacity, and it is stopped when `show` turns false or the
 * bar goes.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import { hasNativeDriver } from '@/kit/device/hasNativeDriver';
import Styles from '../legacy-styles/styles';

const SWEEP_MS = 2750;
const EASING = Easing.bezier(0.86, 0, 0.62, 1);

interface BarProps {
  show?: boolean;
  fill?: string;
}

/** A thin bar that sweeps across the top for as long as something loads. */
export function LoadingIndicatorBar({ show = false, fill = Styles.color.secondary }: BarProps) {
  const { width } = useWindowDimensions();
  // Kept in state so that one value outlives the renders.
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    progress.setValue(0);
    if (!show) return;
    const sweep = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration: SWEEP_MS,
        easing: EASING,
        useNativeDriver: hasNativeDriver,
      }),
    );
    sweep.start();
    return () => sweep.stop();
  }, [show, progress]);

  if (!show) return null;
  // With a width of 390 the bar starts at -390 and transparent, covers the strip at half opacity
  // at 0.5, and ends at 390, past the right edge.
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-width, width] });
  return (
    <View style={styles.strip} testID="loading-indicator">
      <Animated.View
        style={[styles.bar, { backgroundColor: fill, opacity: progress, transform: [{ translateX }] }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { width: '100%', height: 6, overflow: 'hidden', zIndex: Styles.zIndex.overlay },
  bar: { width: '100%', height: '100%' },
});
