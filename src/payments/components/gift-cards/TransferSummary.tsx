/*
 * Shows what a gift card transfer would leave the guest with, as three amounts: the other card's
 * balance, the guest's own, and under a divider their sum in bold. It only adds and formats the
 * cents it is given, so the total is worked out on the client and nothing is moved here.
 */
import { useIntl } from 'react-intl';
import { sanitizeNumber } from '@/core/forms/fieldChecks';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { Divider, HStack, Text, VStack } from '@/universal-components';

function Line({ label, cents, isBold }: { label: string; cents: number; isBold?: boolean }) {
  const { formatCurrencyForUser } = useUIContext();
  const fontWeight = isBold ? 'bold' : 'normal';
  return (
    <HStack justifyContent="space-between" space="3">
      <Text flexShrink={1} fontWeight={fontWeight}>
        {label}
      </Text>
      <Text fontWeight={fontWeight}>{formatCurrencyForUser(cents)}</Text>
    </HStack>
  );
}

interface TransferSummaryProps {
  cardNumber: string;
  /** Cents, on the other card and on the KelmCard. */
  transferBalance: number;
  currentBalance: number;
}

/** What a transfer will do, before the guest agrees to it. */
export function TransferSummary({ cardNumber, transferBalance, currentBalance }: TransferSummaryProps) {
  const { formatMessage } = useIntl();
  // The number is sanitized before it is cut, so the four characters come from the cleaned form. A
  // number shorter than four gives all it has.
  const alias = sanitizeNumber(cardNumber).slice(-4);
  return (
    <VStack bg="white" borderRadius={12} p="4" space="3" testID="transfer-summary">
      <Line label={formatMessage({ id: 'transferFromCard' }, { alias })} cents={transferBalance} />
      <Line label={formatMessage({ id: 'myGiftCard' })} cents={currentBalance} />
      <Divider />
      <Line
        label={formatMessage({ id: 'balanceAfterTransfer' })}
        cents={transferBalance + currentBalance}
        isBold
      />
    </VStack>
  );
}
