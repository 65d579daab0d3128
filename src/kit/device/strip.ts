import type { ViewProps, ViewStyle } from 'react-native';

/** Styles that make a strip of slides snap in a browser. On phones the scroll view's props do that. */
export const snapStyles = (_startPadding: number): { strip?: ViewStyle; slide?: ViewStyle } => ({});

/** Props for a repeated slide. It can be pressed, but screen readers skip it. */
export const repeatProps: ViewProps = { 'aria-hidden': true };
