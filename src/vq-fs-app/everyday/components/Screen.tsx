/*
 * Gives a page its frame: the safe area, a box that fills the rest, and a body that scrolls.
 */
import type { ComponentProps, PropsWithChildren } from 'react';
import { useInsets } from '@/kit/device/useInsets';
import { Box, ScrollView, spaces, VStack } from '@/vq-design-system/src';
import { CustomSafeAreaView } from '../../components/screen/CustomSafeAreaView';

export const Screen = ({ bgColor = 'base.donutLight', ...props }: ComponentProps<typeof Box>) => (
  <>
    <CustomSafeAreaView />
    <Box flex={1} bgColor={bgColor} {...props} />
  </>
);

/** What scrolls between the header and the footer. */
export function ScreenBody({ children }: PropsWithChildren) {
  // Added to the padding inside the scrolling content, so the last item can be scrolled clear of
  // the system's bar.
  const { bottom } = useInsets();
  return (
    <ScrollView flex={1} tabIndex={0}>
      <VStack px="4" pt="4.5" pb={spaces['4.5'] + bottom} space="4.5">
        {children}
      </VStack>
    </ScrollView>
  );
}
