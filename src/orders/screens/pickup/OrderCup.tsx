import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { brandColors, daylight } from '@/brand/palette';
import { useIsInSight } from '@/core/navigation/useIsInSight';
import { area, circle, stroke } from '@/vq-design-system/src/components/icons/picture';
import { Scene } from '@/vq-design-system/src/components/illustrations/Scene';
import {
  backdrop,
  GOLD,
  lid,
  openCup,
  oval,
  PAPER,
  placed,
  shadow,
  steam,
} from '@/vq-design-system/src/components/illustrations/sceneShapes';
import type { PickupStage } from './usePickupStage';

const SIZE = 148;
const ON_THE_TABLE = 'translate(52 72) scale(0.74)';
const useNativeDriver = Platform.OS !== 'web';

const sparkle = (x: number, y: number, r: number) =>
  area(
    GOLD,
    `M${x} ${y - r}Q${x} ${y} ${x + r} ${y}Q${x} ${y} ${x} ${y + r}Q${x} ${y} ${x - r} ${y}Q${x} ${y} ${x} ${y - r}z`,
  );

const cupWith = (content: string) => [
  ...backdrop,
  shadow(204, 344, 72),
  ...placed(
    [...openCup, area(PAPER, oval(200, 122, 82, 15)), area(content, oval(200, 123, 71, 10))],
    ON_THE_TABLE,
  ),
];
const cups = {
  waiting: cupWith(brandColors.donutCream),
  preparing: cupWith('#6B3A1E'),
  ready: [...backdrop, shadow(204, 344, 72), ...placed(openCup, ON_THE_TABLE)],
};
const risingSteam = placed([steam(brandColors.white)], 'translate(0 86)');
const finish = [
  ...placed(lid, ON_THE_TABLE),
  sparkle(92, 150, 26),
  sparkle(300, 104, 20),
  sparkle(136, 78, 14),
  area(daylight.success, circle(292, 292, 50)),
  stroke(brandColors.white, 'M269 293l16 16 31-33', 11),
];

const Layer = ({ shapes }: Pick<Parameters<typeof Scene>[0], 'shapes'>) => (
  <Scene height={SIZE} shapes={shapes} viewBox="0 0 400 400" width={SIZE} />
);

function Steam() {
  const [rise] = useState(() => new Animated.Value(0.5));
  const isStill = useReducedMotion();
  const isInSight = useIsInSight();
  useEffect(() => {
    if (isStill || !isInSight) return;
    rise.setValue(0);
    const timing = {
      toValue: 1,
      duration: 2400,
      easing: Easing.linear,
      isInteraction: false,
      useNativeDriver,
    };
    const rising = Animated.loop(Animated.timing(rise, timing));
    rising.start();
    return () => rising.stop();
  }, [rise, isStill, isInSight]);
  const opacity = rise.interpolate({ inputRange: [0, 0.3, 0.7, 1], outputRange: [0, 1, 1, 0] });
  const translateY = rise.interpolate({ inputRange: [0, 1], outputRange: [6, -8] });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity, transform: [{ translateY }] }]}>
      <Layer shapes={risingSteam} />
    </Animated.View>
  );
}

function Lid() {
  const isStill = useReducedMotion();
  const [drop] = useState(() => new Animated.Value(isStill ? 1 : 0));
  useEffect(() => {
    const dropping = Animated.spring(drop, { toValue: 1, friction: 5, useNativeDriver });
    dropping.start();
    return () => dropping.stop();
  }, [drop]);
  const translateY = drop.interpolate({ inputRange: [0, 1], outputRange: [-24, 0] });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity: drop, transform: [{ translateY }] }]}>
      <Layer shapes={finish} />
    </Animated.View>
  );
}

/** The chain's cup: empty while the order waits, steaming while it is made, closed when it is ready. */
export const OrderCup = ({ stage }: { stage: PickupStage }) => (
  <View style={{ width: SIZE, height: SIZE, alignSelf: 'center' }}>
    <Layer shapes={cups[stage]} />
    {stage === 'preparing' && <Steam />}
    {stage === 'ready' && <Lid />}
  </View>
);
