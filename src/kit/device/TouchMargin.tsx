import { useState } from 'react';
import type { Insets, LayoutChangeEvent, PressableProps } from 'react-native';

type OnLayout = PressableProps['onLayout'];

const SMALLEST_TARGET = 44;

const missing = (length: number) => Math.max(0, (SMALLEST_TARGET - length) / 2);

/** Lets a control that is too small for a finger answer beyond its edges. */
export function useTouchMargin(onLayout: OnLayout) {
  const [hitSlop, setHitSlop] = useState<Insets>();
  return {
    hitSlop,
    onLayout(event: LayoutChangeEvent) {
      const { width, height } = event.nativeEvent.layout;
      const [x, y] = [missing(width), missing(height)];
      setHitSlop(x || y ? { left: x, right: x, top: y, bottom: y } : undefined);
      onLayout?.(event);
    },
  };
}

/** Does nothing on phones, where `hitSlop` is enough. */
export const TouchMargin = (_: Pick<PressableProps, 'hitSlop'>) => null;
