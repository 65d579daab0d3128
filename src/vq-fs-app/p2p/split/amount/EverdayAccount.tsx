/*
 * Lists purchases from the everyday account so that one can be picked as the bill. `useActivities`
 * supplies the pages and `useListLoads` tracks the first load, further loads and their failures.
 * The pages hold other activity too, so they are filtered here, and a loaded page may add no row.
 * A tap turns the transfer into a chosen transaction and hands it to `useBillTotal`, which updates
 * the store and thereby the marked row.
 */
import { useState } from 'react';
import { Avatar, Box, Button, HStack, Icons, SheetList, Text } from '@/vq-design-system/src';
import type { Transfer } from '../../../api/table/banking/p2p';
import { FailedState } from '../../../components/content/FailedState';
import { ListPlaceholder } from '../../../components/content/placeholders';
import { PressableIcon } from '../../../components/controls/PressableIcon';
import { getCopy } from '../../../copy/copy';
import { useActivities } from '../../../everyday/useActivities';
import { formatBalance } from '../../../format/cents';
import { translateDescription } from '../../../format/counterpart';
import { ChoiceRow } from '../../components/ChoiceRow';
import { formatDay } from '../../model/formatTimestamp';
import { canBeSplit, toChosenTransaction } from '../../model/split/billTotal';
import { useTransactionHook } from '../../transactionContext';
import { useListLoads } from '../../useListLoads';
import { useBillTotal } from './useBillTotal';

interface EverydayAccountItemProps {
  transaction: Transfer;
  /**
   * Undefined while the total is typed; then no row is marked.
   */
  selectedTransactionId?: string;
  onListRowPress: (transaction: Transfer) => void;
}

const EverydayAccountItem = ({
  transaction,
  selectedTransactionId,
  onListRowPress,
}: EverydayAccountItemProps) => (
  <ChoiceRow
    isChosen={transaction.transactionId === selectedTransactionId}
    onPress={() => onListRowPress(transaction)}
  >
    <Avatar size="sm">{'VQ'}</Avatar>
    <Box flexShrink={1}>
      <Text fontWeight="500" numberOfLines={1}>
        {translateDescription(transaction.description ?? '')}
      </Text>
      <Text variant="bodyS" color="secondary_2">
        {formatBalance(transaction.amount.valueCents)} · {formatDay(transaction.createdAt)}
      </Text>
    </Box>
  </ChoiceRow>
);

function SplitTransactionNotification() {
  // Local state, so a dismissed hint comes back when the list is mounted again, for instance after
  // a switch to the typed amount and back.
  const [isShown, setIsShown] = useState(true);
  // Keeps a small gap above the first row once the hint is gone.
  if (!isShown) return <Box height="2" />;
  return (
    <HStack p="3" mb="2" space="3" alignItems="center" backgroundColor="secondary_6" borderRadius="s">
      <Icons.Info />
      <Text variant="bodyS" flex={1}>
        {getCopy().p2pSplit.purchasesHint}
      </Text>
      <PressableIcon
        variant="Close"
        accessibilityLabel={getCopy().Global.Button.Dismiss}
        onPress={() => setIsShown(false)}
      />
    </HStack>
  );
}

/** The purchases in the everyday account's activity, of which one may be the bill. */
export function EverdayAccount() {
  const [chosen] = useTransactionHook().store.everydayTransactions;
  const { pickPurchase } = useBillTotal();
  const { activities, hasNext, isLoading, loadActivities, loadMoreActivities } = useActivities();
  const { firstLoad, retry, loadMore, hasMoreFailed } = useListLoads(
    'purchases',
    loadActivities,
    loadMoreActivities,
  );

  // The order matters: a running load comes first, so that a retry shows the placeholder and not
  // the old failure. The button for earlier purchases appears only when neither applies.
  function renderEnd() {
    if (isLoading) return <ListPlaceholder rows={1} />;
    if (hasMoreFailed) return <FailedState onRetry={loadMore} />;
    // A page may contain no purchases. Then the list doesn't grow and scrolling can't load more, hence the button.
    if (hasNext)
      return (
        <Button variant="tertiary" onPress={loadMore}>
          {getCopy().p2pSplit.earlierPurchases}
        </Button>
      );
    // No footer: all pages are loaded.
    return undefined;
  }

  // These two states concern the first page alone and take the place of the whole list. Later
  // failures appear at its end and leave the loaded rows in view.
  if (firstLoad === 'failed') return <FailedState onRetry={retry} />;
  if (firstLoad === 'due') return <ListPlaceholder rows={4} />;
  // After a failed load, reaching the end no longer loads by itself, so the guest has to press
  // retry. The text for an empty list waits until there are no more pages: if the first page holds
  // nothing but transfers that can't be split, the guest sees the button for earlier purchases and
  // not a claim that there are none.
  return (
    <SheetList
      // The sheet's body already keeps clear of the footer.
      enableFooterMarginAdjustment={false}
      data={activities.filter(canBeSplit)}
      keyExtractor={({ transactionId }: Transfer) => transactionId}
      renderItem={({ item }: { item: Transfer }) => (
        <EverydayAccountItem
          transaction={item}
          selectedTransactionId={chosen?.transactionId}
          onListRowPress={(purchase) => pickPurchase(toChosenTransaction(purchase))}
        />
      )}
      ListHeaderComponent={<SplitTransactionNotification />}
      onEndReached={hasMoreFailed ? undefined : loadMore}
      ListFooterComponent={renderEnd()}
      ListEmptyComponent={
        hasNext ? undefined : (
          <Text color="secondary_1" textAlign="center" py="4.5">
            {getCopy().p2pSplit.noPurchases}
          </Text>
        )
      }
    />
  );
}
