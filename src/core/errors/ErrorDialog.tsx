/*
 * Draws a modal error dialog from its props and reports its appearance to analytics. The caller
 * supplies the texts, the buttons and what a press does. Nothing here closes the dialog: it stays
 * up until the caller stops rendering it. One event goes out per mount, with the texts of that
 * moment.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { CustomEventNames, EventTypes } from '@/core/analytics/eventVocabulary';

export interface DialogAction {
  label: string;
  onPress?: () => void;
  /**
   * Doubles as the React key of the button, so it must be unique among the actions of one dialog.
   */
  testID: string;
}

export interface ErrorDialogProps {
  heading: string;
  body: ReactNode;
  image?: ReactNode;
  /** One below the other. */
  actions: DialogAction[];
  /**
   * Runs when the system asks the modal to close, as with Android's back button. Pressing an
   * action runs only that action's `onPress`.
   */
  onDismiss: () => void;
  modalAppearanceEventMessage?: string;
  errorEventMessage?: string;
  testID?: string;
}

/** How an error dialog looks. What it says and does is `ErrorModalView`'s. */
export function ErrorDialog({
  heading,
  body,
  image,
  actions,
  onDismiss,
  modalAppearanceEventMessage,
  errorEventMessage,
  testID = 'error-dialog',
}: ErrorDialogProps) {
  const { logEvent } = useMParticleContext();
  // An effect event reads the props of the latest render without being a dependency of the effect.
  // A body that isn't a plain string, such as a text with a link in it, is logged as an empty
  // message.
  const logAppearance = useEffectEvent(() =>
    logEvent(CustomEventNames.MODAL_APPEARANCE, EventTypes.Other, {
      Message: modalAppearanceEventMessage,
      ErrorMessage: errorEventMessage,
      ModalHeader: heading,
      ModalMessage: typeof body === 'string' ? body : '',
    }),
  );
  // The empty list ties the event to mounting. A heading or body that changes while the dialog is
  // up logs nothing more.
  useEffect(() => {
    logAppearance();
  }, []);

  return (
    <Modal animationType="fade" onRequestClose={onDismiss} transparent>
      <View style={styles.overlay}>
        <View accessibilityRole="alert" accessibilityViewIsModal style={styles.dialog} testID={testID}>
          {image}
          <Text accessibilityRole="header" style={styles.heading}>
            {heading}
          </Text>
          <Text style={styles.body}>{body}</Text>
          {actions.map(({ label, onPress, testID: buttonTestID }) => (
            <Pressable
              accessibilityRole="button"
              key={buttonTestID}
              onPress={onPress}
              style={styles.button}
              testID={buttonTestID}
            >
              <Text style={styles.buttonLabel}>{label}</Text>
            </Pressable>
          ))}
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  overlay: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  dialog: {
    width: '100%',
    maxWidth: 380,
    gap: 16,
    padding: 24,
    borderRadius: 16,
    backgroundColor: '#fff',
  },
  heading: { fontSize: 20, fontWeight: '700', textAlign: 'center' },
  body: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
  button: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: '#8c1414',
  },
  buttonLabel: { color: '#fff', fontSize: 16, fontWeight: '600' },
});
