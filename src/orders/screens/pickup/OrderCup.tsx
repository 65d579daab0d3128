/*
 * Draws an illustrated cup in a fixed square and, once the order is no longer waiting, swaps its
 * content and lays animated steam over it. Both layers share one size and view box, so their
 * coordinates match. The animation runs only while the screen is in sight and the guest hasn't
 * asked for reduced motion.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { brandColors } from '@/brand/palette';
import { useIsInSight } from '@/core/navigation/useIsInSight';
import { hasNativeDriver } from '@/kit/device/hasNativeDriver';
import { area } from '@/vq-design-system/src/components/icons/picture';
import { Scene } from '@/vq-design-system/src/components/illustrations/Scene';
import {
  backdrop,
  openCup,
  oval,
  PAPER,
  placed,
  shadow,
  steam,
} from '@/vq-design-system/src/components/illustrations/sceneShapes';

const SIZE = 148;
/**
 * The scale applies before the shift, which keeps the cup centred: x = 200 becomes 200 × 0.74 + 52
 * = 200.
 */
const ON_THE_TABLE = 'translate(52 72) scale(0.74)';

/**
 * Later shapes paint over earlier ones, so the content must follow the slightly larger paper oval,
 * which stays visible as a rim.
 */
const cupWith = (content: string) => [
  ...backdrop,
  shadow(204, 344, 72),
  ...placed(
    [...openCup, area(PAPER, oval(200, 122, 82, 15)), area(content, oval(200, 123, 71, 10))],
    ON_THE_TABLE,
  ),
];
const emptyCup = cupWith(brandColors.donutCream);
const fullCup = cupWith('#6B3A1E');
const risingSteam = placed([steam(brandColors.white)], 'translate(0 86)');

const Layer = ({ shapes }: Pick<Parameters<typeof Scene>[0], 'shapes'>) => (
  <Scene height={SIZE} shapes={shapes} viewBox="0 0 400 400" width={SIZE} />
);

function Steam() {
  // Starting halfway gives opacity 1 and an offset of 6 − 14 × 0.5 = −1, so the steam is fully
  // visible when it never moves.
  const [rise] = useState(() => new Animated.Value(0.5));
  const isStill = useReducedMotion();
  const isInSight = useIsInSight();
  useEffect(() => {
    if (isStill || !isInSight) return;
    // Each run starts from the invisible end, wherever the last one was stopped.
    rise.setValue(0);
    const timing = {
      toValue: 1,
      duration: 2400,
      easing: Easing.linear,
      isInteraction: false,
      useNativeDriver: hasNativeDriver,
    };
    const rising = Animated.loop(Animated.timing(rise, timing));
    rising.start();
    return () => rising.stop();
  }, [rise, isStill, isInSight]);
  // Opacity is 0 at both ends, which hides the jump from −8 back to 6 when the loop restarts.
  const opacity = rise.interpolate({ inputRange: [0, 0.3, 0.7, 1], outputRange: [0, 1, 1, 0] });
  const translateY = rise.interpolate({ inputRange: [0, 1], outputRange: [6, -8] });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity, transform: [{ translateY }] }]}>
      <Layer shapes={risingSteam} />
    </Animated.View>
  );
}

/** The chain's cup: empty while the order waits, then full and steaming. */
export const OrderCup = ({ isWaiting }: { isWaiting: boolean }) => (
  <View style={{ width: SIZE, height: SIZE, alignSelf: 'center' }}>
    <Layer shapes={isWaiting ? emptyCup : fullCup} />
    {!isWaiting && <Steam />}
  </View>
);
