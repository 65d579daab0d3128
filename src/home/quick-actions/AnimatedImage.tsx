import { Image, type ImageStyle } from 'expo-image';
import { Box, useIsSkeletonLoading } from '@/vq-design-system/src';

interface AnimatedImageProps {
  source: { uri: string };
  style: ImageStyle;
  disableSkeleton?: boolean;
  testID?: string;
}

const CROSS_FADE = { duration: 200, effect: 'cross-dissolve' } as const;

/** Keeps its picture until the next one has loaded, then fades over to it. */
export function AnimatedImage({ disableSkeleton = false, testID = '', ...props }: AnimatedImageProps) {
  if (useIsSkeletonLoading() && !disableSkeleton) return <Box bg="surface_4" style={props.style} />;
  return (
    <Image {...props} testID={testID} transition={CROSS_FADE} contentFit="cover" accessibilityLabel="" />
  );
}
