/*
 * Builds the body of the confirmation sheet for a split: the bill, where the money goes, and who
 * is asked for what. It takes no props and reads the bill and the recipients from the transaction
 * store, so it must be rendered where that store is provided. summarizeSplit divides the
 * recipients into the others and the user's own share, and gives the sum to be deposited.
 */
import { Text, VStack } from '@/vq-design-system/src';
import { Line } from '../../components/controls/Line';
import { useUser } from '../../contexts/userContext';
import { getCopy } from '../../copy/copy';
import { ConfirmPaymentCard } from '../components/ConfirmPaymentCard';
import { ConfirmRequestLine } from '../components/ConfirmRequestLine';
import { centsText, dollarsText, typedCents } from '../model/composer/typedAmount';
import { type ConfirmationLine, summarizeSplit } from '../model/split/shares';
import { MerchantTransactionCard } from '../split/MerchantTransactionCard';
import { useTransactionHook } from '../transactionContext';

const Label = ({ children }: { children: string }) => (
  <Text variant="labelS" color="secondary_2">
    {children}
  </Text>
);

/**
 * A bill typed by hand is one line with its amount. Once everyday transactions are in the store,
 * their card takes the place of that line and the typed amount isn't shown.
 */
function TotalBill() {
  const { amount, everydayTransactions } = useTransactionHook().store;
  if (everydayTransactions.length === 0) {
    return <ConfirmRequestLine title={getCopy().p2pSplit.total} value={centsText(typedCents(amount))} />;
  }
  return (
    <VStack space="2">
      <Label>{getCopy().p2pSplit.total}</Label>
      <MerchantTransactionCard />
    </VStack>
  );
}

interface RequestingFromUserListProps {
  participants: ConfirmationLine[];
  mySelf: ConfirmationLine[];
}

/**
 * Only the first entry of `mySelf` is used. An empty list leaves `own` undefined, which drops both
 * the user's row and the line above it. The minus sign is added here as text, so the portion is
 * expected to be positive.
 */
const RequestingFromUserList = ({ participants, mySelf: [own] }: RequestingFromUserListProps) => (
  <VStack space="2">
    {participants.map(({ id, name, portion }) => (
      <ConfirmRequestLine key={id} title={name} value={dollarsText(portion)} />
    ))}
    {own && <Line marginY="1" />}
    {own && (
      <ConfirmRequestLine
        title={getCopy().p2pConfirmation.myPortion}
        value={`-${dollarsText(own.portion)}`}
        valueColor="base.alwaysRed"
      />
    )}
    <Line marginY="1" />
  </VStack>
);

export function SplitTransactionConfirmation() {
  const { recipients } = useTransactionHook().store;
  // The rest of the summary is spread into the list as its props, so its keys must keep matching
  // RequestingFromUserListProps. Portions go through dollarsText but the deposit is in cents and
  // goes through centsText; swapping the two would be wrong by a factor of 100.
  const { depositCents, ...lines } = summarizeSplit(recipients, useUser().fsProfileUser?.kelmpayId);
  return (
    <VStack space="4">
      <TotalBill />
      <VStack space="2">
        <Label>{getCopy().p2pConfirmation.depositTo}</Label>
        <ConfirmPaymentCard />
      </VStack>
      <VStack space="2">
        <Label>{getCopy().p2pConfirmation.splitWith}</Label>
        <RequestingFromUserList {...lines} />
        <ConfirmRequestLine title={getCopy().p2pConfirmation.depositAmount} value={centsText(depositCents)} />
      </VStack>
    </VStack>
  );
}
