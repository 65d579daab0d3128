/*
 * Draws a cup in one scene and its steam in a second one laid over it, and moves only the second.
 * One animated value runs from 0 to 1 in a loop and drives both the opacity and the height of the
 * steam.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { brandColors } from '@/brand/palette';
import { area, circle } from '@/vq-design-system/src/components/icons/picture';
import { Scene } from '@/vq-design-system/src/components/illustrations/Scene';
import { paperCup, steam } from '@/vq-design-system/src/components/illustrations/sceneShapes';

const VIEW_BOX = '0 0 400 420';
const cup = [
  area(brandColors.alwaysRedDark, circle(200, 250, 160)),
  area('#F8D9A8', circle(200, 250, 126)),
  ...paperCup,
];
/**
 * Kept apart from the cup so that it can move alone. Both scenes use the same view box, which
 * keeps them aligned.
 */
const wisps = [steam(brandColors.white)];

/** A cup whose steam keeps rising. */
export function AppflowUpdateAnimation() {
  // Held in state so that a new render goes on with the same value.
  const [rise] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const loop = Animated.loop(Animated.timing(rise, { toValue: 1, duration: 1800, useNativeDriver: false }));
    loop.start();
    return () => loop.stop();
  }, [rise]);
  // The steam is invisible at 0 and at 1, which hides its jump from -16 back to 4 when the loop
  // restarts. At 0.4 it is fully visible and has moved to -4.
  const rising = {
    opacity: rise.interpolate({ inputRange: [0, 0.4, 1], outputRange: [0, 1, 0] }),
    transform: [{ translateY: rise.interpolate({ inputRange: [0, 1], outputRange: [4, -16] }) }],
  };
  return (
    <View style={styles.box} testID="appflow-update-animation">
      <Scene viewBox={VIEW_BOX} shapes={cup} />
      <Animated.View style={[StyleSheet.absoluteFill, rising]}>
        <Scene viewBox={VIEW_BOX} shapes={wisps} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ box: { width: '100%', height: '60%' } });
