/*
 * Frames a short text with an icon beside it.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { HStack, Icons, Text } from '@/vq-design-system/src';

/**
 * The info icon replaces a null or undefined icon; passing false would draw none.
 */
export const NoteBox = ({ icon, children }: PropsWithChildren<{ icon?: ReactNode }>) => (
  <HStack space="3" alignItems="center" p="3" borderRadius="s" backgroundColor="surface_5">
    {icon ?? <Icons.Info />}
    <Text variant="bodyS" flex={1}>
      {children}
    </Text>
  </HStack>
);
