import type { ReactElement } from 'react';
import { Box } from '../../primitives/layout/Box';
import { HStack } from '../../primitives/layout/layout';
import { Text } from '../../primitives/text/Text';
import { HEADER_HEIGHT } from './sheetMeasures';

interface TitleBarProps {
  title?: string;
  leftSlot?: ReactElement;
  primaryRightSlot?: ReactElement;
  testID?: string;
}

export const TitleBar = ({ title, leftSlot, primaryRightSlot, testID }: TitleBarProps) => (
  <HStack alignItems="center" backgroundColor="surface_2" height={HEADER_HEIGHT} px="4" testID={testID}>
    <Box minWidth={24} alignItems="flex-start">
      {leftSlot}
    </Box>
    <Text accessibilityRole="header" variant="headingS" flex={1} px="2" textAlign="center" noOfLines={1}>
      {title}
    </Text>
    <Box minWidth={24} alignItems="flex-end">
      {primaryRightSlot}
    </Box>
  </HStack>
);
