/*
 * Fills the `actions` slot of `Dialog` with a confirm button above a cancel button, and points the
 * initial focus at the confirm button through a ref. The buttons only call `onConfirm` and
 * `onCancel`; closing the dialog is left to the owner of `showDialog`.
 */
import { type ComponentProps, useRef } from 'react';
import { useIntl } from 'react-intl';
import type { HostInstance } from 'react-native';
import { Button } from '@/universal-components/button/Button';
import ActionButton, { ActionButtonVariants } from '../buttons/ActionButton';
import Dialog from './Dialog';

interface ConfirmDialogProps extends ComponentProps<typeof Dialog> {
  onConfirm?: () => void;
  onCancel?: () => void;
  /**
   * The standard label steps in only for null or undefined, so an empty string stays empty.
   */
  confirmLabel?: string;
  cancelLabel?: string;
}

/** A dialog that asks to confirm or to cancel. */
export default function ConfirmDialog({
  onConfirm,
  onCancel,
  confirmLabel,
  cancelLabel,
  ...props
}: ConfirmDialogProps) {
  const { formatMessage } = useIntl();
  // The other props are spread last, so a caller's own `initialFocusRef` or `actions` replaces the
  // one built here.
  const confirmRef = useRef<HostInstance>(null);
  return (
    <Dialog
      initialFocusRef={confirmRef}
      actions={
        <Button.Group flexDirection="column" space="2" width="full">
          <ActionButton
            ref={confirmRef}
            fullWidth
            onPress={onConfirm}
            skipLogEvent
            testID="dialog-confirm-btn"
          >
            {confirmLabel ?? formatMessage({ id: 'okay' })}
          </ActionButton>
          <ActionButton
            fullWidth
            onPress={onCancel}
            skipLogEvent
            testID="dialog-cancel-btn"
            variant={ActionButtonVariants.TEXT_ONLY}
          >
            {cancelLabel ?? formatMessage({ id: 'cancel' })}
          </ActionButton>
        </Button.Group>
      }
      {...props}
    />
  );
}
