import type { PropsWithChildren } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '@/vq-design-system/src/components/primitives/layout/Box';
import { ScrollView } from '@/vq-design-system/src/components/primitives/layout/layout';

/** The scrolling column of a tab's first page. It stays clear of the status bar. */
export function TabPage({ testID, children }: PropsWithChildren<{ testID: string }>) {
  const insets = useSafeAreaInsets();
  return (
    <Box flex={1} bg="surface_1" pt={insets.top} testID={testID}>
      <ScrollView flex={1} showsVerticalScrollIndicator={false}>
        <Box pt="1" pb="5">
          {children}
        </Box>
      </ScrollView>
    </Box>
  );
}
