import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { PropsWithChildren } from 'react';
import { VStack } from '@/vq-design-system/src';

/** Each step scrolls by itself. */
export const StepBody = ({ children }: PropsWithChildren) => (
  <BottomSheetScrollView bounces={false}>
    <VStack space="4">{children}</VStack>
  </BottomSheetScrollView>
);
