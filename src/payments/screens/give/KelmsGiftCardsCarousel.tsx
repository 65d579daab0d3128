/*
 * Renders a header line with a button above a horizontally scrolling list of images. The button
 * and the images call the same onButtonPress, and the index of an image goes only into its test
 * ID. The caller supplies the texts and the image size.
 */
import type { ImageRequireSource } from 'react-native';
import { getTestID } from '@/core/utils/general';
import { Button, Column, HStack, Icons, Image, List, Pressable, Text } from '@/vq-design-system/src';

interface KelmsGiftCardsCarouselProps {
  /**
   * Shown as it comes, so the caller has to translate it first, as with btnLabel.
   */
  header: string;
  btnLabel: string;
  /** The designs lead there too. */
  onButtonPress?: () => void;
  /**
   * The position in this array goes into the test ID, so the first design is item-0 in each
   * carousel, and the IDs repeat on a page with several of them.
   */
  data: readonly { image: ImageRequireSource }[];
  /**
   * Applied to each image of the row, whatever size its source has.
   */
  imgHeight: number;
  imgWidth: number;
}

/** A titled row of gift-card designs. */
export const KelmsGiftCardsCarousel = ({
  header,
  btnLabel,
  onButtonPress,
  data,
  imgHeight,
  imgWidth,
}: KelmsGiftCardsCarouselProps) => (
  <Column space="2">
    <HStack px="4" space="2" alignItems="center" justifyContent="space-between">
      <Text variant="headingS" flexShrink={1} accessibilityRole="header">
        {header}
      </Text>
      <Button
        variant="tertiary"
        size="small"
        rightSection={<Icons.ChevronRight />}
        onPress={onButtonPress}
        testID={getTestID('kelms-gift-card-view-all-btn')}
      >
        {btnLabel}
      </Button>
    </HStack>
    <List
      horizontal
      variant="comfortable"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ paddingHorizontal: 16, gap: 12 }}
      data={data}
      renderItem={({ item, index }) => (
        <Pressable onPress={onButtonPress} testID={getTestID(`kelms-gift-cards-carousel-item-${index}`)}>
          <Image
            source={item.image}
            alt="Kelms Gift Card Design"
            width={imgWidth}
            height={imgHeight}
            borderRadius={8}
          />
        </Pressable>
      )}
    />
  </Column>
);
