/*
 * Holds the close icon and the button pair that the joining sheet and the joining page share.
 * Callers pass message ids and handlers, and the texts are looked up here.
 */
import { useIntl } from 'react-intl';
import type { MessageId } from '@/core/locale/messageId';
import { BaseHeaderButton } from '@/ui/header/BaseHeaderButton';
import { Button, HStack, Icons } from '@/vq-design-system/src';

/**
 * The label gives screen readers a name for a button that shows only a picture.
 */
export const CloseIcon = (props: { onPress: () => void; testID?: string }) => (
  <BaseHeaderButton accessibilityLabel={useIntl().formatMessage({ id: 'close' })} {...props}>
    <Icons.Close />
  </BaseHeaderButton>
);

/**
 * The label is a message id, not the text to show.
 */
interface Action {
  label: MessageId;
  testID: string;
  onPress: () => void;
}

/** Two buttons of equal width. */
export function ActionPair(actions: { tertiary: Action; primary: Action }) {
  const { formatMessage } = useIntl();
  // The variant name also picks the action, so tertiary comes first in the row.
  return (
    <HStack space="3" width="full">
      {(['tertiary', 'primary'] as const).map((variant) => (
        <Button
          key={variant}
          flex={1}
          px="2"
          variant={variant}
          testID={actions[variant].testID}
          onPress={actions[variant].onPress}
        >
          {formatMessage({ id: actions[variant].label })}
        </Button>
      ))}
    </HStack>
  );
}
