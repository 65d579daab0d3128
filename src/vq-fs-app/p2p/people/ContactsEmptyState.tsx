/*
 * Explains what syncing contacts is for and offers a button that starts it.
 */
import { Button, Illustrations, Text, VStack } from '@/vq-design-system/src';
import { getCopy } from '../../copy/copy';

interface ContactsEmptyStateProps {
  /**
   * RenderFooterComponent sets this while a sync is running, so that a second press can't start
   * another.
   */
  isSyncDisabled: boolean;
  /**
   * Only reports the press; the sync itself is run by the owner of the contacts.
   */
  onSyncPress: () => void;
}

export const ContactsEmptyState = ({ isSyncDisabled, onSyncPress }: ContactsEmptyStateProps) => (
  <VStack alignItems="center" space="2" px="4" py="4.5">
    <Illustrations.GiftingMedium height={86} width={86} />
    <Text variant="headingXs" textAlign="center" mt="2">
      {getCopy().p2pPeople.syncTitle}
    </Text>
    <Text variant="bodyS" color="secondary_2" textAlign="center">
      {getCopy().p2pPeople.syncText}
    </Text>
    <Button variant="primary" size="small" mt="2" isDisabled={isSyncDisabled} onPress={onSyncPress}>
      {getCopy().p2pPeople.sync}
    </Button>
  </VStack>
);
