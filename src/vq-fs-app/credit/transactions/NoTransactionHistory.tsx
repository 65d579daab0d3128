/*
 * Panel shown in place of transactions when there are none: a heading, an illustration and two
 * lines of text.
 */
import { Illustrations, Text, VStack } from '@/vq-design-system/src';

interface NoTransactionHistoryProps {
  /**
   * All the words come from the caller, so one panel can serve different empty lists. It grows to
   * fill the height its parent leaves.
   */
  copy: { title: string; noTransactionFound: string; noTransactionFoundDetails: string };
}

export const NoTransactionHistory = ({ copy }: NoTransactionHistoryProps) => (
  <VStack
    flexGrow={1}
    alignItems="center"
    space="2"
    p="4"
    pb="6"
    backgroundColor="base.freshWhite"
    borderTopRadius="md"
  >
    <Text variant="headingS" accessibilityRole="header" textAlign="center">
      {copy.title}
    </Text>
    <Illustrations.GiftCardSmall my="4" />
    <Text variant="headingXs" textAlign="center">
      {copy.noTransactionFound}
    </Text>
    <Text variant="bodyS" color="secondary_1" textAlign="center">
      {copy.noTransactionFoundDetails}
    </Text>
  </VStack>
);
