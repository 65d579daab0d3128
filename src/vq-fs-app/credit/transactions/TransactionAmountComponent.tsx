/*
 * Text for a transaction's amount and for its points, so that colour and sign follow one rule
 * wherever they are shown.
 */
import type { ComponentProps } from 'react';
import { Text } from '@/vq-design-system/src';
import type { MonetaryValue } from '../../api/table/banking/accounts';
import { CreditTransactionStatus } from '../../api/table/banking/creditTransactions';
import { getLanguage } from '../../copy/copy';
import { formatBalance } from '../../format/money';

interface TransactionAmountProps extends Pick<ComponentProps<typeof Text>, 'variant'> {
  status: CreditTransactionStatus;
  transactionAmount: MonetaryValue;
}

export function TransactionAmountComponent({
  status,
  transactionAmount,
  variant = 'labelMd',
}: TransactionAmountProps) {
  const isDeclined = status === CreditTransactionStatus.declined;
  // Negative amounts use the success colour, zero and positive ones the secondary. A declined
  // status overrides both: it is greyed and struck through, as no money moved.
  const color = transactionAmount.valueCents < 0 ? 'success' : 'secondary';
  return (
    <Text variant={variant} color={isDeclined ? 'secondary_2' : color} strikeThrough={isDeclined}>
      {formatBalance(transactionAmount, getLanguage())}
    </Text>
  );
}

/**
 * Only the plus sign is added by hand: 50 gives "+50 pts", -20 gives "-20 pts" and 0 gives "0
 * pts".
 */
export const TransactionPointsComponent = ({ points }: { points: number }) => (
  <Text variant="bodyS" color="secondary_1">
    {`${points > 0 ? '+' : ''}${points} pts`}
  </Text>
);
