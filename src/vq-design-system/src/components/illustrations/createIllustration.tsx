// biome-ignore-all lint/correctness/noComponentHookFactories: each illustration is made once, when the map loads

import type { ComponentProps } from 'react';
import Svg from 'react-native-svg';
import { brandColors } from '@/brand/palette';
import { namePicture } from '@/kit/device/namePicture';
import { Drawn } from '../icons/Drawn';
import type { Shape } from '../icons/drawing';
import { Box } from '../primitives/layout/Box';

export type IllustrationProps = Omit<ComponentProps<typeof Box>, 'children'>;

/** Lies on a ground of its own, so that it looks the same by day and by night. Fills the box that its place gives it. */
export function createIllustration(name: string, size: number, shapes: readonly Shape[]) {
  function Illustration({ testID = 'illustration', ...props }: IllustrationProps) {
    return (
      <Box height={size} width={size} testID={testID} {...namePicture(props)} {...props}>
        <Svg
          viewBox="0 0 120 120"
          width="100%"
          height="100%"
          fill="none"
          color={brandColors.coffeeBrown}
          accessibilityRole="image"
          {...namePicture()}
        >
          <Drawn shapes={shapes} />
        </Svg>
      </Box>
    );
  }
  Illustration.displayName = `Svg${name}`;
  return Illustration;
}
