/*
 * Puts a picture above padded content in a card that clips its overflow. `getComponents` settles
 * what draws the picture, from the default `Image` and the caller's `overrides`.
 */
import type { ComponentProps, ComponentType } from 'react';
import { kit } from '../../../kit';
import { Card, type CardProps } from '../../primitives/card/Card';
import { Image, type ImageProps } from '../../primitives/image/Image';
import { Box } from '../../primitives/layout/Box';
import { getComponents } from '../search/getComponents';

/**
 * `never` lets a component with any props fit here. It also means that the type must be cast
 * before rendering.
 */
interface ImageChoice {
  component: ComponentType<never>;
  props?: object;
}

export type MediaCardProps = Omit<CardProps, 'ratio'> & {
  /**
   * Meant for the default `Image`. The card's own `disableSkeleton` replaces one given here.
   */
  _imageProps?: ImageProps;
  /** Width by height of the picture. Without it, the picture keeps its own size. */
  imageRatio?: number;
  /** Draws another component in place of the picture. */
  overrides?: { Image?: ImageChoice };
  /**
   * Spread after the default padding, so a `p` in here replaces it.
   */
  _contentContainer?: ComponentProps<typeof Box>;
  disableSkeleton?: boolean;
};

/** A card with a picture on top. */
export function MediaCard({
  _imageProps,
  imageRatio,
  overrides,
  _contentContainer,
  children,
  disableSkeleton,
  testID = 'mediaCard',
  ...props
}: MediaCardProps) {
  const { Image: picture } = getComponents<{ Image: ImageChoice }>(
    { Image: { component: Image, props: { ..._imageProps, disableSkeleton } } },
    overrides,
  );
  const Picture = picture.component as ComponentType<object>;
  // With a ratio, the surrounding box sets the size and the picture fills it: 360 wide at 1.8 is
  // 200 high. The style then replaces one from the picture's props.
  const pictureProps = {
    ...picture.props,
    accessibilityIgnoresInvertColors: true,
    ...(imageRatio && { style: { width: '100%', height: '100%' } }),
  };
  const image = <Picture {...pictureProps} />;
  return (
    <Card overflow="hidden" {...props} testID={testID}>
      {imageRatio ? (
        <kit.AspectRatio width="full" ratio={imageRatio}>
          {image}
        </kit.AspectRatio>
      ) : (
        image
      )}
      <Box p="4.5" {..._contentContainer}>
        {children}
      </Box>
    </Card>
  );
}
