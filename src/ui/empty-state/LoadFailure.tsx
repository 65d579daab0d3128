import { useIntl } from 'react-intl';
import type { MessageId } from '@/core/locale/messageId';
import noop from '@/core/utils/noop';
import { Box, Text } from '@/universal-components';
import ActionButton, { ActionButtonVariants } from '../buttons/ActionButton';
import Styles from '../legacy-styles/styles';

interface LoadFailureProps {
  messageId: MessageId;
  /** The notice stays until the parent has something to show. */
  onRetry?: () => unknown;
}

/** Stands in for one part of a page that could not be loaded. For a whole page there is `LoadFailedState`. */
export function LoadFailure({ messageId, onRetry }: LoadFailureProps) {
  const { formatMessage } = useIntl();
  const retry = async () => onRetry?.();
  return (
    <Box
      bg={Styles.color.cardBackground}
      borderWidth={1}
      borderColor={Styles.color.grey.four}
      rounded={16}
      p="4"
      role="alert"
    >
      <Text variant="copyOne" textAlign="center">
        {formatMessage({ id: messageId })}
      </Text>
      {onRetry && (
        <ActionButton
          fullWidth
          mt="4"
          onPress={() => retry().catch(noop)}
          variant={ActionButtonVariants.OUTLINE}
        >
          {formatMessage({ id: 'tryAgain' })}
        </ActionButton>
      )}
    </Box>
  );
}
