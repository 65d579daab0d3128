import { type Insets, View } from 'react-native';

/** Lets the control around it answer beyond its edges, which a browser can't do by itself. */
export function TouchMargin({ hitSlop }: { hitSlop: Insets | number }) {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  }: Insets = typeof hitSlop === 'number'
    ? { top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop }
    : hitSlop;
  return <View style={{ position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left }} />;
}
