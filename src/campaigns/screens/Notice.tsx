import { useIntl } from 'react-intl';
import type { MessageId } from '@/core/locale/messageId';
import { Center, VStack } from '@/universal-components';
import { GameplayWhiteButton } from '../gameplay-kit/buttons';
import { Body } from '../gameplay-kit/parts';
import { StyledLoadingAnimation } from './topBar';

export const Waiting = ({ testID }: { testID?: string }) => (
  <Center flexGrow={1} testID={testID}>
    <StyledLoadingAnimation />
  </Center>
);

/** Says on the campaign's red what has gone wrong. */
export function Notice({ messageId, onRetry }: { messageId: MessageId; onRetry?: () => void }) {
  const { formatMessage } = useIntl();
  // Without `onRetry` there is no button. The handler is called with no arguments, so the press
  // event doesn't reach it.
  return (
    <VStack flexGrow={1} p="8" space="6" alignItems="center" justifyContent="center">
      <Body role="alert">{formatMessage({ id: messageId })}</Body>
      {onRetry && (
        <GameplayWhiteButton onPress={() => onRetry()}>{formatMessage({ id: 'retry' })}</GameplayWhiteButton>
      )}
    </VStack>
  );
}
