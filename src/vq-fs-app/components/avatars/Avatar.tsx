/*
 * Draws a round avatar from an image or, without one, from what `getAvatarProps` makes of the
 * name: a blank placeholder, a mail icon or letters.
 */
import { Box, Icons, Image } from '@/vq-design-system/src';
import { getTestID } from '../getTestID';
import { getAvatarProps } from './avatarProps';
import { type AvatarSize, InitialsAvatar } from './InitialsAvatar';

interface AvatarProps {
  userName: string | number;
  size?: AvatarSize;
  image?: string | null;
}

/**
 * Each radius is at least half the side, which makes the shape a circle: 50 against 40 for `M`.
 */
const SHAPES = {
  XS: { width: 22, height: 22, borderRadius: 25 },
  S: { width: 40, height: 40, borderRadius: 50 },
  M: { width: 80, height: 80, borderRadius: 50 },
};

export function Avatar({ userName, size = 'S', image }: AvatarProps) {
  const shape = SHAPES[size];
  // An empty string falls through to the name just as null does.
  if (image) return <Image source={{ uri: image }} alt="" {...shape} />;

  const { alias, type } = getAvatarProps(userName);
  if (type === 'loading')
    return <Box {...shape} backgroundColor="surface_4" testID={getTestID('AvatarLoading')} />;
  if (type === 'email') {
    return (
      <Box {...shape} backgroundColor="base.coffeeBrown" alignItems="center" justifyContent="center">
        <Icons.NearMe color="base.freshWhite" variant={size === 'M' ? 'regular' : 'small'} />
      </Box>
    );
  }
  // A phone number has no initials, so `#` stands in for them.
  return <InitialsAvatar name={type === 'tel' ? '#' : alias} size={size} style={shape} />;
}
