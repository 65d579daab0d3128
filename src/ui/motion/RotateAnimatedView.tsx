import type { ComponentProps } from 'react';
import { Animated } from 'react-native';
import { useFlagAnimation } from '@/kit/device/useFlagAnimation';
import { makeUclComponent } from '@/universal-components';

interface Rotation {
  isRotated?: boolean;
  fromDeg?: number;
  toDeg?: number;
}

/** An angle for a view's transform, which turns when the flag changes. */
export function useRotateAnimation({ isRotated = false, fromDeg = 0, toDeg = 180 }: Rotation) {
  const progress = useFlagAnimation(isRotated);
  const rotateData = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [`${fromDeg}deg`, `${toDeg}deg`],
  });
  return { rotateData };
}

function PlainRotateAnimatedView({
  isRotated,
  fromDeg,
  toDeg,
  ...props
}: Rotation & ComponentProps<typeof Animated.View>) {
  const { rotateData } = useRotateAnimation({ isRotated, fromDeg, toDeg });
  return <Animated.View {...props} style={{ transform: [{ rotate: rotateData }] }} />;
}

/** Turns its content while the flag is on: the chevron of a row that opens. */
export const RotateAnimatedView = makeUclComponent(PlainRotateAnimatedView);
