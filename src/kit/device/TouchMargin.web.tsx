/*
 * Enlarges a control's pressable area with an absolutely placed child that draws nothing visible.
 * The hook measures nothing here and only passes `onLayout` on.
 */
import { type PressableProps, StyleSheet, View } from 'react-native';

export const useTouchMargin = (onLayout: PressableProps['onLayout']) => ({ onLayout });

/**
 * Centred on the control and never smaller than it: in one of 24 by 60 this measures 44 by 60.
 */
const styles = StyleSheet.create({
  margin: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: 44,
    height: 44,
    minWidth: '100%',
    minHeight: '100%',
    transform: 'translate(-50%, -50%)',
  },
});

/** A browser lets a control answer only where it, or something in it, is drawn. */
export function TouchMargin({ hitSlop }: Pick<PressableProps, 'hitSlop'>) {
  // Checked before the falsy test, so 0 adds no margin instead of the default one.
  if (typeof hitSlop === 'number') return <View style={{ position: 'absolute', inset: -hitSlop }} />;
  if (!hitSlop) return <View style={styles.margin} />;
  const { top = 0, right = 0, bottom = 0, left = 0 } = hitSlop;
  return <View style={{ position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left }} />;
}
