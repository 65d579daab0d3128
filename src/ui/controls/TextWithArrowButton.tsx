/*
 * Draws a full-width row with a translated label on the left and an arrow on the right. The whole
 * row is one button, and the arrow is hidden from screen readers, so only the label is announced.
 */
import { useIntl } from 'react-intl';
import type { MessageId } from '@/core/locale/messageId';
import { Icon, Pressable, primitive, Text } from '@/universal-components';
import { hiddenAccessibilityPlatformProps } from '../accessibility/hiddenAccessibilityPlatformProps';

interface TextWithArrowButtonProps {
  /**
   * An id and not a text, so callers cannot pass a string that is already translated.
   */
  messageId: MessageId;
  onPress?: () => void;
  /**
   * Draws a thin line below the row, to set it off from the next one in a list.
   */
  withBorder?: boolean;
}

/** A row that leads on to something else. */
export function TextWithArrowButton({ messageId, onPress, withBorder = false }: TextWithArrowButtonProps) {
  const { formatMessage } = useIntl();
  return (
    <Pressable
      role="button"
      onPress={onPress}
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      py="$4"
      borderBottomWidth={withBorder ? 1 : 0}
      borderBottomColor={primitive.$blackOpacity10}
    >
      <Text variant="copyOne" bold flexShrink={1}>
        {formatMessage({ id: messageId })}
      </Text>
      <Icon
        variant="next"
        height="$3.5"
        width="$4"
        color="token.icon-default"
        {...hiddenAccessibilityPlatformProps}
      />
    </Pressable>
  );
}
