import type { PropsWithChildren } from 'react';
import { Pressable, Text } from '@/vq-design-system/src';

/** A link on a line of its own, large enough for a finger. */
export const LinkRow = ({ onPress, children }: PropsWithChildren<{ onPress: () => void }>) => (
  <Pressable
    accessibilityRole="link"
    onPress={onPress}
    minHeight={44}
    justifyContent="center"
    alignSelf="flex-start"
  >
    <Text variant="linkMd" underline>
      {children}
    </Text>
  </Pressable>
);
