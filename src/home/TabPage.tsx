import type { PropsWithChildren } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScrollView, VStack } from '@/vq-design-system/src/components/primitives/layout/layout';

/** The column of a tab's first page. */
export function TabPage({ children }: PropsWithChildren) {
  const insets = useSafeAreaInsets();
  return (
    <ScrollView flex={1} bg="surface_1">
      <VStack px="4" pb="5" pt={`${insets.top + 24}px`} space="4.5">
        {children}
      </VStack>
    </ScrollView>
  );
}
