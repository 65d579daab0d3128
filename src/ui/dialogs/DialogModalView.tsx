/*
 * Draws the dialog whose state lives in a `DialogModal` store, in one of three forms: the screen's
 * own component, a confirm and cancel pair, or a single action. Presses go back to the store's
 * `confirm`, `cancel` and `dismiss`, which run the screen's handlers and then close the dialog if
 * the options allow it. That change of state redraws this component.
 */
import { type ComponentProps, type ComponentType, useSyncExternalStore } from 'react';
import { useIntl } from 'react-intl';
import ActionButton, { ActionButtonVariants } from '../buttons/ActionButton';
import ConfirmDialog from './ConfirmDialog';
import Dialog from './Dialog';
import type { DialogModal, OwnDialogProps } from './dialogModal';

export interface DialogModalProps extends Omit<ComponentProps<typeof ConfirmDialog>, 'heading' | 'body'> {
  heading?: string;
  body?: string;
  buttonLabel?: string;
}

/**
 * The cast checks nothing at run time. A pending value of `{ id: '1' }` simply gives two undefined
 * texts, and so does no value at all.
 */
const textsOf = (pending: unknown) => (pending ?? {}) as { title?: string; message?: string };

/** Draws a screen's dialog while it is open. The pending value may bring texts of its own. */
export function DialogModalView<Pending>({
  modal,
  heading,
  body,
  buttonLabel,
  image,
  showCloseButton = false,
  modalAppearanceEventMessage,
  ...props
}: DialogModalProps & { modal: DialogModal<Pending> }) {
  const { formatMessage } = useIntl();
  // Returns null while the dialog is closed, since its options change with every render of the screen.
  const opened = useSyncExternalStore(modal.subscribe, () =>
    modal.getState().isOpen ? modal.getState() : null,
  );
  if (!opened) return null;

  const { options, pending } = opened;
  const { title, message } = textsOf(pending);
  // `||` passes over an empty title, while `??` keeps an empty `heading`, with which the standard
  // dialogs draw no heading block.
  const shownHeading = title || (heading ?? formatMessage({ id: 'somethingWrong' }));
  const Component = options.Component as ComponentType<OwnDialogProps> | undefined;
  if (Component) {
    return (
      <Component
        onDismiss={modal.dismiss}
        onConfirm={modal.confirm}
        modalAppearanceEventMessage={modalAppearanceEventMessage}
        heading={shownHeading}
        {...props}
      />
    );
  }

  const label = buttonLabel ?? formatMessage({ id: 'okay' });
  // Further props are spread after these in both standard dialogs, so an `onDismiss` from the
  // screen would replace `modal.dismiss` and the store would not hear of the dismissal.
  const shown = {
    showDialog: true,
    heading: shownHeading,
    body: message || (body ?? formatMessage({ id: 'errorProcessingRequest' })),
    image,
    onDismiss: modal.dismiss,
    modalAppearanceEventMessage: modalAppearanceEventMessage ?? options.modalAppearanceEventMessage,
  };
  if (options.showCancel) {
    return (
      <ConfirmDialog
        {...shown}
        confirmLabel={label}
        onConfirm={modal.confirm}
        onCancel={modal.cancel}
        {...props}
      />
    );
  }
  // Beside a close button, which is text only, the action becomes the full-width primary one.
  return (
    <Dialog
      {...shown}
      showCloseButton={showCloseButton}
      actions={
        <ActionButton
          fullWidth={showCloseButton}
          onPress={modal.confirm}
          testID="dialog-confirm-btn"
          variant={showCloseButton ? ActionButtonVariants.PRIMARY : ActionButtonVariants.TEXT_ONLY}
        >
          {label}
        </ActionButton>
      }
      {...props}
    />
  );
}
