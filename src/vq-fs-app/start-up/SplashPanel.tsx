/*
 * Draws the start-up screen: a logo over spreading rings, or, after a failure, the logo above a
 * panel with buttons to retry or leave. It decides nothing itself; language and failure come in as
 * props, and presses go out through the callbacks. The rings are mounted only while the screen has
 * focus and nothing has failed, and each cancels its animation when it unmounts.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useInsets } from '@/kit/device/useInsets';
import { Box, Button, SvgAssets, Text, VStack } from '@/vq-design-system/src';
import { getTestID } from '../components/getTestID';
import { getCopy, Language } from '../copy/copy';

const RIPPLE_MS = 4200;
/**
 * Thirds of a cycle, so with 4200 ms a ring starts every 1400 ms.
 */
const RING_OFFSETS = [0, 1 / 3, 2 / 3];

function Ring({ offset }: { offset: number }) {
  const time = useSharedValue(0);
  useEffect(() => {
    // The -1 repeats without end. Linear easing keeps the rings evenly spaced in time.
    time.set(withRepeat(withTiming(1, { duration: RIPPLE_MS, easing: Easing.linear }), -1));
    return () => cancelAnimation(time);
  }, [time]);
  const style = useAnimatedStyle(() => {
    // The remainder wraps each ring on its own, so the jump of time from 1 to 0 doesn't show: with
    // an offset of 1/3, both give 1/3.
    const age = (time.get() + offset) % 1;
    // The sine is 0 at both ends of the cycle, so a ring is invisible when its scale jumps from
    // 1.3 back to 0.3. Halfway, at age 0.5, it has its highest opacity of 0.14 and a scale of 0.8.
    return { opacity: 0.14 * Math.sin(Math.PI * age), transform: [{ scale: 0.3 + age }] };
  });
  return <Animated.View style={[styles.ring, style]} />;
}

/** Rings that spread like ripples in a cup. */
const SplashAnimation = () => (
  <Box style={styles.animation} pointerEvents="none">
    {RING_OFFSETS.map((offset) => (
      <Ring key={offset} offset={offset} />
    ))}
  </Box>
);

interface SplashPanelProps {
  language: string;
  hasFailed: boolean;
  onRetry: () => void;
  onLeave: () => void;
}

export function SplashPanel({ language, hasFailed, onRetry, onLeave }: SplashPanelProps) {
  // Any language other than French gets the English copy and logo.
  const isFrench = language === Language.Fr;
  const { Global, splashScreen } = getCopy(isFrench ? Language.Fr : Language.En);
  const Logo = isFrench ? SvgAssets.KelmsFinancialFr : SvgAssets.KelmsFinancialEn;
  const isFocused = useIsFocused();
  const { bottom } = useInsets();

  return (
    <Box flex={1} bg="base.alwaysRed" overflow="hidden">
      {isFocused && !hasFailed && <SplashAnimation />}
      <Box
        flex={1}
        px="6"
        justifyContent="center"
        accessible
        role="img"
        aria-label={Global.Titles.KelmsFinancial}
      >
        <Logo color="base.freshWhite" width="100%" height={62} testID={getTestID('splash-logo')} />
      </Box>
      {hasFailed && (
        <VStack
          bg="surface_1"
          borderTopRadius={24}
          p="4.5"
          pb={bottom + 24}
          space="3"
          testID={getTestID('splash-failure')}
        >
          <Text variant="headingS" role="heading">
            {splashScreen.failureTitle}
          </Text>
          <Text variant="bodyMd" mb="2">
            {splashScreen.failureMessage}
          </Text>
          <Button variant="primary" onPress={onRetry}>
            {Global.Button.TryAgain}
          </Button>
          <Button variant="secondary" onPress={onLeave}>
            {splashScreen.leave}
          </Button>
        </VStack>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  animation: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    transform: [{ scale: 1.1 }],
  },
  ring: { position: 'absolute', width: 560, height: 560, borderRadius: 280, backgroundColor: 'white' },
});
