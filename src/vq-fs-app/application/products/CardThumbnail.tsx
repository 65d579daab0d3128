import { Box } from '@/vq-design-system/src';
import { CardFront } from '../../cards/components/CardFront';

interface CardThumbnailProps {
  product?: 'everyday' | 'credit';
  width?: number;
}

/** Beside a product's name, which says all that a screen reader needs. */
export const CardThumbnail = ({ product = 'credit', width = 64 }: CardThumbnailProps) => (
  <Box width={width} aria-hidden>
    <CardFront product={product} />
  </Box>
);
