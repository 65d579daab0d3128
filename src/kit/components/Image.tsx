/*
 * Draws the platform's image with the kit's look, and lets `alt` decide whether screen readers
 * stop at it.
 */
import { Image as NativeImage, type ImageProps as NativeImageProps } from 'react-native';
import type { WithKit } from '../bindKit';
import { type Styled, useResolvedProps } from '../kitCore';

export type ImageProps = Styled<NativeImageProps>;

/** A picture without `alt` is decoration, and screen readers pass over it. */
export function Image({ kit, alt, ...props }: WithKit<ImageProps>) {
  const { style, rest } = useResolvedProps(kit, 'Image', props);
  // `rest` follows the accessibility props, so values in it replace them.
  return (
    <NativeImage
      accessible={Boolean(alt)}
      accessibilityRole={alt ? 'image' : undefined}
      accessibilityLabel={alt}
      {...(rest as unknown as NativeImageProps)}
      style={style}
    />
  );
}
