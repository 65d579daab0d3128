import type { ViewProps, ViewStyle } from 'react-native';

/** What a browser needs so that a strip comes to rest at a slide. Phones are told by the strip's props. */
export const snapStyles = (_startPadding: number): { strip?: ViewStyle; slide?: ViewStyle } => ({});

/** For a second drawing of something: it can be pressed, but is not read out again. */
export const repeatProps: ViewProps = { 'aria-hidden': true };
