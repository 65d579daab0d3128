import type { GestureResponderEvent } from 'react-native';

/** Keys and Android's screen reader press without a touch. VoiceOver makes one, but only after it has read a button out. */
export const isFinger = (event?: GestureResponderEvent) =>
  Boolean(event?.nativeEvent?.changedTouches?.length);
