/*
 * Provides a bordered box and a row with an icon, a title, a text and an optional element at the
 * right.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { Box, HStack, Icons, Text, VStack } from '@/vq-design-system/src';
import type { IconKey } from '@/vq-design-system/src/components/icons/icons';

export const InfoBox = ({ children }: PropsWithChildren) => (
  <VStack p="4" space="3" borderWidth={1} borderColor="secondary_5" borderRadius="md" bg="surface_3">
    {children}
  </VStack>
);

interface InfoRowProps {
  icon: IconKey;
  title: string;
  text: string;
  /**
   * Limits the text but not the title.
   */
  numberOfLines?: number;
  right?: ReactNode;
}

/**
 * The middle part takes the width that the icon and `right` leave, so a long text wraps beside
 * them. An empty text passes the title on as `loadingText`.
 */
export function InfoRow({ icon, title, text, numberOfLines, right }: InfoRowProps) {
  const Icon = Icons[icon];
  return (
    <HStack space="3" alignItems="center">
      <Icon alignSelf="flex-start" />
      <Box flex={1} alignItems="flex-start">
        <Text variant="labelMd">{title}</Text>
        <Text variant="bodyS" color="secondary_1" numberOfLines={numberOfLines} loadingText={text || title}>
          {text}
        </Text>
      </Box>
      {right}
    </HStack>
  );
}
