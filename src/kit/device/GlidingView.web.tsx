import { View, type ViewStyle } from 'react-native';
import type { GlidingViewProps } from './glidingViewProps';

/** The browser plays it by itself. `Animated` would draw the view anew for each frame. */
export function GlidingView({ opacity, scale = 1, duration, style, ...props }: GlidingViewProps) {
  const glide = {
    transitionProperty: 'opacity, transform',
    transitionDuration: `${duration}ms`,
  } as ViewStyle;
  return <View {...props} style={[style, glide, { opacity, transform: [{ scale }] }]} />;
}
