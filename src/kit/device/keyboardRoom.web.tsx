/*
 * Offers the phone version's exports with little behind them: the root passes its children
 * through, the room just fills its parent, and a keyboard listener is never called.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

// A browser keeps the focused field in sight by itself.

export const KeyboardRoot = ({ children }: PropsWithChildren) => children;

export const KeyboardRoom = ({ children }: PropsWithChildren<{ isWindow?: boolean }>) => (
  <View style={styles.room}>{children}</View>
);

export const onKeyboardShown = (_listener: () => void) => () => {};

/**
 * With no field focused this is usually the body, which lies in no layer, so `useLayer` still
 * moves the focus.
 */
export const getFocusedField = () => document.activeElement;

const styles = StyleSheet.create({ room: { flex: 1 } });
