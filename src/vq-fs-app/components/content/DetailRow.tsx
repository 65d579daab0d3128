/*
 * Lays out a label on the left and its value on the right.
 */
import { isValidElement, type ReactNode } from 'react';
import { HStack, Text } from '@/vq-design-system/src';

interface DetailRowProps {
  label: string;
  /** A text, or an element that draws itself. */
  value: ReactNode;
  testID?: string;
}

/**
 * Strings and numbers are not elements, so they get the row's text style and the 65% width limit;
 * an element is placed as it is and sees to both itself.
 */
export const DetailRow = ({ label, value, testID }: DetailRowProps) => (
  <HStack minHeight={52} py="3" space="4" alignItems="center" justifyContent="space-between" testID={testID}>
    <Text color="secondary_1" flexShrink={1}>
      {label}
    </Text>
    {isValidElement(value) ? (
      value
    ) : (
      <Text variant="labelMd" color="secondary" textAlign="right" maxWidth="65%">
        {value}
      </Text>
    )}
  </HStack>
);
