/*
 * Draws a product of the nutrition explorer as a card that opens the nutrition sheet when pressed.
 * `ProductCard` builds one nutrition entry from the product and gives it to `Nutrition` together
 * with the card. `Nutrition` clones that card with an `onPress`, which `Card` hands to its
 * `Pressable`. The same allergen groups go to the card's text and to the sheet's entry.
 */
import type { PropsWithChildren } from 'react';
import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import type { ContentImage } from '@/ui/picture/imageAsset';
import Picture from '@/ui/picture/Picture';
import { Box, Pressable, Text } from '@/universal-components';
import { getAllergenGroups } from '../../model/nutrition/allergens';
import type { ExplorerProduct } from '../../model/nutrition/explorerMenu';
import { Allergens } from '../sheet/Allergens';
import { Nutrition } from '../sheet/Nutrition';
import { useMenuCalories } from '../useMenuCalories';

const REM = 16;
const titleLineHeight = 1.2;

interface LinesOfText {
  maxLines: number;
  lineHeight: number;
  fontSizeInRem: number;
  /** As high as the most lines, so that cards side by side line up. */
  useFullHeight?: boolean;
}

/**
 * Turns sizes in rem into pixels and caps the height. The title's 3 lines at 1.1 rem and a line
 * height of 1.2 give 3 * 1.1 * 1.2 * 16 + 2 = 65.36. Without `useFullHeight` the height stays
 * undefined and shorter text takes less room.
 */
export function stylesForMaxLinesOfText({ maxLines, lineHeight, fontSizeInRem, useFullHeight }: LinesOfText) {
  const maxHeight = maxLines * fontSizeInRem * lineHeight * REM + 2;
  return {
    noOfLines: maxLines,
    lineHeight: lineHeight * REM,
    fontSize: fontSizeInRem * REM,
    maxHeight,
    height: useFullHeight ? maxHeight : undefined,
  };
}

export function Title({
  useFullHeight: isFullHeight,
  children,
}: PropsWithChildren<{ useFullHeight?: boolean }>) {
  const { fontScale } = useWindowDimensions();
  // The two heights are taken out of the look because they must grow with the system's font scale.
  // At a scale of 1.5, 65.36 becomes 98.04; unscaled, enlarged text would be cut off.
  const { maxHeight, height, ...look } = stylesForMaxLinesOfText({
    maxLines: 3,
    lineHeight: titleLineHeight,
    fontSizeInRem: 1.1,
    useFullHeight: isFullHeight,
  });
  // `height &&` passes undefined through; multiplying it would give NaN.
  return (
    <Text bold {...look} maxHeight={maxHeight * fontScale} height={height && height * fontScale}>
      {children}
    </Text>
  );
}

/**
 * Takes both pictures out of the layout so that they overlap. The product's picture comes second
 * and lies on the background.
 */
const fillsBox = { position: 'absolute', width: '100%', height: '100%' } as const;

interface CardProps extends PropsWithChildren {
  image?: ContentImage | null;
  backgroundImage?: ContentImage | null;
  imageAlt?: string;
  /**
   * Height divided by width, the inverse of the style's `aspectRatio`. The default 0.75 becomes
   * 1.33, so a box 300 wide is 225 high.
   */
  imageHeightWidthRatio?: number;
  onPress?: () => void;
}

export const Card = ({
  image,
  backgroundImage,
  imageAlt,
  imageHeightWidthRatio = 0.75,
  onPress,
  children,
}: CardProps) => (
  <Pressable
    role="button"
    testID="explorer-product"
    onPress={onPress}
    flexGrow={1}
    bg="white"
    rounded="xl"
    shadow={1}
    _hover={{ shadow: 4 }}
  >
    <Box width="full" mt="3" style={{ aspectRatio: 1 / imageHeightWidthRatio }}>
      {backgroundImage && <Picture image={backgroundImage} {...fillsBox} />}
      <Picture image={image} alt={imageAlt} objectFitContain {...fillsBox} />
    </Box>
    <Box p="3">{children}</Box>
  </Pressable>
);

interface ProductCardProps {
  product: ExplorerProduct;
  backgroundImage?: ContentImage | null;
}

export function ProductCard({ product, backgroundImage }: ProductCardProps) {
  const { formatMessage } = useIntl();
  const { formatCalories } = useMenuCalories();
  const showsAllergens = useFlag(LaunchDarklyFlag.ENABLE_NUTRITION_EXPLORER_ALLERGENS);
  const { name, image, nutrition, allergens, additionalItemInformation = null } = product;
  // With the flag off the list is empty, and `Allergens` then draws nothing on the card.
  const allergenGroups = showsAllergens ? getAllergenGroups(allergens, (id) => formatMessage({ id })) : [];
  // Empty when the product has no calorie value, which drops the line below the title.
  const calories = formatCalories(nutrition.calories);
  return (
    <Nutrition
      nutritionFacts={[
        { itemName: name, itemImage: image, facts: nutrition, allergenGroups, additionalItemInformation },
      ]}
      activatingElement={
        <Card image={image} backgroundImage={backgroundImage}>
          <Title useFullHeight>{name}</Title>
          {calories ? <Text variant="copyTwo">{calories}</Text> : null}
          <Allergens allergenGroups={allergenGroups} variant="bodyXs" />
        </Card>
      }
    />
  );
}
