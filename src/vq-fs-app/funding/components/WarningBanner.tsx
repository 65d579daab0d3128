/*
 * Shows a short message in a tinted box, as an error or a warning. Without a type it is a warning;
 * the alert role is set for errors alone.
 */
import { HStack, Icons, Text } from '@/vq-design-system/src';

export function WarningBanner({ type, children }: { type?: 'error' | 'warning'; children: string }) {
  const isError = type === 'error';
  return (
    <HStack
      p="3"
      space="2"
      borderRadius="s"
      bg={isError ? 'error_1' : 'warning_1'}
      role={isError ? 'alert' : undefined}
    >
      {isError ? <Icons.Remove color="error" /> : <Icons.Info />}
      <Text variant="bodyS" flex={1} alignSelf="center">
        {children}
      </Text>
    </HStack>
  );
}
