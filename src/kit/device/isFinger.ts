import type { GestureResponderEvent } from 'react-native';

/** Keys and screen readers press without a touch. */
export const isFinger = (event?: GestureResponderEvent) =>
  Boolean(event?.nativeEvent?.changedTouches?.length);
