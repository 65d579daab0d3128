/*
 * Draws one category of the nutrition explorer as a header that opens to a grid of product cards.
 * The caller passes products that are already filtered, and the count in the header follows them.
 * The component holds only whether it is open, and a category without products is dimmed, disabled
 * and closed.
 */
import type { ComponentProps } from 'react';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import type { ContentImage } from '@/ui/picture/imageAsset';
import Picture from '@/ui/picture/Picture';
import { Box, Pressable, Row, Text } from '@/vq-design-system/src';
import type { ExplorerCategory, ExplorerProduct } from '../../model/nutrition/explorerMenu';
import { DropdownArrow } from './DropdownArrow';
import { ProductCard } from './ProductCard';

/**
 * The container spreads these after its own props, so a caller can replace the button role.
 */
type Props = ComponentProps<typeof Pressable>;

/** `activeProps` apply while it is pressed. */
const ClickableContainer = ({ activeProps, ...props }: Props & { activeProps?: Props['_pressed'] }) => (
  <Pressable accessibilityRole="button" _pressed={activeProps} {...props} />
);

const PICTURE_SIDE = 56;

interface AccordionProps {
  parentMenuObject: ExplorerCategory;
  products: readonly ExplorerProduct[];
  /**
   * Read on the first render only; later changes don't open or close the category.
   */
  startsOpen?: boolean;
  productBackgroundImage?: ContentImage | null;
  hasBorderTop?: boolean;
}

/** A category of the explorer, which opens to its products. */
export function Accordion({
  parentMenuObject,
  products,
  startsOpen = false,
  productBackgroundImage,
  hasBorderTop = true,
}: AccordionProps) {
  const { formatMessage } = useIntl();
  // Enlarged text gets one card per line instead of two. In the grid, the row's margin of -6
  // cancels the padding of 6 around the outer cards, so they line up with the row's edges.
  const isTextLarge = useWindowDimensions().fontScale > 1.2;
  const [isOpen, setIsOpen] = useState(startsOpen);
  const isEmpty = products.length === 0;
  // Setting state during render makes React start over before it draws the children, so an empty
  // category is never shown open. The isOpen check ends the loop after one pass. The category
  // stays closed when products come back, until someone presses it.
  if (isEmpty && isOpen) setIsOpen(false);

  const { name, image, carouselImage } = parentMenuObject;
  // The header's texts share this colour, so an empty category fades as a whole.
  const color = isEmpty ? 'secondary_2' : 'secondary';
  return (
    <Box borderTopWidth={hasBorderTop ? 1 : 0} borderTopColor="secondary_5">
      <ClickableContainer
        accessibilityState={{ expanded: isOpen, disabled: isEmpty }}
        isDisabled={isEmpty}
        onPress={() => setIsOpen(!isOpen)}
        activeProps={{ opacity: 0.7 }}
        flexDirection="row"
        alignItems="center"
        columnGap="4"
        py="3"
        pl="1"
      >
        <DropdownArrow open={isOpen} disabled={isEmpty} />
        <Picture
          image={carouselImage ?? image}
          width={PICTURE_SIDE}
          height={PICTURE_SIDE}
          rounded="lg"
          opacity={isEmpty ? 0.7 : 1}
          objectFitContain
        />
        <Box flex={1}>
          <Text variant="headingS" color={color}>
            {name?.locale}
            <Text variant="bodyMd" color={color}>{` (${products.length})`}</Text>
          </Text>
          {isEmpty && (
            <Text variant="bodyS" color={color}>
              {formatMessage({ id: 'noItemsFitCriteria' })}
            </Text>
          )}
        </Box>
      </ClickableContainer>
      {isOpen && (
        <Row flexWrap="wrap" mx={-6} pb="3">
          {products.map((product) => (
            <Box key={product._id} width={isTextLarge ? '100%' : '50%'} p={6}>
              <ProductCard product={product} backgroundImage={productBackgroundImage} />
            </Box>
          ))}
        </Row>
      )}
    </Box>
  );
}
