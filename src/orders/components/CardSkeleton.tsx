/*
 * Draws a card with four grey bars, three for lines of text and a rounded one for a button, in
 * place of an order that is still loading.
 */
import Styles from '@/ui/legacy-styles/styles';
import { Skeleton, VStack } from '@/universal-components';
import { Card } from './cardParts';

const bar = { bg: Styles.color.grey.four, rounded: 'md' } as const;

export const CardSkeleton = () => (
  <Card testID="order-skeleton">
    <VStack space="3">
      <Skeleton {...bar} height="20px" width="50%" />
      <Skeleton {...bar} height="14px" width="80%" />
      <Skeleton {...bar} height="14px" width="65%" />
      <Skeleton {...bar} height="44px" mt="2" rounded="full" width="full" />
    </VStack>
  </Card>
);
