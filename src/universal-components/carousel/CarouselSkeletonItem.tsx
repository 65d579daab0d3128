/*
 * Draws a bordered grey card, one block over two lines of text, to hold a carousel item's place.
 */
import { Skeleton, VStack } from '../components';

export const CarouselSkeletonItem = () => (
  <VStack
    mr="$4"
    p="3"
    space="3"
    rounded={12}
    borderWidth={1}
    borderColor="token.border-color-default"
    testID="carousel-skeleton"
  >
    <Skeleton height={100} rounded="lg" />
    <Skeleton.Text lines={2} />
  </VStack>
);
