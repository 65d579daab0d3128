/*
 * Lays out a card with a picture on top and optional heading, text, extra content and button
 * below. Each text is left out together with its element when it is null, undefined or empty, so
 * editors' gaps leave no blank lines. The card holds no state and hands presses and the picture's
 * load event to its caller.
 */
import type { ComponentProps, ReactNode } from 'react';
import type { ContentImage } from '@/ui/picture/imageAsset';
import Picture from '@/ui/picture/Picture';
import { Button, Card, Text, VStack } from '@/vq-design-system/src';

interface BaseCardProps {
  image: { sanityImage?: ContentImage | null; alt?: string | null };
  headingText?: string | null;
  bodyText?: string | null;
  buttonText?: string | null;
  /**
   * Has no effect without buttonText, because the button isn't drawn then.
   */
  onPressButton?: () => void;
  /**
   * Spread after the card's own button props, so the same prop given here wins, even onPress.
   */
  buttonProps?: Omit<ComponentProps<typeof Button>, 'children'>;
  onImageLoaded?: () => void;
  /** Stands between the text and the button. */
  children?: ReactNode;
}

/** A picture from the editors over a few words and one thing to do. */
export function BaseCard({
  image,
  headingText,
  bodyText,
  buttonText,
  onPressButton,
  buttonProps,
  onImageLoaded,
  children,
}: BaseCardProps) {
  return (
    <Card overflow="hidden">
      <Picture
        image={image.sanityImage}
        alt={image.alt ?? ''}
        objectFitContain
        onImageLoaded={onImageLoaded}
      />
      <VStack flexGrow={1} justifyContent="space-between" p="4" space="2">
        {headingText ? (
          <Text variant="headingS" numberOfLines={2} accessibilityRole="header">
            {headingText}
          </Text>
        ) : null}
        {bodyText ? (
          <Text variant="bodyMd" color="secondary_1">
            {bodyText}
          </Text>
        ) : null}
        {children}
        {buttonText ? (
          <Button variant="primary" alignSelf="flex-start" mt="2" onPress={onPressButton} {...buttonProps}>
            {buttonText}
          </Button>
        ) : null}
      </VStack>
    </Card>
  );
}
