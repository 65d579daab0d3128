import type { ImageSource } from 'expo-image';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { LookProps } from '@/kit/theme';
import { kit } from '../../../kit';
import { useIsSkeletonLoading } from '../../../skeleton/skeletonContext';
import { Image } from '../image/Image';
import { Box } from '../layout/Box';
import { Text } from '../text/Text';
import type { AvatarOverride } from './avatarOverride';

export type AvatarSize = keyof typeof AvatarOverride.sizes;

export type AvatarProps = Omit<ComponentProps<typeof Box>, 'size' | 'children'> & {
  source?: ImageSource | number;
  /** Initials, or an element. */
  children?: ReactNode;
  /** Sets it off from what lies beneath. */
  border?: boolean;
  size?: AvatarSize;
  disableSkeleton?: boolean;
};

/** Under a picture, initials' ground would shine through. */
const PICTURE = { backgroundColor: 'surface_4' };
const BORDER = { borderColor: 'base.freshWhite', borderWidth: '1' };

export function Avatar({
  source,
  children,
  border = false,
  disableSkeleton = false,
  testID = 'avatar',
  ...props
}: AvatarProps) {
  const isLoading = useIsSkeletonLoading() && !disableSkeleton;
  const { _text, ...look } = kit.useLookProps('Avatar', {
    ...(source !== undefined && PICTURE),
    ...(border && BORDER),
    ...props,
  });
  if (isLoading) {
    return (
      <Box testID={testID} {...look} backgroundColor="surface_4">
        <Box />
      </Box>
    );
  }
  const isText = typeof children === 'string' || typeof children === 'number';
  return (
    <Box testID={testID} {...look} overflow="hidden">
      {source && <Image source={source} style={StyleSheet.absoluteFill} />}
      {isText ? (
        <Text disableSkeleton {...(_text as LookProps)}>
          {children}
        </Text>
      ) : (
        children
      )}
    </Box>
  );
}
