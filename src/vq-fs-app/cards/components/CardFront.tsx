/*
 * Draws the front of an everyday or a credit card, and when it is frozen dims it and adds a
 * snowflake in the top right corner.
 */
import { Box, Icons } from '@/vq-design-system/src';
import { getCopy } from '../../copy/copy';
import { cardPictures } from '../cardPictures';
import { CardPicture } from './CardPicture';

interface CardFrontProps {
  product: 'everyday' | 'credit';
  isFrozen?: boolean;
}

/**
 * `product` is the key to both the picture and its alt text, so a new product needs both.
 */
export function CardFront({ product, isFrozen }: CardFrontProps) {
  const copy = getCopy().cardPicture;
  return (
    <Box width="100%">
      <CardPicture source={cardPictures[product]} alt={copy[product]} isDimmed={isFrozen} />
      {isFrozen && (
        <Box position="absolute" top="3" right="3" p="2" borderRadius="full" bg="base.freshWhite">
          <Icons.Snowflake accessibilityLabel={copy.frozen} />
        </Box>
      )}
    </Box>
  );
}
