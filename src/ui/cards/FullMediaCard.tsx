/*
 * Fills the design system's media card with a picture, a heading, a text and a button. The heading
 * also serves as the picture's alternative text.
 */
import type { ComponentProps } from 'react';
import { Button, MediaCard, Text, VStack } from '@/vq-design-system/src';

type MediaCardProps = ComponentProps<typeof MediaCard>;

/**
 * One ratio for each such card, so the pictures keep the same shape whatever width is passed.
 */
const IMAGE_RATIO = 1.8;

interface FullMediaCardProps {
  width?: MediaCardProps['width'];
  /**
   * Its width and height replace the full-size defaults, but an alt given here is overridden by
   * the heading, which is applied last.
   */
  image: NonNullable<MediaCardProps['_imageProps']>;
  heading: string;
  body: string;
  buttonText: string;
  onButtonPress: () => void;
  testID?: string;
}

/** A picture with a heading, a text and one thing to do. */
export const FullMediaCard = ({
  width,
  image,
  heading,
  body,
  buttonText,
  onButtonPress,
  testID,
}: FullMediaCardProps) => (
  <MediaCard
    width={width}
    imageRatio={IMAGE_RATIO}
    _imageProps={{ width: 'full', height: 'full', ...image, alt: heading }}
    testID={testID}
  >
    <VStack space="4" alignItems="flex-start">
      <Text variant="headingS">{heading}</Text>
      <Text variant="bodyMd">{body}</Text>
      <Button variant="primary" size="small" onPress={onButtonPress}>
        {buttonText}
      </Button>
    </VStack>
  </MediaCard>
);
