/*
 * Shows one product as a picture beside or above its name, price, calories, description,
 * selections and bonus points. The main component decides between nothing, a skeleton and the full
 * content, and picks the direction. It hands all its props on to the image part, which uses those
 * about the picture and the quantity. Selections pass through a filter before they reach their
 * list, which handles opening and closing itself.
 */
import type { ComponentType, ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { parseStringifiedJSON } from '@/core/utils/encoding';
import { Box, Center, Text } from '@/universal-components';
import type { ContentImage } from '../picture/imageAsset';
import Picture from '../picture/Picture';
import { useUIContext } from '../ui-helpers/uiHelperContext';
import { ProductSkeleton } from './productSkeletons';
import { BonusPoints, type ProductPromotion } from './promotions';
import { getShownSelections, type SelectionLine, SelectionsList } from './SelectionsList';

/**
 * Each is the side of a square, and the keys are the values that imageSize accepts.
 */
const IMAGE_SIDES = { small: 55, medium: 60, large: 70, extraLarge: 80 };
/**
 * A fallback keeps this side whatever the imageSize, centred in the square: at "large", 55 within
 * 70.
 */
const FALLBACK_SIDE = 55;

/** Looks like a third heading, and isn't read out as one. */
const boldName = { bold: true, fontSize: 16 };

/**
 * Spread last onto the picture, so a prop added here overrides the same one set there.
 */
export const productImageProps = { objectFitContain: true };

export interface ProductProps {
  name?: string | null;
  /** A content image as JSON text. */
  image?: string | null;
  fallbackImage?: ComponentType<{ width: number; height: number }>;
  imageSize?: keyof typeof IMAGE_SIDES;
  /** What it costs on top, in cents. */
  price?: number;
  calories?: string;
  note?: ReactNode;
  description?: string | null;
  /**
   * May still contain blank lines; they are filtered out just before the list is drawn.
   */
  selections?: readonly SelectionLine[];
  expandable?: boolean;
  /**
   * Zero or unset draws no badge. The badge is part of the image, so it needs an image or a
   * fallback to appear.
   */
  quantity?: number;
  loading?: boolean;
  /** Anything but "list" puts the image above the details. */
  displayMode?: string;
  isProductNameBold?: boolean;
  promotion?: ProductPromotion | null;
}

export function PriceAndCalories({ price, calories }: Pick<ProductProps, 'price' | 'calories'>) {
  const { formatCurrencyForLocale } = useUIContext();
  // A price of 0 counts as none, so a choice that costs nothing extra shows no "+".
  if (!price && !calories) return null;
  // Two spaces part the price from the calories, and are left out when the price stands alone.
  // Calories of "190 Cal" and a price of 50 give "190 Cal", the spaces, a "+" and the formatted
  // 50.
  return (
    <Text variant="copyTwo">
      {calories}
      {price ? <Text bold>{`${calories ? '  ' : ''}+${formatCurrencyForLocale(price)}`}</Text> : null}
    </Text>
  );
}

function ProductImage({
  name,
  image,
  fallbackImage: Fallback,
  imageSize = 'medium',
  quantity,
}: ProductProps) {
  const { formatMessage } = useIntl();
  const side = IMAGE_SIDES[imageSize];
  // The choice between picture and fallback rests on whether there is image text, not on what the
  // text parses to.
  if (!image && !Fallback) return null;
  // A screen reader gets the badge as one element with the translated count as its label, instead
  // of a text such as "2x".
  return (
    <Center testID="product-image" width={side} height={side}>
      {image ? (
        <Picture
          image={parseStringifiedJSON<ContentImage>({ value: image })}
          alt={`product ${name}`}
          width={side}
          height={side}
          rounded="lg"
          {...productImageProps}
        />
      ) : (
        Fallback && <Fallback width={FALLBACK_SIDE} height={FALLBACK_SIDE} />
      )}
      {quantity ? (
        <Box
          position="absolute"
          top={-4}
          left={-4}
          px="1.5"
          py="0.5"
          rounded="full"
          bg="token.background-badge"
          accessible
          role="img"
          accessibilityLabel={formatMessage({ id: 'xItems' }, { xItems: quantity })}
        >
          <Text variant="copyTwo" bold color="token.text-reversed">{`${quantity}x`}</Text>
        </Box>
      ) : null}
    </Center>
  );
}

/** One product in a list: its picture beside what there is to say about it. */
export function Product(props: ProductProps) {
  const { name, note, description, price, calories, selections, expandable, promotion } = props;
  const { loading = false, displayMode = 'list', isProductNameBold = false } = props;
  // A product that is loading may lack a name, because the skeleton doesn't need one.
  if (!name && !loading) return null;
  // Selections force the row even in another display mode. Their unfiltered number counts here, so
  // blank lines do so too.
  const isRow = displayMode === 'list' || Boolean(selections?.length);

  return (
    <Box
      testID="product"
      flexDirection={isRow ? 'row' : 'column'}
      alignItems="center"
      gap="3"
      flexGrow={1}
      flexShrink={1}
    >
      {loading ? (
        <ProductSkeleton />
      ) : (
        <>
          <ProductImage {...props} />
          <Box flexShrink={1} alignItems={isRow ? 'flex-start' : 'center'} gap="0.5">
            {note}
            <Text testID="product-name" variant="copyOne" {...(isProductNameBold && boldName)}>
              {name}
            </Text>
            {description ? <Text variant="copyTwo">{description}</Text> : null}
            <PriceAndCalories price={price} calories={calories} />
            {selections && (
              <SelectionsList selections={getShownSelections(selections)} expandable={expandable} />
            )}
            <BonusPoints promotion={promotion} />
          </Box>
        </>
      )}
    </Box>
  );
}
