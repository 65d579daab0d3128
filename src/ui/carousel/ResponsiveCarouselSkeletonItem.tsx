import { type ComponentProps, memo } from 'react';
import { Skeleton, VStack } from '@/universal-components';
import { Sizes } from './itemWidth';

export const ResponsiveCarouselSkeletonItem = memo((props: ComponentProps<typeof VStack>) => (
  <VStack
    borderWidth="1"
    space={Sizes.SPACER}
    overflow="hidden"
    rounded="md"
    borderColor="coolGray.200"
    bg="white"
    testID="carousel-skeleton"
    {...props}
  >
    <Skeleton height="32" rounded="none" />
    <Skeleton.Text height="20" p="3" />
  </VStack>
));
