import type { Insets } from 'react-native';

/** Phones let a control answer beyond its edges by themselves. */
export const TouchMargin = (_: { hitSlop: Insets | number }) => null;
