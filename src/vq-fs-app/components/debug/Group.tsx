/*
 * Stacks a titled group of children in a card, with the title exposed as a header.
 */
import type { PropsWithChildren } from 'react';
import { Card, Text } from '@/vq-design-system/src';

export const Group = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <Card p="4" rowGap="3">
    <Text variant="headingS" accessibilityRole="header">
      {title}
    </Text>
    {children}
  </Card>
);
