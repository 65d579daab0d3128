import type { PropsWithChildren } from 'react';
import { Text, VStack } from '@/vq-design-system/src';

/** A page's title, with its children as the words under it. */
export const Intro = ({ title, testID, children }: PropsWithChildren<{ title: string; testID?: string }>) => (
  <VStack space="2" testID={testID}>
    <Text variant="headingL" accessibilityRole="header">
      {title}
    </Text>
    {children ? <Text color="secondary_1">{children}</Text> : null}
  </VStack>
);
