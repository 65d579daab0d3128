/*
 * Lists the dates of a transfer, below a notice when its state calls for one. The creation date is
 * taken out of the props and its row is left out when missing; the remaining facts go unchanged to
 * createWarning, which decides whether there is a notice.
 */
import { HStack, Icons, Text, useIsSkeletonLoading, VStack } from '@/vq-design-system/src';
import { getCopy } from '../../copy/copy';
import { ConfirmRequestLine } from '../components/ConfirmRequestLine';
import { formatTimestamp } from '../model/formatTimestamp';
import { createWarning, type WarningFacts } from '../model/transfers/transferTexts';

function WarningMessage(facts: WarningFacts) {
  // Must stay above the early return, since hooks have to run in the same order on each render.
  const isLoading = useIsSkeletonLoading();
  const message = createWarning(facts);
  if (!message) return null;
  // Only a pending transfer gets the warning tint. Any other state that has a message gets the
  // error tint, so a new state would too.
  const tint = facts.type === 'pending' ? 'warning_1' : 'error_1';
  return (
    <HStack
      p="3"
      space="2"
      alignItems="center"
      borderRadius="s"
      backgroundColor={isLoading ? 'transparent' : tint}
    >
      <Icons.Info />
      <Text
        variant="bodyS"
        flexShrink={1}
        loadingText="This Request is expired on Mon dd, yyyy, hh:mm:ss AM TMZ"
      >
        {message}
      </Text>
    </HStack>
  );
}

/** When a transfer began and was paid, or how it ended. */
export const TransactionBody = ({ createdAt, ...facts }: WarningFacts & { createdAt?: string }) => (
  <VStack space="3">
    <WarningMessage {...facts} />
    {createdAt ? (
      <ConfirmRequestLine
        variant="small"
        title={getCopy().p2pTransfers.createdAt}
        value={formatTimestamp(createdAt)}
      />
    ) : null}
    {facts.type === 'complete' && (
      <ConfirmRequestLine
        variant="small"
        title={getCopy().p2pTransfers.completedAt}
        value={formatTimestamp(facts.updatedTimeStamp)}
      />
    )}
  </VStack>
);
