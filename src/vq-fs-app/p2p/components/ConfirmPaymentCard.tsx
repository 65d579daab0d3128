/*
 * Shows the everyday account with its last four digits and available balance, and adds warnings
 * below it. One warning is for a suspended deposit account, the other for a payment above the
 * balance; both can show at once. Neither blocks the payment here.
 */
import { Box, HStack, PaymentIcons, Text, VStack } from '@/vq-design-system/src';
import { useAccount, useAccounts, useEverydayAccount } from '../../accounts/accountSelectors';
import { DepositAccountStatus } from '../../api/table/banking/accountStatus';
import { AccountType } from '../../api/table/banking/accounts';
import { getCopy, interpolate } from '../../copy/copy';
import { formatBalance } from '../../format/cents';

/** The everyday account, as every confirmation shows it. Told what is to be paid, it warns when that is too much. */
export function ConfirmPaymentCard({ centsToPay = 0 }: { centsToPay?: number }) {
  const copy = getCopy().p2pConfirmation;
  const account = useEverydayAccount();
  // Without a deposit account this is false, so no warning shows while the accounts are unknown.
  const isSuspended = useAccount(AccountType.deposit)?.status === DepositAccountStatus.Suspended;
  // In cents, like `centsToPay`. With 1000 available, paying 1000 gives no warning and paying 1001
  // does. While it is undefined, no comparison is made.
  const available = account?.balances.available.valueCents;
  // Once the accounts are known, having no everyday account reads as "0"; before that, a dash
  // avoids claiming an empty balance.
  const withoutAccount = useAccounts().accounts ? '0' : '–';
  return (
    <VStack space="2">
      <Box p="4" borderWidth={1} borderColor="secondary_4" borderRadius="s">
        <HStack alignItems="center" space="2">
          <Text variant="labelMd" flex={1}>
            {copy.account}
          </Text>
          {account?.accountNumber && <Text variant="bodyS">**** {account.accountNumber.slice(-4)}</Text>}
          <PaymentIcons.KelmPay />
        </HStack>
        <Text variant="bodyS" color="secondary_2" mt="1">
          {interpolate(copy.balance, {
            amount: available === undefined ? withoutAccount : formatBalance(available),
          })}
        </Text>
      </Box>
      {isSuspended && (
        <Text variant="bodyS" color="error">
          {getCopy().homeScreen.suspended.title}
        </Text>
      )}
      {available !== undefined && centsToPay > available && (
        <Text variant="bodyS" color="error">
          {copy.overBalance}
        </Text>
      )}
    </VStack>
  );
}
