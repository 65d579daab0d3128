/*
 * Tells the guest that some part of the loyalty data couldn't be loaded and offers another try.
 */
import { useIntl } from 'react-intl';
import noop from '@/core/utils/noop';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { Text, VStack } from '@/universal-components';

interface LoadFailureProps {
  messageId: 'pointsUnavailable' | 'rewardTiersUnavailable' | 'offersUnavailable';
  /** The notice stays until the parent has data to show. */
  retry: () => Promise<unknown>;
}

/**
 * A rejected `retry` is swallowed, since the notice that stays on screen already tells of the
 * failure. `retry` must return a promise, because `catch` is called on its result.
 */
export function LoadFailure({ messageId, retry }: LoadFailureProps) {
  const { formatMessage } = useIntl();
  return (
    <VStack space="3" alignItems="center" mb="10px" p="3" bg="white" rounded={12}>
      <Text textAlign="center">{formatMessage({ id: messageId })}</Text>
      <ActionButton variant={ActionButtonVariants.OUTLINE} onPress={() => retry().catch(noop)}>
        {formatMessage({ id: 'tryAgain' })}
      </ActionButton>
    </VStack>
  );
}
