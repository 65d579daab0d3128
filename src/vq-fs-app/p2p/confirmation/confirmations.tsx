/*
 * Provides the sheet bodies for a transfer with one other person, one for sending and one for
 * requesting. Both take the whole payload as props and share TransactionDetails for the person and
 * the amount. They differ in what surrounds it: sending also shows the payment card and the
 * charges, and the closing note depends on whether the contact is a new user.
 */
import type { PropsWithChildren } from 'react';
import { Text, VStack } from '@/vq-design-system/src';
import { Line } from '../../components/controls/Line';
import { getCopy } from '../../copy/copy';
import { ConfirmPaymentCard } from '../components/ConfirmPaymentCard';
import { ConfirmRequestLine } from '../components/ConfirmRequestLine';
import { TransactionCharges } from '../components/TransactionCharges';
import type { SinglePayload } from '../model/composer/transactionPayload';
import { centsText, typedCents } from '../model/composer/typedAmount';
import { getReceiverInfo } from '../model/people/recipients';

/**
 * `transferType` changes only the label, so one component serves both directions. The second line
 * is left out when the contact has no email or phone number, which an empty string counts as too.
 */
function TransactionDetails({ transferType, contact, amount }: SinglePayload) {
  const { contactName, emailOrPhoneNumber } = getReceiverInfo(contact);
  return (
    <VStack space="1">
      <Text variant="labelS" color="secondary_2">
        {transferType === 'Send'
          ? getCopy().p2pConfirmation.sendingTo
          : getCopy().p2pConfirmation.requestingFrom}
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
  <TransactionRestrictions>{getCopy().p2pConfirmation.sendDisclaimer}</TransactionRestrictions>
);

const RequestConfirmDisclaimer = () => (
  <TransactionRestrictions>{getCopy().p2pConfirmation.requestDisclaimer}</TransactionRestrictions>
);

/**
 * The card gets the amount in cents, converted from the payload's text: it needs a number where
 * TransactionDetails shows formatted text. A contact who already is a user gets neither the
 * disclaimer nor the line that sets it off.
 */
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

/**
 * Unlike sending, this always ends with a note: the disclaimer for a new user, otherwise the text
 * about requests expiring. The line above it can therefore be unconditional.
 */
export const RequestConfirmation = (payload: SinglePayload) => (
  <VStack space="4">
    <TransactionDetails {...payload} />
    <Line marginY="0" />
    {payload.contact.isNewUser ? (
      <RequestConfirmDisclaimer />
    ) : (
      <TransactionRestrictions>{getCopy().p2pConfirmation.requestsExpire}</TransactionRestrictions>
    )}
  </VStack>
);
