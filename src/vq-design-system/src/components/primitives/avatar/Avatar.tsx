/*
 * Draws the kit's avatar with its picture or children, or a plain placeholder of the same size
 * while a skeleton area loads.
 */
import type { ComponentProps } from 'react';
import { kit } from '../../../kit';
import { useIsSkeletonLoading } from '../../../skeleton/skeletonContext';
import { Box } from '../layout/Box';
import type { AvatarOverride } from './avatarOverride';

export type AvatarProps = Omit<ComponentProps<typeof kit.Avatar>, 'size'> & {
  /** Sets it off from what lies beneath. */
  border?: boolean;
  size?: keyof typeof AvatarOverride.sizes;
  disableSkeleton?: boolean;
};

const BORDER = { borderColor: 'base.freshWhite', borderWidth: '1' };

export function Avatar({
  source,
  children,
  border = false,
  disableSkeleton = false,
  testID = 'avatar',
  ...props
}: AvatarProps) {
  // The hook stands first so that it runs on each render, whatever disableSkeleton says.
  const isLoading = useIsSkeletonLoading() && !disableSkeleton;
  if (isLoading) {
    // Leaves out source, border and children. The background follows the props, so a caller's
    // colour can't replace it.
    return (
      <kit.Avatar testID={testID} {...props} backgroundColor="surface_4">
        <Box />
      </kit.Avatar>
    );
  }
  return (
    <kit.Avatar testID={testID} source={source} {...(border && BORDER)} {...props}>
      {children}
    </kit.Avatar>
  );
}
