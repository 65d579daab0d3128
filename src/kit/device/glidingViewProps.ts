/*
 * Gives the phone and browser versions of `GlidingView` the same props, with the duration in
 * milliseconds.
 */
import type { ViewProps } from 'react-native';

export interface GlidingViewProps extends ViewProps {
  opacity: number;
  scale?: number;
  duration: number;
}
