import { Button, Illustrations, Text, VStack } from '@/vq-design-system/src';

interface ContactsEmptyStateProps {
  isSyncDisabled: boolean;
  onSyncPress: () => void;
}

export const ContactsEmptyState = ({ isSyncDisabled, onSyncPress }: ContactsEmptyStateProps) => (
  <VStack alignItems="center" space="2" px="4" py="4.5">
    <Illustrations.GiftingMedium height={86} width={86} />
    <Text variant="headingXs" textAlign="center" mt="2">
      KelmPay is better with your friends.
    </Text>
    <Text variant="bodyS" color="secondary_2" textAlign="center">
      Sync your contact list to send and pay faster or start searching
    </Text>
    <Button variant="primary" size="small" mt="2" isDisabled={isSyncDisabled} onPress={onSyncPress}>
      Sync contacts
    </Button>
  </VStack>
);
