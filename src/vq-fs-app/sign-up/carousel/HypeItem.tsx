/*
 * Lays out a carousel page as a picture above a heading and a paragraph, with heights taken from
 * the window.
 */
import type { ComponentProps, PropsWithChildren } from 'react';
import { useWindowDimensions } from 'react-native';
import { Image, Text, VStack } from '@/vq-design-system/src';

interface HypeItemProps {
  /**
   * Spread after the defaults, so a caller can replace the height or the resize mode.
   */
  imageProps: ComponentProps<typeof Image>;
  title: string;
  text: string;
}

/** A page of the carousel. Its children follow the text in the same paragraph. */
export function HypeItem({ imageProps, title, text, children }: PropsWithChildren<HypeItemProps>) {
  // In a window 800 high, the picture gets 320 and the text at least 160.
  const { height } = useWindowDimensions();
  return (
    <VStack pr="3">
      <Image
        width="100%"
        height={height * 0.4}
        resizeMode="cover"
        borderRadius={15}
        overflow="hidden"
        {...imageProps}
      />
      <VStack minHeight={height * 0.2} space="2" pt="4.5">
        <Text variant="headingMd" accessibilityRole="header">
          {title}
        </Text>
        <Text variant="bodyMd" color="secondary_1">
          {text} {children}
        </Text>
      </VStack>
    </VStack>
  );
}
