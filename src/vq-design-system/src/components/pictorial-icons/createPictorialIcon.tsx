// biome-ignore-all lint/correctness/noComponentHookFactories: each icon is made once, when the map loads

import type { ComponentProps } from 'react';
import Svg from 'react-native-svg';
import { namePicture } from '@/kit/device/namePicture';
import { kit } from '../../kit';
import { useIsSkeletonLoading } from '../../skeleton/skeletonContext';
import { Drawn } from '../icons/Drawn';
import type { Shape } from '../icons/drawing';
import { toSilhouette } from '../icons/picture';
import { Box } from '../primitives/layout/Box';

export interface PictorialIconProps extends Omit<ComponentProps<typeof Box>, 'children'> {
  /** Keeps the colours while a skeleton area around it is loading. */
  disableSkeleton?: boolean;
}

/** Draws at 32 by 32; padding and background lie around that. */
export function createPictorialIcon(name: string, shapes: readonly Shape[]) {
  const silhouette = toSilhouette(shapes);

  function PictorialIcon({
    disableSkeleton = false,
    testID = 'pictorial-icon',
    ...props
  }: PictorialIconProps) {
    const isLoading = useIsSkeletonLoading() && !disableSkeleton;
    const color = kit.useColor(isLoading ? 'surface_4' : 'secondary');
    return (
      <Box testID={testID} {...namePicture(props)} {...props}>
        <Svg
          viewBox="0 0 32 32"
          width={32}
          height={32}
          fill="none"
          color={color}
          accessibilityRole="image"
          {...namePicture()}
          testID={`${testID}-svg`}
        >
          <Drawn shapes={isLoading ? silhouette : shapes} />
        </Svg>
      </Box>
    );
  }
  PictorialIcon.displayName = `Svg${name}`;
  return PictorialIcon;
}
