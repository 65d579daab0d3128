import type { ComponentProps, ReactNode } from 'react';
import { Image } from '../components';
import { InlineAlert } from '../inline-alert/InlineAlert';

export interface CardImageProps {
  /** Stands in for the picture at `imageUri`. */
  image?: ReactNode;
  imageUri?: string;
  imageAlt?: string;
}

type Size = Pick<ComponentProps<typeof Image>, 'width' | 'height' | 'size'>;

export const CardImage = ({ image, imageUri, imageAlt, ...size }: CardImageProps & Size) =>
  image ?? (
    <Image
      source={{ uri: imageUri }}
      alt={imageAlt}
      resizeMode="contain"
      accessibilityIgnoresInvertColors
      {...size}
    />
  );

/** Closes a card at the bottom, and says why it can't be had. */
export const UnavailableAlert = InlineAlert.withConfig({
  status: 'info',
  width: 'full',
  borderBottomRadius: 12,
  borderTopRadius: 0,
});
