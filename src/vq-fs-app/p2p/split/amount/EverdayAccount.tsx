import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { Avatar, Box, HStack, Icons, SheetList, Text } from '@/vq-design-system/src';
import { useEverydayAccount } from '@/vq-fs-app/accounts/accountSelectors';
import { accepted } from '@/vq-fs-app/api/answers';
import { getActivities } from '@/vq-fs-app/api/p2p';
import type { Transfer } from '@/vq-fs-app/api/table/p2p';
import { FailedState } from '@/vq-fs-app/components/content/FailedState';
import { ListPlaceholder } from '@/vq-fs-app/components/content/placeholders';
import { PressableIcon } from '@/vq-fs-app/components/controls/PressableIcon';
import { formatBalance } from '@/vq-fs-app/format/cents';
import { ChoiceRow } from '../../components/ChoiceRow';
import { formatDay } from '../../model/formatTimestamp';
import { canBeSplit, toChosenTransaction } from '../../model/split/billTotal';
import { useTransactionHook } from '../../transactionContext';
import { useBillTotal } from './useBillTotal';

interface EverydayAccountItemProps {
  transaction: Transfer;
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
    <Avatar size="sm">VQ</Avatar>
    <Box flexShrink={1}>
      <Text fontWeight="500" numberOfLines={1}>
        {transaction.description}
      </Text>
      <Text variant="bodyS" color="secondary_2">
        {formatBalance(transaction.amount.valueCents)} · {formatDay(transaction.createdAt)}
      </Text>
    </Box>
  </ChoiceRow>
);

function SplitTransactionNotification() {
  const [isShown, setIsShown] = useState(true);
  if (!isShown) return <Box height="2" />;
  return (
    <HStack p="3" mb="2" space="3" alignItems="center" backgroundColor="secondary_6" borderRadius="s">
      <Icons.Info />
      <Text variant="bodyS" flex={1}>
        Select one of your accounts to split by a recent transaction
      </Text>
      <PressableIcon variant="Close" accessibilityLabel="Dismiss" onPress={() => setIsShown(false)} />
    </HStack>
  );
}

/** The purchases on the first page of the everyday account's activity, of which one may be the bill. */
export function EverdayAccount() {
  const account = useEverydayAccount();
  const [chosen] = useTransactionHook().store.everydayTransactions;
  const { pickPurchase } = useBillTotal();
  const { data, isError, isFetching, refetch } = useQuery({
    queryKey: ['RecentPurchases', account?.id],
    queryFn: () =>
      account
        ? accepted(getActivities(account.id, { finalBalance: account.balances.available.valueCents }))
        : [],
    gcTime: 0,
  });

  if (!data) return isError && !isFetching ? <FailedState onRetry={refetch} /> : <ListPlaceholder rows={4} />;
  return (
    <SheetList
      // The sheet's body already keeps clear of the footer.
      enableFooterMarginAdjustment={false}
      data={data.filter(canBeSplit)}
      keyExtractor={({ transactionId }: Transfer) => transactionId}
      renderItem={({ item }: { item: Transfer }) => (
        <EverydayAccountItem
          transaction={item}
          selectedTransactionId={chosen?.transactionId}
          onListRowPress={(purchase) => pickPurchase(toChosenTransaction(purchase))}
        />
      )}
      ListHeaderComponent={<SplitTransactionNotification />}
      ListEmptyComponent={
        <Text color="secondary_1" textAlign="center" py="4.5">
          You have no recent purchases. Enter a custom amount instead.
        </Text>
      }
    />
  );
}
