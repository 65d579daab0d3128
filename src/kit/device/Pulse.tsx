import { useEffect, useState } from 'react';
import { Animated, type ViewProps } from 'react-native';

/** Fades between half and full strength for as long as it is shown. */
export function Pulse({ style, ...props }: ViewProps) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 700, useNativeDriver: true });
    const pulse = Animated.loop(Animated.sequence([fade(0.5), fade(1)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity]);
  return <Animated.View {...props} style={[style, { opacity }]} />;
}
