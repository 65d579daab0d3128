/*
 * Shows the cart lines that a newly chosen store can't supply, and lets the guest remove them or
 * cancel. A pending change arrives through the store context, and the dialog on the focused screen
 * moves it into its own state. Confirming hands that same change back to the context, while
 * cancelling merely forgets it.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import type { CartEntry } from '@/cart/model/cartEntry';
import { announceToast } from '@/core/events/toastChannel';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { type StoreContextValue, useStoreContext } from '@/restaurants/storeContext';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { Modal } from '@/ui/modal/Modal';
import Picture from '@/ui/picture/Picture';
import { Box, Header, HStack, Text, VStack } from '@/universal-components';

interface RemoveUnavailableItemsModalProps {
  unavailableCartEntries: readonly CartEntry[];
  onConfirm: () => void;
  onDismiss: () => void;
}

export function RemoveUnavailableItemsModal({
  unavailableCartEntries,
  onConfirm,
  onDismiss,
}: RemoveUnavailableItemsModalProps) {
  const { formatMessage } = useIntl();
  // Used for the dialog and for its analytics event, so that both carry the same wording.
  const message = formatMessage({ id: 'someItemsAreUnavailableInSelectedStore' });
  return (
    <Modal
      allowsDismiss={false}
      onDismiss={onDismiss}
      mParticleEventData={{
        modalAppearanceEventMessage: 'Items in order unavailable at selected store',
        modalMessage: message,
      }}
      footer={
        <VStack space="2" width="full" p="4">
          <ActionButton fullWidth onPress={onConfirm}>
            {formatMessage({ id: 'removeItems' })}
          </ActionButton>
          <ActionButton fullWidth variant={ActionButtonVariants.OUTLINE} onPress={onDismiss}>
            {formatMessage({ id: 'cancel' })}
          </ActionButton>
        </VStack>
      }
    >
      <Box px="4">
        <Header variant="headerTwo" textAlign="center" testID="modal-heading">
          {formatMessage({ id: 'itemsUnavailable' })}
        </Header>
        <Text textAlign="center" mb="4" testID="modal-message">
          {message}
        </Text>
        {unavailableCartEntries.map(({ cartId, image, name }, index) => (
          <HStack
            key={cartId}
            space="4"
            py="2"
            minHeight="16"
            alignItems="center"
            borderTopWidth={index > 0 ? 1 : 0}
            borderColor="token.border-color-default"
            testID="unavailable-item"
          >
            {image && <Picture image={image} width="16" height="16" objectFitContain />}
            <Text flex={1} bold>
              {name}
            </Text>
          </HStack>
        ))}
      </Box>
    </Modal>
  );
}

/** Asks before a change of store takes lines out of the cart. Each screen that can change the store mounts one. */
export function ItemsUnavailableDialog() {
  const { onConfirmStoreChangeParams, clearOnConfirmStoreChangeParams, onConfirmStoreChange } =
    useStoreContext();
  const isFocused = useIsFocused();
  // The change this dialog has taken over, or null when there is nothing to ask. It is a copy of
  // its own because the context is told to clear its value as soon as the change is taken.
  const [change, setChange] = useState<StoreContextValue['onConfirmStoreChangeParams']>(null);

  useEffect(() => {
    // Several screens can be mounted at once, and without the focus check a covered one could take
    // the change and ask out of sight. `isFocused` is a dependency, so a change that is still
    // pending is taken up when the screen gets the focus.
    if (!onConfirmStoreChangeParams || !isFocused) return;
    // Once the context's value is null, the next run of this effect stops at the check above and
    // leaves `change` as it is.
    clearOnConfirmStoreChangeParams();
    setChange(onConfirmStoreChangeParams);
  }, [onConfirmStoreChangeParams, clearOnConfirmStoreChangeParams, isFocused]);

  if (!change) return null;
  const confirm = () => {
    // Closing first takes the buttons away while the promise is pending. `change` can still be
    // read below, since this closure keeps the value of its own render.
    setChange(null);
    // By the time of a rejection the dialog has gone, so the guest learns of it from a toast. The
    // question isn't asked again.
    onConfirmStoreChange(change).catch((error: unknown) => {
      defaultLogger.error({ error, message: 'What follows a change of store has failed' });
      announceToast({ variant: 'error', messageId: 'errorProcessingRequest' });
    });
  };
  return (
    <RemoveUnavailableItemsModal
      unavailableCartEntries={change.unavailableCartEntries}
      onConfirm={confirm}
      onDismiss={() => setChange(null)}
    />
  );
}
