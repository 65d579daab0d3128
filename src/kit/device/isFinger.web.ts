import type { GestureResponderEvent } from 'react-native';

/** A browser presses with a `click`, which also comes from keys, screen readers and the mouse. */
export function isFinger({ nativeEvent }: GestureResponderEvent) {
  const { pointerType, type } = nativeEvent as unknown as PointerEvent;
  return pointerType === 'touch' || type.startsWith('touch');
}
