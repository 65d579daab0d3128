/*
 * Draws a media card with a picture, texts, an optional terms link and one button. A hook beside
 * it gives both kinds of cards the handler for choosing a product, and loads the product selection
 * each time the screen gains focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { Button, MediaCard, Pressable, Text } from '@/vq-design-system/src';
import { useProductSelection } from '../../application/products/useProductSelection';

/**
 * Both parts may be missing, as marketing can leave them out; a press without a handler does
 * nothing.
 */
interface Action {
  label?: string;
  onPress?: () => void;
}

interface OfferCardProps {
  source: ImageSourcePropType;
  heading?: string;
  description?: string;
  /**
   * Without terms the link is left out, and the button gets a top margin instead.
   */
  terms?: Action;
  button: Action;
}

/** A card may start the credit application, which goes by the latest product selection. */
export function useProductSelectionOnFocus() {
  const { load, handleCardPress } = useProductSelection();
  // The focus effect depends on `reload`, so a function that changed on each render would load
  // again each time. `void` drops the result, since the effect may return only a clean-up.
  const reload = useStableCallback(load);
  useFocusEffect(useCallback(() => void reload(), [reload]));
  return handleCardPress;
}

/** The look of both generations of media cards. */
export const OfferCard = ({ source, heading, description, terms, button }: OfferCardProps) => (
  <MediaCard
    imageRatio={1.8}
    _imageProps={{ source, alt: 'fs-media-card', resizeMode: 'cover' }}
    _contentContainer={{ p: '4', rowGap: '1' }}
  >
    <Text variant="headingS" accessibilityRole="header">
      {heading}
    </Text>
    <Text color="secondary_1">{description}</Text>
    {terms && (
      <Pressable
        accessibilityRole="button"
        minHeight={44}
        justifyContent="center"
        alignSelf="flex-start"
        onPress={() => terms.onPress?.()}
      >
        <Text variant="linkS">{terms.label}</Text>
      </Pressable>
    )}
    <Button
      variant="primary"
      size="small"
      alignSelf="flex-start"
      mt={terms ? '0' : '3'}
      onPress={() => button.onPress?.()}
    >
      {button.label}
    </Button>
  </MediaCard>
);
