/*
 * Draws placeholders in the rough shape of a product, alone or within a card, to show while
 * loading.
 */
import { HStack, Skeleton, VStack } from '@/universal-components';

/**
 * Sets no width. In a row the flex share decides it: flex 3 beside flex 1 takes three quarters of
 * what the gap leaves.
 */
const Bar = Skeleton.withConfig({ height: '4', rounded: 'sm' });

export const ProductSkeleton = () => (
  <HStack space="4" alignItems="center" width="full" testID="product-skeleton">
    <Skeleton width="24" height="20" rounded="md" />
    <VStack flex={1} space="3">
      <Bar />
      <HStack space="2">
        <Bar flex={3} />
        <Bar flex={1} />
      </HStack>
    </VStack>
  </HStack>
);

/**
 * The footer's two bars share a fixed width equally, instead of spanning the card.
 */
export const ProductCardListSkeleton = ({ hasFooter = false }: { hasFooter?: boolean }) => (
  <VStack width="full" space="4" p="4">
    <HStack space="8" alignItems="center">
      <Bar flex={3} />
      <Skeleton flex={1} height="8" rounded="full" bg="token.background-skeleton-loader-cta-start" />
    </HStack>
    <ProductSkeleton />
    {hasFooter && (
      <HStack space="2" width="40">
        <Bar flex={1} />
        <Bar flex={1} />
      </HStack>
    )}
  </VStack>
);
