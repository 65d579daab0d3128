import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

const styles = StyleSheet.create({
  pulse: {
    animationKeyframes: [{ '50%': { opacity: 0.5 } }],
    animationDuration: '1400ms',
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
  } as ViewStyle,
});

/** The browser plays it beside the page's thread, as phones do. `Animated` would draw the view anew for each frame. */
export const Pulse = ({ style, ...props }: ViewProps) => <View {...props} style={[style, styles.pulse]} />;
