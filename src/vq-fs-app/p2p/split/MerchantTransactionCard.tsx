/*
 * Shows the purchase that the bill was taken from, with its icon, name, day and amount, and
 * renders nothing when the total was typed.
 */
import { Avatar, Box, HStack, Image, Text } from '@/vq-design-system/src';
import { centsText } from '../model/composer/typedAmount';
import { formatDay } from '../model/formatTimestamp';
import { useTransactionHook } from '../transactionContext';

/** The purchase that was picked as the bill, if one was. */
export function MerchantTransactionCard() {
  // The store keeps a list, but a pick replaces it with a single purchase, so the first entry is
  // enough. A purchase without an icon gets a plain grey avatar.
  const [purchase] = useTransactionHook().store.everydayTransactions;
  if (!purchase) return null;
  return (
    <HStack p="3" space="3" alignItems="center" borderWidth={1} borderColor="secondary_4" borderRadius="s">
      {purchase.icon ? (
        <Image source={{ uri: purchase.icon }} alt="" width={40} height={40} />
      ) : (
        <Avatar size="sm" backgroundColor="grey" />
      )}
      <Box flex={1}>
        <Text variant="labelMd" numberOfLines={2}>
          {purchase.name}
        </Text>
        <Text variant="bodyS" color="secondary_2">
          {formatDay(purchase.date)}
        </Text>
      </Box>
      <Text variant="labelMd">{centsText(purchase.amount)}</Text>
    </HStack>
  );
}
