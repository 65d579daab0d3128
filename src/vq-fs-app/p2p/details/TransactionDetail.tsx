/*
 * Lays out one transfer from the signed-in user's point of view: who and how much, what can be
 * done, the dates, and links to help. The status helpers compare the transfer with the user, and
 * their results steer the parts below. A complete transfer offers thanks, a pending one offers the
 * actions, and other states show neither. The component doesn't load anything, so after an action
 * the transfer has to come in again through the prop.
 */
import { use } from 'react';
import { Text, VStack } from '@/vq-design-system/src';
import { AvatarInitials } from '../../components/avatars/AvatarInitials';
import { Line } from '../../components/controls/Line';
import { TextLink } from '../../components/controls/TextLink';
import { NavigationContext } from '../../contexts/navigationContext';
import { useUser } from '../../contexts/userContext';
import { getCopy, interpolate } from '../../copy/copy';
import { getUserNameAndType } from '../../format/counterpart';
import { ActionButtons } from '../actions/ActionButtons';
import { centsText } from '../model/composer/typedAmount';
import type { TransferWithProfiles } from '../model/transfers/activityService';
import type { TransactionStatus } from '../model/transfers/transferKinds';
import { getDisplayedStatus, getRequestType, getTitleStatus } from '../model/transfers/transferStatus';
import { createHeadline } from '../model/transfers/transferTexts';
import { ThankYouButton } from './ThankYouButton';
import { TransactionBody } from './TransactionBody';

/**
 * The title status already says who gave and who received, so the amount is shown without its
 * sign: -9000 cents appears as $90.00. A missing or empty memo leaves out the quoted line
 * altogether.
 */
function TransactionHeader({
  transfer,
  title,
}: {
  transfer: TransferWithProfiles;
  title: TransactionStatus;
}) {
  const { userName, userNameType } = getUserNameAndType(transfer);
  return (
    <VStack alignItems="center" space="3">
      <AvatarInitials size="xl" userName={userName} type={userNameType} />
      <Text variant="headingL" textAlign="center" maxWidth="100%" accessibilityRole="header">
        {createHeadline(title, userName, centsText(Math.abs(transfer.amount.valueCents)))}
      </Text>
      {transfer.memo ? (
        <Text color="secondary_1" textAlign="center" maxWidth="100%">
          {interpolate(getCopy().p2pTransfers.quoted, { memo: transfer.memo })}
        </Text>
      ) : null}
    </VStack>
  );
}

/**
 * Both links lead to the same chat and differ only in their text. The name can be long, so its
 * link is held to the full width of the column.
 */
const TransactionFooter = ({ name }: { name: string }) => (
  <VStack space="3" alignItems="flex-start">
    <Text variant="headingS" accessibilityRole="header">
      {getCopy().p2pTransfers.needHelp}
    </Text>
    <TextLink to="Chatbot">{getCopy().p2pTransfers.reportProblem}</TextLink>
    <TextLink to="Chatbot" maxWidth="100%">
      {interpolate(getCopy().p2pTransfers.reportPerson, { name })}
    </TextLink>
  </VStack>
);

/**
 * `transfer` must come with its profiles, because the name and the avatar are worked out from
 * them.
 */
export function TransactionDetail({ transfer }: { transfer: TransferWithProfiles }) {
  const user = useUser();
  const { setShouldRefreshPreviousScreen } = use(NavigationContext);
  // Two values with different uses: `requestStatus` picks which parts are shown and the wording of
  // the dates, while `requestStatusType` tells the thanks button which side the user is on.
  const { requestStatusType, requestStatus } = getDisplayedStatus(transfer, { user });
  const title = getTitleStatus(transfer, { user });
  // Compares the transfer with the user's own id, which is undefined while there is no profile.
  // The result picks the action buttons and the notice text, so both follow the same view of the
  // request.
  const requestType = getRequestType(transfer, user.fsProfileUser?.kelmpayId);
  // The other party's name, worked out once so that the buttons, the notice and the help links
  // agree.
  const name = getUserNameAndType(transfer).userName;
  return (
    <VStack space="4.5">
      <TransactionHeader transfer={transfer} title={title} />
      {requestStatus === 'complete' && (
        <ThankYouButton transfer={transfer} name={name} status={requestStatusType} />
      )}
      {requestStatus === 'pending' && (
        <ActionButtons
          buttonType="container"
          variant={requestType}
          transaction={transfer}
          username={name}
          onSuccess={() => setShouldRefreshPreviousScreen(true)}
        />
      )}
      <Line marginY="0" />
      <TransactionBody
        type={requestStatus}
        requestType={requestType}
        sender={name}
        createdAt={transfer.createdAt}
        updatedTimeStamp={transfer.updatedAt}
        expiredDateTimeStamp={transfer.expiresAt}
      />
      <Line marginY="0" />
      <TransactionFooter name={name} />
    </VStack>
  );
}
