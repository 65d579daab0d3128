import { createContext, type PropsWithChildren, use } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { KeyboardAvoidingView, KeyboardEvents, KeyboardProvider } from 'react-native-keyboard-controller';

/** Follows the on-screen keyboard for everything inside it. */
export const KeyboardRoot = KeyboardProvider;

const IsInRoom = createContext(false);

/**
 * Fills its parent and ends above the on-screen keyboard. Neither phone shrinks an edge-to-edge window by itself.
 * A modal has a window of its own, which the rooms around it don't reach.
 */
export function KeyboardRoom({ children, isWindow }: PropsWithChildren<{ isWindow?: boolean }>) {
  const isOutermost = !use(IsInRoom) || isWindow === true;
  return (
    <KeyboardAvoidingView
      behavior="padding"
      automaticOffset={!isWindow}
      enabled={isOutermost}
      style={styles.room}
      testID="keyboard-room"
    >
      <IsInRoom value={true}>{children}</IsInRoom>
    </KeyboardAvoidingView>
  );
}

/** Calls the listener whenever the keyboard has risen. Returns what ends that. */
export function onKeyboardShown(listener: () => void) {
  const subscription = KeyboardEvents.addListener('keyboardDidShow', listener);
  return () => subscription.remove();
}

export const getFocusedField = () => TextInput.State.currentlyFocusedInput();

const styles = StyleSheet.create({ room: { flex: 1 } });
