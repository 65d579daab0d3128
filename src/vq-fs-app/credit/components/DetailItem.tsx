/*
 * Lays out a label and its value as one row, at opposite ends.
 */
import { HStack, Text } from '@/vq-design-system/src';

/**
 * The value's maximum width of 60% leaves a long label room to wrap.
 */
export const DetailItem = ({ description, value }: { description: string; value: string }) => (
  <HStack justifyContent="space-between" space="4">
    <Text color="secondary_1" flexShrink={1}>
      {description}
    </Text>
    <Text variant="labelMd" textAlign="right" maxWidth="60%">
      {value}
    </Text>
  </HStack>
);
