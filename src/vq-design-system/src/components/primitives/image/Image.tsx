import { Image as ExpoImage } from 'expo-image';
import type { ComponentProps } from 'react';
import { kit } from '../../../kit';
import { useIsSkeletonLoading } from '../../../skeleton/skeletonContext';
import { Box } from '../layout/Box';

const KitImage = kit.styled(ExpoImage, 'Image');

export type ImageProps = ComponentProps<typeof KitImage> & { disableSkeleton?: boolean };

export function Image({ disableSkeleton = false, ...props }: ImageProps) {
  const isLoading = useIsSkeletonLoading() && !disableSkeleton;
  const { imgOpacity } = kit.useTheme();
  if (!isLoading) return <KitImage opacity={imgOpacity} testID="image" {...props} />;
  const { source, ...box } = props;
  return <Box {...(box as ComponentProps<typeof Box>)} backgroundColor="surface_4" />;
}
