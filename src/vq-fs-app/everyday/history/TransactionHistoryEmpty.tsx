/*
 * Fills the place of the transaction list when there is nothing to show: an illustration, two
 * texts and a button that leads to the "send" route. It holds no state and doesn't itself check
 * whether the history is empty.
 */
import { Button, Illustrations, Text, VStack } from '@/vq-design-system/src';
import { getCopy } from '../../copy/copy';
import { useFsNavigation } from '../../navigation/useFsNavigation';

export function TransactionHistoryEmpty() {
  const navigation = useFsNavigation();
  const copy = getCopy().everydayHistory;
  return (
    <VStack alignItems="center" space="3">
      <Illustrations.GiftingMedium />
      <Text variant="headingS" accessibilityRole="header">
        {copy.emptyTitle}
      </Text>
      <Text textAlign="center" color="secondary_1">
        {copy.emptyText}
      </Text>
      <Button variant="primary" size="small" onPress={() => navigation.navigate('send')}>
        {copy.sendMoney}
      </Button>
    </VStack>
  );
}
