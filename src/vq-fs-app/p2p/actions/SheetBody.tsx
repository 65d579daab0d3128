import { Text, VStack } from '@/vq-design-system/src';
import { Line } from '@/vq-fs-app/components/controls/Line';
import { formatAmount } from '@/vq-fs-app/format/cents';
import { ConfirmPaymentCard } from '../components/ConfirmPaymentCard';
import { ConfirmRequestLine } from '../components/ConfirmRequestLine';
import { TransactionCharges } from '../components/TransactionCharges';
import type { RowAction } from '../model/transfers/transferKinds';

interface SheetBodyProps {
  action: RowAction;
  name: string;
  cents: number;
  undiscoverable?: boolean;
}

const QUESTIONS = {
  accept: (name: string) =>
    `By accepting this request, ${name} will see your username and be able to interact with you.`,
  cancel: (name: string) => `We’ll let ${name} know you cancelled the money request.`,
  decline: (name: string) => `We’ll let ${name} know you declined the money request.`,
  ignore: (name: string) =>
    `We won’t let ${name} know you’re ignoring their sent cash. Don’t worry, you will remain anonymous and will not be visible to this recipient.`,
};

export function SheetBody({ action, name, cents, undiscoverable }: SheetBodyProps) {
  if (action !== 'confirm') return <Text>{QUESTIONS[action](name)}</Text>;
  return (
    <VStack space="4">
      <ConfirmPaymentCard centsToPay={Math.abs(cents)} />
      <TransactionCharges />
      <Line marginY="0" />
      <VStack space="1">
        <Text variant="labelS" color="secondary_2">
          Sending to
        </Text>
        <ConfirmRequestLine title={name} value={formatAmount(cents, { writeSign: false })} />
      </VStack>
      {undiscoverable && <Line marginY="0" />}
      {undiscoverable && (
        <Text variant="bodyS" color="secondary_2">
          By responding to this request, {name} will see your username and be able to interact with you.
        </Text>
      )}
    </VStack>
  );
}
