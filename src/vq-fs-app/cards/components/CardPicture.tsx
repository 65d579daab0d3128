/*
 * Draws a picture in a rounded frame with a card's proportions: at a width of 240 it is about 152
 * high.
 */
import type { ImageSourcePropType } from 'react-native';
import { Box, Image } from '@/vq-design-system/src';
import { CARD_RATIO } from '../cardPictures';

interface CardPictureProps {
  /**
   * Without it the frame keeps its size, so the layout doesn't move when the picture arrives.
   */
  source?: ImageSourcePropType;
  alt: string;
  isDimmed?: boolean;
}

/** As wide as its place, in the proportions of a card. */
export const CardPicture = ({ source, alt, isDimmed }: CardPictureProps) => (
  <Box width="100%" aspectRatio={CARD_RATIO} borderRadius="s" overflow="hidden">
    {source && <Image source={source} alt={alt} width="100%" height="100%" resizeMode="contain" />}
    {isDimmed && (
      <Box position="absolute" width="100%" height="100%" bg="black" opacity={0.5} testID="frozen-overlay" />
    )}
  </Box>
);
