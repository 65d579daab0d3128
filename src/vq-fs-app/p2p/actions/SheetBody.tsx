/*
 * Fills the confirmation sheet for an action on a transfer. Every action but `confirm` gets just a
 * note that names the other party. `confirm` pays money, so it shows the account, the charges and
 * the recipient with the amount.
 */
import { Text, VStack } from '@/vq-design-system/src';
import { Line } from '../../components/controls/Line';
import { getCopy, interpolate } from '../../copy/copy';
import { formatAmount } from '../../format/cents';
import { ConfirmPaymentCard } from '../components/ConfirmPaymentCard';
import { ConfirmRequestLine } from '../components/ConfirmRequestLine';
import { TransactionCharges } from '../components/TransactionCharges';
import type { RequestType, RowAction } from '../model/transfers/transferKinds';
import { getActionTexts } from '../model/transfers/transferTexts';

interface SheetBodyProps {
  action: RowAction;
  requestType: RequestType;
  name: string;
  /**
   * Either sign will do. The card gets the absolute value, because -1250 could never exceed a
   * balance of 0 or more and the warning would stay away.
   */
  cents: number;
  /**
   * Matters for `confirm` alone, where it adds the note below the recipient.
   */
  undiscoverable?: boolean;
}

export function SheetBody({ action, requestType, name, cents, undiscoverable }: SheetBodyProps) {
  const note = interpolate(getActionTexts(action, requestType).note, { name });
  if (action !== 'confirm') return <Text>{note}</Text>;
  return (
    <VStack space="4">
      <ConfirmPaymentCard centsToPay={Math.abs(cents)} />
      <TransactionCharges />
      <Line marginY="0" />
      <VStack space="1">
        <Text variant="labelS" color="secondary_2">
          {getCopy().p2pConfirmation.sendingTo}
        </Text>
        <ConfirmRequestLine title={name} value={formatAmount(cents, { writeSign: false })} />
      </VStack>
      {undiscoverable && <Line marginY="0" />}
      {undiscoverable && (
        <Text variant="bodyS" color="secondary_2">
          {note}
        </Text>
      )}
    </VStack>
  );
}
