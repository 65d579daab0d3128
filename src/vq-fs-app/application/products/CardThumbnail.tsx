import { Box } from '@/vq-design-system/src';
import { CardFront } from '../../cards/components/CardFront';

/** Beside a product's name, which says all that a screen reader needs. */
export const CardThumbnail = ({ width = 64 }: { width?: number }) => (
  <Box width={width} aria-hidden>
    <CardFront product="credit" />
  </Box>
);
