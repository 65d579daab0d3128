/*
 * Shows a message beside a button that calls onRetry. It only reports the press: the caller
 * reloads and decides when the notice goes away.
 */
import type { ComponentProps } from 'react';
import { useLocalization } from '@/core/locale/localizationContext';
import type { MessageId } from '@/core/locale/messageId';
import { Button, HStack, Text } from '@/vq-design-system/src';

/**
 * The remaining row props are spread after the defaults, so a caller can add spacing such as pt or
 * replace px.
 */
interface RetryNoticeProps extends ComponentProps<typeof HStack> {
  messageId: MessageId;
  onRetry: () => void;
}

/** One line in the place of a part of the page that didn't load. */
export function RetryNotice({ messageId, onRetry, ...rowProps }: RetryNoticeProps) {
  const { getLocalizedStringById } = useLocalization();
  return (
    <HStack px="4" space="3" alignItems="center" {...rowProps}>
      <Text variant="bodyS" flex={1}>
        {getLocalizedStringById(messageId)}
      </Text>
      <Button variant="secondary" size="small" onPress={onRetry}>
        {getLocalizedStringById('tryAgain')}
      </Button>
    </HStack>
  );
}
