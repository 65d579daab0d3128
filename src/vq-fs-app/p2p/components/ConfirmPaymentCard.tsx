import { Box, HStack, PaymentIcons, Text, VStack } from '@/vq-design-system/src';
import { useEverydayAccount } from '@/vq-fs-app/accounts/accountSelectors';
import { formatBalance } from '@/vq-fs-app/format/cents';

/** The everyday account, as every confirmation shows it. Told what is to be paid, it warns when that is too much. */
export function ConfirmPaymentCard({ centsToPay = 0 }: { centsToPay?: number }) {
  const account = useEverydayAccount();
  const available = account?.balances.available.valueCents;
  return (
    <VStack space="2">
      <Box p="4" borderWidth={1} borderColor="secondary_4" borderRadius="s">
        <HStack alignItems="center" space="2">
          <Text variant="labelMd" flex={1}>
            Kelms Everyday Account
          </Text>
          {account?.accountNumber && <Text variant="bodyS">**** {account.accountNumber.slice(-4)}</Text>}
          <PaymentIcons.KelmPay />
        </HStack>
        <Text variant="bodyS" color="secondary_2" mt="1">
          Balance: {available === undefined ? '0' : formatBalance(available)}
        </Text>
      </Box>
      {available !== undefined && centsToPay > available && (
        <Text variant="bodyS" color="error">
          This is more than your balance. Add funds first.
        </Text>
      )}
    </VStack>
  );
}
