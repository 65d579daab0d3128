// biome-ignore-all lint/correctness/noComponentHookFactories: each icon is made once, when the map loads

import type { ComponentProps } from 'react';
import Svg, { type SvgProps } from 'react-native-svg';
import { namePicture } from '@/kit/device/namePicture';
import { kit } from '../../kit';
import { useIsSkeletonLoading } from '../../skeleton/skeletonContext';
import { Box } from '../primitives/layout/Box';
import { Drawn } from './Drawn';
import type { LineDrawing } from './drawing';

const GRID = { width: 24, height: 24 };

export interface LineIconProps extends Omit<ComponentProps<typeof Box>, 'children'> {
  /** "small" draws at 20 by 20, all else at 24 by 24. */
  variant?: string;
  /** A colour of the theme, or a plain one. */
  color?: string;
  /** Keeps the colour while a skeleton area around it is loading. */
  disableSkeleton?: boolean;
}

export function createLineIcon(name: string, { rootFill, shapes, isClipped }: LineDrawing) {
  /** Takes its style props by the theme's names. */
  function Drawing(props: SvgProps & { color: string }) {
    const [style, rest] = kit.useStyleProps({ ...props });
    return (
      <Svg
        viewBox="0 0 24 24"
        fill={rootFill}
        accessibilityRole="image"
        {...namePicture()}
        style={style}
        {...rest}
      >
        <Drawn shapes={shapes} clip={isClipped ? GRID : undefined} />
      </Svg>
    );
  }

  function LineIcon({
    variant,
    color = 'secondary',
    disableSkeleton = false,
    testID = 'icon',
    ...props
  }: LineIconProps) {
    const isLoading = useIsSkeletonLoading() && !disableSkeleton;
    const size = variant === 'small' ? 20 : 24;
    return (
      <Box height={size} width={size} testID={testID} {...namePicture(props)} {...props}>
        <Drawing
          height={size}
          width={size}
          color={isLoading ? 'surface_4' : color}
          viewBox="0 0 24 24"
          testID={`${testID}-svg`}
        />
      </Box>
    );
  }
  LineIcon.displayName = `Svg${name}`;
  return LineIcon;
}

/** Makes an icon of each row of a table. */
export const createLineIcons = <Key extends string>(drawings: Record<Key, LineDrawing>) =>
  Object.fromEntries(
    Object.entries<LineDrawing>(drawings).map(([key, drawing]) => [key, createLineIcon(key, drawing)]),
  ) as Record<Key, ReturnType<typeof createLineIcon>>;
