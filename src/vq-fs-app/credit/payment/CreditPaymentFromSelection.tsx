/*
 * Shows the account that pays, as a single row or as a list to choose from. The row serves both
 * the amount step, where the parent makes it pressable, and the review, where it is plain text.
 * The list reports the id of the chosen account and leaves the selection to its parent.
 */
import { Box, HStack, Icons, Radio, Text } from '@/vq-design-system/src';
import type { Account } from '../../api/table/banking/accounts';
import { getCopy, interpolate } from '../../copy/copy';
import { formatBalance } from '../../format/cents';

interface FromRowProps {
  account?: Account;
  /**
   * Leaves out the available balance, the minimum height and, when there is an account, the
   * chevron.
   */
  isReviewMode?: boolean;
}

/**
 * Without an account the row asks for a payment method and keeps its chevron in either mode. An
 * account without a number shows only the asterisks.
 */
export const CreditPaymentRenderFromPressable = ({ account, isReviewMode = false }: FromRowProps) => (
  <HStack alignItems="center" space="2" minHeight={isReviewMode ? 0 : 44}>
    <Text flex={1}>
      {account ? getCopy().creditPayment.everydayAccount : getCopy().creditPayment.selectMethod}
    </Text>
    {account && (
      <Box alignItems="flex-end">
        <Text variant="labelMd">{`**** ${account.accountNumber?.slice(-4) ?? ''}`}</Text>
        {!isReviewMode && (
          <Text variant="bodyS" color="secondary_1">
            {formatBalance(account.balances.available.valueCents)}
          </Text>
        )}
      </Box>
    )}
    {!(account && isReviewMode) && <Icons.ChevronRight />}
  </HStack>
);

interface FromSelectionProps {
  accounts: Account[];
  /**
   * While this is undefined, it matches no account in the list.
   */
  selectedId?: string;
  onSelect: (accountId: string) => void;
}

export function CreditPaymentFromSelection({ accounts, selectedId, onSelect }: FromSelectionProps) {
  // An empty list would leave the sheet blank, so a text explains that an account is needed.
  if (accounts.length === 0) return <Text>{getCopy().creditPayment.needsAccount}</Text>;
  return (
    <Radio.Group accessibilityLabel={getCopy().creditPayment.payFrom}>
      {accounts.map(({ id, accountNumber = '', balances }) => (
        <Radio key={id} value={id} selectedValue={selectedId} onPress={onSelect} minHeight={64}>
          <Box>
            <Text variant="labelMd">{`${getCopy().creditPayment.everydayAccount} **** ${accountNumber.slice(-4)}`}</Text>
            <Text variant="bodyS" color="secondary_1">
              {interpolate(getCopy().creditPayment.available, {
                amount: formatBalance(balances.available.valueCents),
              })}
            </Text>
          </Box>
        </Radio>
      ))}
    </Radio.Group>
  );
}
