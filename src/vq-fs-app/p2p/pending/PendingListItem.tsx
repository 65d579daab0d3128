/*
 * Renders one pending transfer as a row: who it involves, the amount, an optional memo, the time
 * left and the buttons to act on it. The request type, worked out from the item and the signed-in
 * guest, picks both the title and the set of buttons. Pressing the row opens the transfer's
 * details, while a successful action is reported to the parent, which owns the list.
 */
import { HStack, Pressable, Text, VStack } from '@/vq-design-system/src';
import { AvatarInitials } from '../../components/avatars/AvatarInitials';
import { useUser } from '../../contexts/userContext';
import { getCopy, interpolate } from '../../copy/copy';
import { formatAmount } from '../../format/cents';
import { getUserNameAndType } from '../../format/counterpart';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { ActionButtons } from '../actions/ActionButtons';
import type { TransferWithProfiles } from '../model/transfers/activityService';
import { getRequestType } from '../model/transfers/transferStatus';
import { createTitle, getExpirationMessage } from '../model/transfers/transferTexts';

interface PendingListItemProps {
  item: TransferWithProfiles;
  /**
   * Handed to ActionButtons as its success callback. The row doesn't remove itself; the list has
   * to drop the item with this id.
   */
  onAction: (transactionId: string) => void;
}

/** The avatar's width and the space beside it. */
const INDENT = 52;

export function PendingListItem({ item, onAction }: PendingListItemProps) {
  const navigation = useFsNavigation();
  // The same transfer reads differently on each side: as the receiver of a request the guest gets
  // REQUEST_SENT, as its sender REQUEST_RECEIVED.
  const requestType = getRequestType(item, useUser().fsProfileUser?.kelmpayId ?? '');
  const { userName, userNameType } = getUserNameAndType(item);
  // Shared by the row and by the space left of the buttons, so a tap beside them opens the details
  // too. That second target has no role and is out of the tab order, since it only repeats the
  // first. It stays in place when the expiry text is empty, and its growth keeps the buttons at
  // the right.
  const openDetails = () =>
    navigation.navigate('transactionDetails', { transactionId: item.transactionId, type: item.type });

  // The buttons stand beside what is pressed, not in it: a screen reader can't reach a button inside another.
  return (
    <VStack>
      <Pressable accessibilityRole="button" pb="3" onPress={openDetails}>
        <HStack space="3">
          <AvatarInitials size="sm" userName={userName} type={userNameType} aria-hidden />
          <VStack flex={1} space="1">
            <HStack justifyContent="space-between" space="3">
              <Text maxWidth="80%" flexShrink={1} minWidth={0}>
                {createTitle(requestType, userName, item.splitBillId)}
              </Text>
              <Text variant="labelMd">{formatAmount(item.amount.valueCents, { writeSign: false })}</Text>
            </HStack>
            {item.memo ? (
              <Text variant="bodyS" color="secondary_2" numberOfLines={2}>
                {interpolate(getCopy().p2pPending.quoted, { memo: item.memo })}
              </Text>
            ) : null}
          </VStack>
        </HStack>
      </Pressable>
      <HStack flexWrap="wrap" justifyContent="flex-end" columnGap="2" rowGap="2">
        <Pressable
          accessibilityRole="none"
          tabIndex={-1}
          flexGrow={1}
          pl={INDENT}
          justifyContent="center"
          onPress={openDetails}
        >
          <Text variant="bodyS" color="base.alwaysRed">
            {getExpirationMessage(item)}
          </Text>
        </Pressable>
        <ActionButtons variant={requestType} transaction={item} username={userName} onSuccess={onAction} />
      </HStack>
    </VStack>
  );
}
