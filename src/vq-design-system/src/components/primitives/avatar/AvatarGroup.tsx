/*
 * Lays out avatars as an overlapping row, ending in one that counts those left out. The children
 * are checked first, then getAvatarGroupConfig tells how many to show and how wide the box is, and
 * each avatar is placed absolutely by its index.
 */
import {
  Children,
  type ComponentProps,
  cloneElement,
  isValidElement,
  type ReactElement,
  type ReactNode,
} from 'react';
import { Platform } from 'react-native';
import { Box } from '../layout/Box';
import { Avatar, type AvatarProps } from './Avatar';
import { type AvatarGroupSize, type AvatarGroupVariant, getAvatarGroupConfig } from './avatarGroupConfig';

export type AvatarGroupProps = Omit<ComponentProps<typeof Box>, 'size' | 'children'> & {
  /** `Avatar` elements only. */
  children: ReactNode;
  variant?: AvatarGroupVariant;
  size?: AvatarGroupSize;
};

const isAvatar = (child: unknown): child is ReactElement<AvatarProps> =>
  isValidElement(child) && child.type === Avatar;

export function AvatarGroup({
  children,
  variant = 'regular',
  size = 'md',
  testID = 'avatarGroup',
  ...props
}: AvatarGroupProps) {
  // toArray drops null, undefined and booleans, so a conditional child that is absent is not
  // counted. Anything else that isn't an Avatar itself, even a fragment around some, throws.
  const avatars = Children.toArray(children).map((child) => {
    if (!isAvatar(child)) throw new Error('AvatarGroup children must be Avatar components');
    return child;
  });
  const { avatarToShow, additionalAvatars, containerHeight, containerWidth, rightOffset } =
    getAvatarGroupConfig(avatars.length, variant, size);
  // The computed widths rely on one size and no margins, so these replace what the avatar itself
  // was given.
  const shown = avatars
    .slice(0, avatarToShow)
    .map((avatar) => cloneElement(avatar, { border: true, size, margin: 0 }));
  // Six regular avatars give four shown and a fifth reading "+ 2". With room to spare the number
  // is negative and nothing is added.
  if (additionalAvatars > 0) {
    const overflow = `+ ${additionalAvatars}`;
    shown.push(
      <Avatar border size={size}>
        {overflow}
      </Avatar>,
    );
  }
  const side = Platform.OS === 'web' ? 'left' : 'right';
  return (
    <Box
      height={containerHeight}
      width={containerWidth}
      flexDirection="row-reverse"
      testID={testID}
      accessibilityLabel="Group of user avatars"
      {...props}
    >
      {shown.map((avatar, index) => (
        <Box key={index} position="absolute" {...{ [side]: index * rightOffset }}>
          {avatar}
        </Box>
      ))}
    </Box>
  );
}
