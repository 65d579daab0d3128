import { Box } from '@/vq-design-system/src';
import { CardFront } from './CardFront';

/** The upper half of a phone that holds the card. */
export const CardOnPhone = ({ product }: { product: 'everyday' | 'credit' }) => (
  <Box alignSelf="center" alignItems="center" borderBottomWidth={1} borderColor="secondary_5" px="5">
    <Box
      width={220}
      alignItems="center"
      px="3"
      pt="3"
      pb="4.5"
      rowGap="4.5"
      bg="surface_1"
      borderWidth={5}
      borderBottomWidth={0}
      borderTopRadius={36}
      borderColor="secondary"
    >
      <Box width={64} height={16} borderRadius="full" bg="secondary" />
      <CardFront product={product} />
    </Box>
  </Box>
);
