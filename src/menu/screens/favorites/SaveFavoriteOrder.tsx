/*
 * Asks for a name in a dialog and hands it to `onSave`. The typed name and the error flag live
 * here, while the parent decides when the dialog opens and closes. Because the name is kept in
 * this component, it outlasts a failed save for as long as the parent keeps the dialog mounted.
 */
import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { hiddenAccessibilityPlatformProps } from '@/ui/accessibility/hiddenAccessibilityPlatformProps';
import ActionButton from '@/ui/buttons/ActionButton';
import Dialog from '@/ui/dialogs/Dialog';
import { TextInput } from '@/ui/inputs/TextInput';
import { CloseButton } from '@/ui/modal/CloseButton';
import { AlertDialog, Box, Header, Text } from '@/universal-components';

interface SaveFavoriteOrderProps {
  showDialog: boolean;
  /**
   * Shows the save button as loading; the name field stays as it is.
   */
  isSaving?: boolean;
  /**
   * Not called with an empty name.
   */
  onSave: (name: string) => void;
  onDismiss: () => void;
}

/** Asks for a new favourite's name. */
export function SaveFavoriteOrder({ showDialog, isSaving, onSave, onDismiss }: SaveFavoriteOrderProps) {
  const { formatMessage } = useIntl();
  // Handed to both the field and the dialog, so that focus starts in the field.
  const field = useRef(null);
  const [name, setName] = useState('');
  // Starts as false although the name is empty, so the error does not greet a guest who has typed
  // nothing yet. It appears on leaving the field empty or on trying to save without a name.
  const [lacksName, setLacksName] = useState(false);
  // Used by the button and by the keyboard's done key, so both check the name alike: an empty one
  // raises the error, 'Lunch' goes to `onSave`.
  const save = () => (name ? onSave(name) : setLacksName(true));
  const label = formatMessage({ id: 'orderName' });

  return (
    <Dialog
      testID="save-favorite-order"
      showDialog={showDialog}
      onDismiss={onDismiss}
      initialFocusRef={field}
      modalAppearanceEventMessage="Save Favorite Order"
      headingComponent={
        <AlertDialog.Header accessibilityRole="none" px="12" justifyContent="center" textAlign="center">
          <Box position="absolute" top="2" left="2">
            <CloseButton
              testID="modal-close-button"
              onClick={onDismiss}
              {...hiddenAccessibilityPlatformProps}
            />
          </Box>
          <Header variant="headerTwo" textAlign="center" width="full">
            {formatMessage({ id: 'nameYourFavorite' })}
          </Header>
        </AlertDialog.Header>
      }
      bodyComponent={
        <AlertDialog.Body>
          <Text textAlign="center" mb="3">
            {formatMessage({ id: 'saveFavoriteOrderText' })}
          </Text>
          <TextInput
            ref={field}
            testID="save-favorite-order-name"
            inputMode="text"
            required
            autoFocus
            accessibilityLabel={label}
            placeholder={`${label} *`}
            returnKeyType="done"
            value={name}
            errorMessage={lacksName ? formatMessage({ id: 'saveFavoriteOrderNameError' }) : undefined}
            onChangeText={(text) => {
              setName(text);
              // Typing clears the error at once, even if the field has just been emptied; leaving
              // the field or saving checks again.
              setLacksName(false);
            }}
            onFocus={() => setLacksName(false)}
            onBlur={() => setLacksName(!name)}
            onSubmitEditing={save}
          />
        </AlertDialog.Body>
      }
      actions={
        <ActionButton testID="save-favorite-order-button" fullWidth isLoading={isSaving} onPress={save}>
          {formatMessage({ id: 'saveFavoriteOrderButton' })}
        </ActionButton>
      }
    />
  );
}
