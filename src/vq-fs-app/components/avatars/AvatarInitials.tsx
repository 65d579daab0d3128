/*
 * Fills the design system's avatar with an icon for an email, or with initials or `#`, and hands
 * it the image as its source.
 */
import type { ComponentProps } from 'react';
import { Avatar, Icons } from '@/vq-design-system/src';
import { getUserNameInitials } from '../../format/contacts';

interface AvatarInitialsProps extends ComponentProps<typeof Avatar> {
  userName?: string;
  image?: string | null;
  /** A kind of `getUserNameAndType`. */
  type?: string;
}

export function AvatarInitials({ userName = '', image, type, ...props }: AvatarInitialsProps) {
  // Initials need the type `userName`; any other type, or none, gives `#`.
  const letters = type === 'userName' ? getUserNameInitials(userName) : '#';
  return (
    <Avatar source={image ? { uri: image } : undefined} {...props}>
      {type === 'email' ? <Icons.NearMe color="base.freshWhite" /> : letters}
    </Avatar>
  );
}
