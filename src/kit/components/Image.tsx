import { type ReactNode, useState } from 'react';
import { Image as NativeImage, type ImageProps as NativeImageProps } from 'react-native';
import type { WithKit } from '../bindKit';
import type { Styled } from '../kitCore';

export type ImageProps = Styled<NativeImageProps> & {
  /** Shown when the picture can't be loaded. */
  fallbackElement?: ReactNode;
};

/** A picture without `alt` is decoration, and screen readers pass over it. */
export function Image({ kit, fallbackElement, alt, ...props }: WithKit<ImageProps>) {
  const { style, rest } = kit.useResolvedProps('Image', props);
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed && fallbackElement) return fallbackElement;
  return (
    <NativeImage
      accessible={Boolean(alt)}
      accessibilityRole={alt ? 'image' : undefined}
      accessibilityLabel={alt}
      {...(rest as unknown as NativeImageProps)}
      style={style}
      onError={(event) => {
        setHasFailed(true);
        props.onError?.(event);
      }}
    />
  );
}
