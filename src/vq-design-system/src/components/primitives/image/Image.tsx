/*
 * Draws the kit's image, or a plain coloured block while the surrounding skeleton area is loading.
 */
import type { ComponentProps } from 'react';
import { kit } from '../../../kit';
import { useIsSkeletonLoading } from '../../../skeleton/skeletonContext';
import { Box } from '../layout/Box';

export type ImageProps = ComponentProps<typeof kit.Image> & { disableSkeleton?: boolean };

export function Image({ disableSkeleton = false, ...props }: ImageProps) {
  const isLoading = useIsSkeletonLoading() && !disableSkeleton;
  const { imgOpacity } = kit.useTheme();
  if (!isLoading) return <kit.Image opacity={imgOpacity} testID="image" {...props} />;
  // The picture's own props are taken out, so that the block keeps the rest, such as the size, and
  // fills the same place.
  const { source, alt, resizeMode, ...box } = props;
  return <Box {...(box as ComponentProps<typeof Box>)} backgroundColor="surface_4" />;
}
