/*
 * Shows an error message in a card that is announced as an alert. The button to try again appears
 * only when the caller passes onRetry.
 */
import { useIntl } from 'react-intl';
import type { MessageId } from '@/core/locale/messageId';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { Card, CardText } from './cardParts';

export function LoadFailure({ messageId, onRetry }: { messageId: MessageId; onRetry?: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <Card role="alert">
      <CardText textAlign="center">{formatMessage({ id: messageId })}</CardText>
      {onRetry && (
        <ActionButton fullWidth mt="4" onPress={onRetry} variant={ActionButtonVariants.OUTLINE}>
          {formatMessage({ id: 'tryAgain' })}
        </ActionButton>
      )}
    </Card>
  );
}
