import type { PropsWithChildren } from 'react';
import { Text, VStack } from '@/vq-design-system/src';
import { Line } from '@/vq-fs-app/components/controls/Line';
import { ConfirmPaymentCard } from '../components/ConfirmPaymentCard';
import { ConfirmRequestLine } from '../components/ConfirmRequestLine';
import { TransactionCharges } from '../components/TransactionCharges';
import type { SinglePayload } from '../model/composer/transactionPayload';
import { centsText, typedCents } from '../model/composer/typedAmount';
import { getReceiverInfo } from '../model/people/recipients';

function TransactionDetails({ transferType, contact, amount }: SinglePayload) {
  const { contactName, emailOrPhoneNumber } = getReceiverInfo(contact);
  return (
    <VStack space="1">
      <Text variant="labelS" color="secondary_2">
        {transferType === 'Send' ? 'Sending to' : 'Requesting from'}
      </Text>
      <ConfirmRequestLine title={contactName} value={centsText(typedCents(amount))} />
      {emailOrPhoneNumber ? (
        <Text variant="bodyS" color="secondary_2">
          {emailOrPhoneNumber}
        </Text>
      ) : null}
    </VStack>
  );
}

const TransactionRestrictions = ({ children }: PropsWithChildren) => (
  <Text variant="bodyS" color="secondary_2">
    {children}
  </Text>
);

const SendConfirmDisclaimer = () => (
  <TransactionRestrictions>
    {
      'This recipient is currently not a Kelm Pay member. By sending below, you agree that this is the intended recipient and an invitation will be sent on your behalf by Kelm Pay.\n\n'
    }
    {
      'This transaction will be pending until the recipient accepts your invitation. Money is returned if the sent money is cancelled or expired. Invitation will expire after 10 days.'
    }
  </TransactionRestrictions>
);

const RequestConfirmDisclaimer = () => (
  <TransactionRestrictions>
    {
      'This recipient is currently not a Kelm Pay member. By requesting below, you agree that this is the intended recipient and an invitation will be sent on your behalf by Kelm Pay.\n\n'
    }
    {
      'A deposit will be made to your account once the recipient accepts your request. Money is returned if the request is cancelled or expired. Requests expire after 10 days.'
    }
  </TransactionRestrictions>
);

export const SendConfirmation = (payload: SinglePayload) => (
  <VStack space="4">
    <ConfirmPaymentCard centsToPay={typedCents(payload.amount)} />
    <TransactionCharges isInvitation={payload.contact.isNewUser} />
    <Line marginY="0" />
    <TransactionDetails {...payload} />
    {payload.contact.isNewUser && <Line marginY="0" />}
    {payload.contact.isNewUser && <SendConfirmDisclaimer />}
  </VStack>
);

export const RequestConfirmation = (payload: SinglePayload) => (
  <VStack space="4">
    <TransactionDetails {...payload} />
    <Line marginY="0" />
    {payload.contact.isNewUser ? (
      <RequestConfirmDisclaimer />
    ) : (
      <TransactionRestrictions>Requests expire after 30 days</TransactionRestrictions>
    )}
  </VStack>
);
