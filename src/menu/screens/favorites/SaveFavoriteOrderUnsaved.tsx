/*
 * Asks what to do with unsaved changes to a favourite: save them, discard them or go on editing.
 * It keeps no state and is shown for as long as it is mounted, so the parent closes it by no
 * longer rendering it.
 */
import { useIntl } from 'react-intl';
import noop from '@/core/utils/noop';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import Dialog from '@/ui/dialogs/Dialog';
import { VStack } from '@/universal-components';

interface SaveFavoriteOrderUnsavedProps {
  /**
   * In the editor this leaves the screen only after the update has succeeded.
   */
  onSave: () => void;
  /**
   * In the editor this resumes the navigation that was stopped.
   */
  onDiscard: () => void;
  /**
   * In the editor this drops the stopped navigation and keeps the changes.
   */
  onDismiss: () => void;
}

/** Only its three buttons close it. */
export function SaveFavoriteOrderUnsaved({ onSave, onDiscard, onDismiss }: SaveFavoriteOrderUnsavedProps) {
  const { formatMessage } = useIntl();
  // The dialog's own dismissal is given a function that does nothing, so `onDismiss` is reached
  // through the cancel button alone.
  return (
    <Dialog
      testID="save-favorite-order-unsaved"
      showDialog
      onDismiss={noop}
      modalAppearanceEventMessage="Save Favorite Order"
      heading={formatMessage({ id: 'saveFavoriteOrderUnsaved' })}
      body={formatMessage({ id: 'saveFavoriteOrderUnsavedBody' })}
      actions={
        <VStack space="2" width="full">
          <ActionButton fullWidth testID="save-favorite-order-save-changes" onPress={onSave}>
            {formatMessage({ id: 'saveChanges' })}
          </ActionButton>
          <ActionButton
            fullWidth
            testID="save-favorite-order-discard-changes"
            variant={ActionButtonVariants.OUTLINE}
            onPress={onDiscard}
          >
            {formatMessage({ id: 'discardChanges' })}
          </ActionButton>
          <ActionButton
            fullWidth
            testID="save-favorite-order-cancel"
            variant={ActionButtonVariants.OUTLINE}
            onPress={onDismiss}
          >
            {formatMessage({ id: 'cancel' })}
          </ActionButton>
        </VStack>
      }
    />
  );
}
