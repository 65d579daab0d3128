// biome-ignore-all lint/correctness/noComponentHookFactories: each illustration is made once, when the map loads
import type { ComponentProps } from 'react';
import { namePicture } from '@/kit/device/namePicture';
import { Box } from '../primitives/layout/Box';
import { Scene } from './Scene';
import type { SceneShape } from './sceneShapes';

export type IllustrationProps = Omit<ComponentProps<typeof Box>, 'children'>;

/** Lies on a ground of its own, so that it looks the same by day and by night. Fills the box that its place gives it. */
export function createIllustration(name: string, size: number, shapes: readonly SceneShape[]) {
  function Illustration({ testID = 'illustration', ...props }: IllustrationProps) {
    return (
      <Box height={size} width={size} testID={testID} {...namePicture(props)} {...props}>
        <Scene viewBox="0 0 120 120" shapes={shapes} accessibilityRole="image" />
      </Box>
    );
  }
  Illustration.displayName = `Svg${name}`;
  return Illustration;
}
