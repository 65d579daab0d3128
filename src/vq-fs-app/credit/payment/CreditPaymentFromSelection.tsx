import { Box, HStack, Icons, Radio, Text } from '@/vq-design-system/src';
import type { Account } from '../../api/table/banking/accounts';
import { formatBalance } from '../../format/cents';

interface FromRowProps {
  account?: Account;
  isReviewMode?: boolean;
}

export const CreditPaymentRenderFromPressable = ({ account, isReviewMode = false }: FromRowProps) => (
  <HStack alignItems="center" space="2" minHeight={isReviewMode ? 0 : 44}>
    <Text flex={1}>{account ? 'Everyday Account' : 'Select a payment method'}</Text>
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
  selectedId?: string;
  onSelect: (accountId: string) => void;
}

export function CreditPaymentFromSelection({ accounts, selectedId, onSelect }: FromSelectionProps) {
  if (accounts.length === 0) return <Text>You need an open Everyday Account to pay from here.</Text>;
  return (
    <Radio.Group accessibilityLabel="Pay from">
      {accounts.map(({ id, accountNumber = '', balances }) => (
        <Radio key={id} value={id} selectedValue={selectedId} onPress={onSelect} minHeight={64}>
          <Box>
            <Text variant="labelMd">{`Everyday Account **** ${accountNumber.slice(-4)}`}</Text>
            <Text
              variant="bodyS"
              color="secondary_1"
            >{`${formatBalance(balances.available.valueCents)} available`}</Text>
          </Box>
        </Radio>
      ))}
    </Radio.Group>
  );
}
