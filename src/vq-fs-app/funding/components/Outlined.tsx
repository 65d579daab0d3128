/*
 * Gives the funding screens their common outlined row and headed section. The row's style is also
 * exported as a plain object, so that a pressable can look the same.
 */
import type { ComponentProps, PropsWithChildren } from 'react';
import { Box, Text, VStack } from '@/vq-design-system/src';

export const outlinedRow = {
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: '3',
  minHeight: 64,
  px: '4',
  py: '2',
  bg: 'surface_3',
  borderWidth: 1,
  borderColor: 'secondary_5',
  borderRadius: 's',
} as const;

/**
 * Props come last, so a caller can override a default.
 */
export const Outlined = (props: ComponentProps<typeof Box>) => <Box {...outlinedRow} {...props} />;

/** "From" or "To", over the account that it names. */
export const Side = ({ heading, children }: PropsWithChildren<{ heading: string }>) => (
  <VStack space="2">
    <Text variant="headingXs" accessibilityRole="header" disableSkeleton>
      {heading}
    </Text>
    {children}
  </VStack>
);
