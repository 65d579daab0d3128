import { useEffect, useState } from 'react';
import { Animated, Platform, type ViewProps } from 'react-native';
import type { WithKit } from '../bindKit';
import { type Styled, useResolvedProps } from '../kitCore';

export type SkeletonProps = Styled<ViewProps> & {
  /** Shows the children in place of the placeholder. */
  isLoaded?: boolean;
};

/** Fades between half and full strength for as long as it is shown. */
function usePulse(isOn: boolean) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (!isOn) return;
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 700, useNativeDriver: Platform.OS !== 'web' });
    const pulse = Animated.loop(Animated.sequence([fade(0.5), fade(1)]));
    pulse.start();
    return () => pulse.stop();
  }, [isOn, opacity]);
  return opacity;
}

export function Skeleton({ kit, isLoaded = false, children, ...props }: WithKit<SkeletonProps>) {
  const { style, rest } = useResolvedProps(kit, 'Skeleton', props);
  const opacity = usePulse(!isLoaded);
  if (isLoaded) return children;
  return <Animated.View aria-busy {...rest} style={[style, { opacity }]} />;
}

export type SkeletonTextProps = SkeletonProps & { lines?: number };

/** Stands for lines of text, the last one shorter. */
export function SkeletonText({ kit, lines = 3, isLoaded, children, ...props }: WithKit<SkeletonTextProps>) {
  if (isLoaded) return children;
  return (
    <kit.VStack space="2" {...props}>
      {Array.from({ length: lines }, (_, line) => (
        <Skeleton key={line} kit={kit} h="3" w={line > 0 && line === lines - 1 ? '75%' : '100%'} />
      ))}
    </kit.VStack>
  );
}
